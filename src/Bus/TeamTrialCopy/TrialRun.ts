import { realClock } from '#engine';
import type { vorlane_pt } from '#messages';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { format } from '#src/Torv/TorvCore/utils/format';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { type Clicked, onClickNPC } from '../Battle/ECS/Huds/clicks';
import { updateBossInfoHud } from '../BossCommon/contest/bossPlates';
import { attempt } from '../Common/fights/attempt';
import { hideWay } from '../Common/fights/hideWay';
import { loadViews } from '../Common/fights/loadViews';
import { closeWindows } from '../Common/pages/closeWindows';
import { coverWhile } from '../Common/touch/coverWhile';
import type { ITrialPassInfo } from './Layer';
import { TeamTrialCopyModel } from './TeamTrialCopyModel';
import { TeamTrialUIViewState, TRIAL_PASS_FIGHT_STATE, TrialConst } from './TeamTrialDefines';
import { TrialFight } from './TrialFight';
import { TeamTrialInfoUIView } from './UI/TeamTrialInfoUIView';
import { TeamTrialPopUIView } from './UI/TeamTrialPopUIView';

const { NONE, IN_COPY, IN_BATTLE } = TeamTrialUIViewState;
const { END, FULL } = TRIAL_PASS_FIGHT_STATE;
/** ms between two looks of automatic play at what is to be done. */
const pace = 1000;

/** The player's way through the layers: from the gate of the yard to its last result. */
export class TrialRun {
  readonly model = new TeamTrialCopyModel();
  readonly fight = new TrialFight(this.model, {
    onStart: () => this.change(IN_BATTLE),
    onWon: () => this.popup?.showChallengeOK(() => void this.fight.end()),
    onEnd: () => this.backToYard(),
  });
  state = NONE;
  /** On the way to the gate of a layer. */
  private isArriving = false;
  /** The target that the leader is on his way to. */
  private goal: number | undefined;

  /** From the gate of a layer until the player is home. */
  get isInside(): boolean {
    return this.isArriving || this.state !== NONE;
  }

  /** Leads into the layer that is set up. */
  async begin(): Promise<void> {
    const { model } = this;
    const map = model.curCopyItem?.map_safety_id;
    if (map === undefined || !(await hideWay((cover) => this.arrive(map, cover)))) return;
    const wasAutoPlay = model.isOpenAutoManage;
    const [answer] = await Promise.all([model.reqStartCopy(), model.reqAllLayerUseTimes()]);
    if (wasAutoPlay && !model.isOpenAutoManage) {
      refuse(format(TrialConst.str.autoManageActiveTips, model.curLayerAutoInfo?.activeLimit ?? ''));
    }
    if (answer.ok) this.startAutoPlay();
    else {
      explain(answer);
      await this.goBackMainCity();
    }
  }

  /** False when the yard can't be had, and the player is home. */
  private async arrive(map: number, cover: () => void): Promise<boolean> {
    cover();
    closeWindows();
    void m.maincity_m.hide();
    m.main_m.showNoneMainView();
    this.isArriving = true;
    const isLetIn = await attempt(async () => {
      const hasButtons = await loadViews([TeamTrialInfoUIView, TeamTrialPopUIView]);
      return hasButtons && (await m.ecsCtrl.onEnterSafeMap(map)) !== false;
    });
    this.isArriving = false;
    if (isLetIn) {
      await m.uiMgr.showUI(TeamTrialInfoUIView);
      this.standInYard();
    } else await this.goHome();
    return isLetIn === true;
  }

  async enterLayer(id: number): Promise<void> {
    if (this.model.initCopy(id)) await this.begin();
  }

  onProgress(push: vorlane_pt.Sc_10220003): void {
    this.model.onProgress(push);
    if (this.state === IN_BATTLE) this.fight.follow();
    if (this.state === IN_COPY) this.showTargets();
  }

  /** The layer is over: whatever goes on there ends with its result. */
  onDrop(push: vorlane_pt.Sc_10220007): void {
    if (!this.model.onDrop(push)) return;
    const hasNext = push.next_layer_id !== 0;
    const goOn = () => void (hasNext ? this.enterNextCopy() : this.goBackMainCity());
    this.popup?.showTrialDrop({ isPassed: this.model.layer?.isPassed ?? false, hasNext }, goOn);
  }

  /** Sends the leader to a target, whose fight begins when he is there. */
  gotoEntrance(target: ITrialPassInfo): void {
    const [[monster] = [0]] = target.passItem.boss_id;
    this.goal = target.id;
    m.ecsCtrl.gotoNPC(monster, () => {
      this.goal = undefined;
      const isOpen = target.state !== END && (target.state !== FULL || !this.model.isOpenAutoManage);
      if (this.state === IN_COPY && isOpen) void this.fight.begin(target);
    });
  }

  /** Asks before a fight is broken off. */
  exitFight(): void {
    if (this.fight.target?.state === END) return;
    const leave = async (): Promise<void> => {
      const answer = await coverWhile(this.model.reqExitFight());
      explain(answer);
      if (answer.ok) await this.fight.end();
    };
    void m.common_tips.showTipsDialog({
      content: '退出战斗后将返回到复活点<br/>确定要退出吗？',
      sureBtn: { cb: () => void leave() },
      cancelBtn: {},
    });
  }

