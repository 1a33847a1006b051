import type { vorlane_pt } from '#messages';
import { ECopy } from '#src/Const/ECopy';
import type { Pairs } from '#src/Its/Goods';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { Entries } from '../Common/prices/Entries';
import { getScoreLvByTime, type ITrialPassInfo, Layer, letterOf } from './Layer';
import { type TRIAL_ENTER_TYPE, TRIAL_PROTO, TrialConst } from './TeamTrialDefines';

type Asked<Data = unknown> = Promise<Answer<Data>>;

/** A layer in the list of those that can run by themselves. */
export interface ITrialLayerAutoInfo {
  readonly layerId: number;
  /** In markup. */
  readonly rule: string;
  readonly icon: string;
  /** The letter that it takes. */
  readonly activeLimit: string;
  readonly isActive: boolean;
}

/** The trial as the server last told of it, and all that is asked of it. */
export class TeamTrialCopyModel {
  /** Something is different that its screens show. */
  readonly changed = new Signal('trial');
  /** Entries of the day. */
  readonly info = new Held(TRIAL_PROTO.REQ_TRIAL_COUNT, { id: 1 });
  readonly entries = new Entries(ECopy.TeamTrial, this.info, () =>
    ask(TRIAL_PROTO.REQ_BUY_CHALLENGE_COUNT, { id: 1 }),
  );
  /** The best time in each layer. */
  readonly times = new Held(TRIAL_PROTO.REQ_ALL_LAYER_USE_TIME, { id: 1 });
  layer: Layer | undefined;
  /** The layer is over, or there was none yet. */
  copyEnd = true;
  /** Its clock runs. */
  isStartedCopy = false;
  /** Goes from target to target by itself. */
  isOpenAutoManage = false;
  /** What the last layer has brought. */
  dropData: Pairs = [];
  /** 0 for none. */
  nextLayerId = 0;

  get curCopyItem() {
    return this.layer?.row;
  }

  get passInfoMap(): ReadonlyMap<number, ITrialPassInfo> {
    return this.layer?.passInfoMap ?? new Map();
  }

  /** All layers, the first one first. */
  get layerAutoInfos(): readonly ITrialLayerAutoInfo[] {
    return (this.times.value?.use_times ?? []).toReversed().flatMap(({ id, use_time }) => {
      const row = m.st.table.cfg_instanceBossTrials.rows.get(String(id));
      if (!row) return [];
      const { layer_describe: rule, icon, trusteeship_open } = row;
      const grade = getScoreLvByTime(row, use_time);
      return {
        layerId: id,
        rule,
        icon: `${TrialConst.layerAutoIconRoot}${icon}.png`,
        activeLimit: letterOf(trusteeship_open - 1),
        isActive: grade !== undefined && grade < trusteeship_open,
      };
    });
  }

  get curLayerAutoInfo(): ITrialLayerAutoInfo | undefined {
    return this.layerAutoInfos.find(({ layerId }) => layerId === this.curCopyItem?.id);
  }

  /** Sets a layer up; false when the tables lack it. */
  initCopy(id: number): boolean {
    const row = m.st.table.cfg_instanceBossTrials.rows.get(String(id));
    if (!row) {
      ELog.e(`没有这一层:${id}`);
      return false;
    }
    this.layer = new Layer(row);
    this.copyEnd = false;
    this.isStartedCopy = false;
    this.changed.dispatch();
    return true;
  }

  async reqUseCountEnter(enter_type: TRIAL_ENTER_TYPE): Asked {
    const answer = await ask(TRIAL_PROTO.REQ_ENTER_TRIAL, { enter_type });
    void this.info.load();
    return answer.ok && !this.initCopy(answer.data.layer_id) ? { ...answer, ok: false } : answer;
  }

  /** Starts the layer's clock, or joins where it runs already. */
  async reqStartCopy(): Asked {
    const answer = await ask(TRIAL_PROTO.REQ_START_COPY, { id: 1 });
    if (answer.ok) {
      this.isStartedCopy = true;
      this.onProgress(answer.data);
    }
    return answer;
  }

  /** A boss has no report: it is fought live. */
  reqStartFight(pass_id: number): Asked<vorlane_pt.Sc_10220006> {
    return ask(TRIAL_PROTO.REQ_START_FIGHT, { pass_id });
  }

  notifyKillMonster(pass_id: number, mid: readonly number[]): void {
    m.netMgr.request(TRIAL_PROTO.NOTIFY_KILL_MONSTER, { pass_id, mid });
  }

  reqExitFight(): Asked {
    return ask(TRIAL_PROTO.REQ_EXIT_FIGHT, { id: 1 });
  }

  /** Without an answer nothing was granted. */
  async reqExitTrial(): Asked {
    const answer = await ask(TRIAL_PROTO.REQ_EXIT_TRIAL, { id: 1 });
    this.isOpenAutoManage = false;
    this.dropData = answer.ok ? pairsOf(answer.data) : [];
    if (this.layer) this.layer.isGivenUp = true;
    if (answer.ok) this.copyEnd = true;
    return answer;
  }

  /** Has the layer run by itself, or no longer; tells which. */
  async reqOpenAutoManage(): Asked {
    const layer_id = this.curCopyItem?.id ?? 0;
    const answer = await ask(TRIAL_PROTO.REQ_OPEN_AUTO_MANAGE, { layer_id });
    this.isOpenAutoManage = answer.ok;
    this.changed.dispatch();
    return answer;
  }

  /** Learns how well the layers were cleared; automatic play ends where that isn't enough. */
  async reqAllLayerUseTimes(): Asked {
    const answer = await this.times.load();
    if (answer.ok) this.isOpenAutoManage &&= this.curLayerAutoInfo?.isActive ?? false;
    this.changed.dispatch();
    return answer;
  }

  onProgress(news: Pick<vorlane_pt.Sc_10220003, 'msgs' | 'use_time'>): void {
    if (this.copyEnd) return;
    this.layer?.follow(news);
    this.changed.dispatch();
  }

  /** False for a layer in which the player isn't yet. */
  onDrop(push: vorlane_pt.Sc_10220007): boolean {
    if (!this.isStartedCopy || this.copyEnd) return false;
    this.nextLayerId = push.next_layer_id;
    this.dropData = pairsOf(push);
    if (this.layer) this.layer.useTime = push.use_time;
    this.copyEnd = true;
    this.changed.dispatch();
    return true;
  }
}

const pairsOf = ({ drop_item }: Pick<vorlane_pt.Sc_10220007, 'drop_item'>): Pairs =>
  drop_item.map(({ id, num }) => [id, num]);
