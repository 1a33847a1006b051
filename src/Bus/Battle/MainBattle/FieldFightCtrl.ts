import type { vorlane_pt } from '#messages';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { FieldFightScene } from '../running/FieldFightScene';
import type { FightRunner, FightTurns } from '../running/FightTurns';
import { BackField } from './BackField';
import { FieldStage } from './FieldStage';
import { FrontField, FrontFieldState } from './FrontField';

export enum FIELD_FIGHT_STATE {
  NONE = 0,
  /** The time goes on, and nobody watches. */
  BACK_FIELD_FIGHT = 1,
  FRONT_FIELD_FIGHT = 2,
}
const { NONE, BACK_FIELD_FIGHT, FRONT_FIELD_FIGHT } = FIELD_FIGHT_STATE;

/** The idle fight: between two stages the squad beats wave after wave, whether the player watches or not. */
export class FieldFightCtrl implements FightRunner {
  private readonly place = new FieldStage();
  private readonly back = new BackField();
  private front: FrontField | undefined;
  private state = NONE;
  private isShowLoading = false;
  /** Its scene stays loaded until the squad idles elsewhere. */
  private lastMap: number | undefined;

  constructor(private readonly turns: FightTurns) {}

  get fieldState(): FIELD_FIGHT_STATE {
    return this.state;
  }

  get curMonsPointIndex(): number {
    return this.place.curMonsPointIndex;
  }

  /** The squad is on its way to the next point, and leaves from there. */
  get leaveWhenArriveNext(): boolean {
    return this.front?.isLeaving ?? false;
  }

  isInFieldState(): boolean {
    return this.state !== NONE;
  }

  /** The heroes run from one wave to the next. */
  isInFrontFieldRuning(): boolean {
    return this.front?.state === FrontFieldState.RUNING;
  }

  setShowLoading(isShown: boolean): void {
    this.isShowLoading = isShown;
  }

  setCopyId(stage: number): void {
    this.place.setCopyId(stage);
  }

  /** Files that the monsters of the stage need, in the field and in the fight for it. */
  getNeedLoadRess(): string[] {
    const { model_ress, skill_ress } = this.place.getNeedLoadRess();
    return [...model_ress, ...skill_ress];
  }

  /**
   * Shows the idle fight; false when it can't be had, nothing when it shows already or another fight came first.
   * `onWaveStart` hears the number of each wave.
   */
  async gotoFrontFieldFight(onWaveStart: (wave: number) => void): Promise<boolean | undefined> {
    if (this.state === FRONT_FIELD_FIGHT) return undefined;
    const isWanted = await this.turns.begin(this);
    const wave = isWanted() ? await this.requestStartFieldFight() : undefined;
    if (!isWanted()) return undefined;
    this.back.stop();
    this.state = wave ? FRONT_FIELD_FIGHT : NONE;
    const mapId = m.st.getBattleItem(this.place.id)?.map_afk;
    if (!wave || mapId === undefined) return false;
    this.moveTo(mapId);
    const front = new FrontField(this.place, mapId, onWaveStart);
    this.front = front;
    if (await front.enter(wave, this.isShowLoading)) return true;
    if (this.front !== front) return undefined;
    await this.end();
    return false;
  }

  /** Lets the idle fight go on without a picture of it. */
  async startBackFieldFight(): Promise<boolean | undefined> {
    if (this.state === BACK_FIELD_FIGHT) return undefined;
    const isWanted = await this.turns.take(this);
    if (!isWanted()) return false;
    this.leaveFieldFight();
    const wave = await this.requestStartFieldFight();
    if (!isWanted()) return false;
    this.place.curMonsPointIndex = 0;
    this.state = wave ? BACK_FIELD_FIGHT : NONE;
    if (wave) this.back.start(wave);
    return wave !== undefined;
  }

  async stopAllFieldFight(): Promise<void> {
    this.turns.giveUp(this);
    await this.end();
    m.netMgr.request(10040006, { id: 1 });
  }

  /**
   * True when the squad is at the next wave, from where it leaves; false when it has left the field before.
   * `onFightStop` runs at once.
   */
  async leaveWhenArriveNextPoint(onFightStop: () => void): Promise<boolean> {
    return (await this.front?.leaveWhenArriveNextPoint(onFightStop)) ?? true;
  }

  async end(): Promise<void> {
    this.leaveFieldFight();
    this.back.stop();
    this.state = NONE;
  }

  private leaveFieldFight(): void {
    const { front } = this;
    this.front = undefined;
    if (!front) return;
    m.netMgr.request(10040006, { id: 1 });
    front.stop();
  }

  private async requestStartFieldFight(): Promise<vorlane_pt.Pt_hangup_bout | undefined> {
    const answer = await ask(10040004, { id: 1 });
    if (!answer.data?.hb) ELog.e('开始挂机失败', answer);
    return answer.data?.hb ?? undefined;
  }

  /** On another map the squad begins at the first point. */
  private moveTo(mapId: number): void {
    const before = this.lastMap;
    this.lastMap = mapId;
    if (before === undefined || before === mapId) return;
    const url = m.st.table.cfg_map.rows.get(String(before))?.mapUrl;
    m.yd3Mgr.destroyScene(m.yd3Mgr.getD3SceneName(FieldFightScene, url), true);
    this.place.curMonsPointIndex = 0;
  }
}