  /** Asks before the player gives the layer up. */
  exitTrial(): void {
    const leave = async (): Promise<void> => {
      const answer = await coverWhile(this.model.reqExitTrial());
      explain(answer);
      this.stopAutoPlay();
      this.popup?.showTrialDrop({ isPassed: false, hasNext: false }, () => void this.goBackMainCity());
    };
    void m.common_tips.showTipsDialog({
      content: '退出只能获得本次试炼的D评价奖励 （奖励以邮件形式发送）<br/> 确定要退出？',
      sureBtn: { cb: () => void leave() },
      cancelBtn: {},
    });
  }

  /** Has the layer run by itself, or no longer. */
  async switchAutoManage(): Promise<void> {
    const { model } = this;
    if (model.isOpenAutoManage) {
      model.isOpenAutoManage = false;
      model.changed.dispatch();
    } else {
      const answer = await model.reqOpenAutoManage();
      explain(answer);
      if (answer.ok) this.popup?.closeAutoManagePop();
    }
    this.startAutoPlay();
  }

  showAutoManageView(): void {
    this.popup?.showAutoManagePop();
  }

  private get popup(): TeamTrialPopUIView | undefined {
    return m.uiMgr.getUI(TeamTrialPopUIView) ?? undefined;
  }

  private change(state: TeamTrialUIViewState): void {
    this.state = state;
    this.goal = undefined;
    this.model.changed.dispatch();
  }

  private standInYard(): void {
    this.change(IN_COPY);
    this.showTargets(true);
    onClickNPC.remove(this.onTap, this);
    onClickNPC.add(this.onTap, this);
  }

  private onTap([, info]: Clicked): void {
    const target = 'copy_id' in info && this.model.passInfoMap.get(info.copy_id ?? 0);
    if (target && this.state === IN_COPY) this.gotoEntrance(target);
  }

  /** Over the targets stands how much of them is left. */
  private showTargets(isFirst = false): void {
    // another one of the party may have begun the exam already
    if (this.isArriving) return;
    const map = this.model.curCopyItem?.map_safety_id;
    // somebody has led the player elsewhere
    if (m.ecsCtrl.curMapId !== map && !this.fight.isOn) {
      this.leave();
      return;
    }
    const plates = [...this.model.passInfoMap.values()].map(({ id, isBoss, passItem, prog, total }) => ({
      id,
      boss_id: passItem.boss_id[0]?.[0] ?? 0,
      boss_now_hp: isBoss ? prog : total - prog,
      boss_init_hp: total,
    }));
    updateBossInfoHud(plates, isFirst);
  }

  /** From the fight the player goes elsewhere than into the yard, or the sheet with his mark will lead him on. */
  private get isLedOn(): boolean {
    const { isArriving, state, model } = this;
    return isArriving || state !== IN_BATTLE || (model.copyEnd && m.uiMgr.isShowing(TeamTrialPopUIView));
  }

  private async backToYard(): Promise<void> {
    const map = this.model.curCopyItem?.map_safety_id;
    if (this.isLedOn || map === undefined) return;
    const at = m.ecsCtrl.getLastSafePos(map);
    const isBack = (await m.ecsCtrl.onEnterSafeMap(map, true, [], at)) !== false;
    // the layer may have ended on the way
    if (this.isLedOn) return;
    if (!isBack) {
      this.leave();
      await m.main_m.showMainScene();
      return;
    }
    this.standInYard();
    this.startAutoPlay();
  }

  private async enterNextCopy(): Promise<void> {
    const { model } = this;
    // from a fight straight on, not back first
    this.isArriving = true;
    await this.fight.end();
    if (model.initCopy(model.nextLayerId)) await this.begin();
    else await this.goBackMainCity();
  }

  private async goBackMainCity(): Promise<void> {
    if (this.isInside) await this.goHome();
  }

  private async goHome(): Promise<void> {
    this.leave();
    await this.fight.end();
    // the way out of the fight has taken its picture with it
    await hideWay(async (cover) => {
      cover();
      await m.main_m.showMainScene();
    });
  }

  /** Nothing of the trial goes on without the player. */
  private leave(): void {
    this.isArriving = false;
    this.model.isOpenAutoManage = false;
    this.model.copyEnd = true;
    this.stopAutoPlay();
    this.change(NONE);
    onClickNPC.remove(this.onTap, this);
    m.uiMgr.hideUI(TeamTrialInfoUIView);
    m.uiMgr.hideUI(TeamTrialPopUIView);
    m.common_popUp_m.hideBossInfoDialog();
  }

  private startAutoPlay(): void {
    this.stopAutoPlay();
    if (this.model.isOpenAutoManage) realClock.loop(pace, this, this.autoPlay);
  }

  private stopAutoPlay(): void {
    realClock.clear(this, this.autoPlay);
  }

  /** Goes to the next target; a walk that has led nowhere begins anew. */
  private autoPlay(): void {
    const { model, fight, goal } = this;
    this.goal = undefined;
    if (!model.isOpenAutoManage || goal !== undefined || fight.isOn || model.copyEnd) return;
    const { best } = model.layer ?? {};
    const { isInPlayerCtrl, isInMutiSafeMap } = m.ecsCtrl;
    if (best && this.state === IN_COPY && !isInPlayerCtrl && isInMutiSafeMap) this.gotoEntrance(best);
  }
}
