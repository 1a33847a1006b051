import { FIELD_VIEW_ID } from '#src/Const/homeViews';
import { MainViewState } from '#src/Const/MainViewState';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { idleTime } from '../../Common/idleTime';
import { coverWhile } from '../../Common/touch/coverWhile';
import type { FightTurns } from '../running/FightTurns';
import type { BattleModel } from './BattleModel';
import { FIELD_FIGHT_STATE, FieldFightCtrl } from './FieldFightCtrl';
import { MainLineEffectUIView } from './MainLineEffectUIView';
import type { StageProgress } from './StageProgress';
import { HangUpDropUIView } from './UI/HangUpDropUIView';
import { OuntLineDropUIView } from './UI/OuntLineDropUIView';
import { OutpostGround } from './UI/OutpostGround';

/** The idle field behind the main screen, and what it brings in. */
export class IdleField {
  /** Carries the experience that a minute in the field brings. */
  readonly hangUpExpSpeedChange = new Signal<number>('hangUpExpSpeedChange');
  readonly fieldFightCtrl: FieldFightCtrl;
  readonly effects = new MainLineEffectUIView();
  private hangUpExpSpeed: number | undefined;

  /** `startBattle` begins the fight for the present stage. */
  constructor(
    turns: FightTurns,
    private readonly model: BattleModel,
    private readonly progress: StageProgress,
    private readonly startBattle: () => Promise<void>,
  ) {
    this.fieldFightCtrl = new FieldFightCtrl(turns);
  }

  afterStart(): void {
    m.main_m.viewStateChange.add((state) => {
      // it would cover city and fights
      if (state !== MainViewState.FIELD) m.uiMgr.hideUI(OutpostGround);
    });
  }

  /** The idle fight goes on, seen or unseen. */
  get isInField(): boolean {
    return this.fieldFightCtrl.isInFieldState();
  }

  /** Leads to the idle field. Where it can't be had, the squad waits before the outpost. */
  async showMatchUI(): Promise<boolean> {
    if (this.fieldFightCtrl.fieldState === FIELD_FIGHT_STATE.FRONT_FIELD_FIGHT) {
      await this.showField();
      return true;
    }
    const needed = [m.role_m.RolesAttrValues(), this.progress.GetBattleId(), this.effects.preload()];
    await coverWhile(Promise.all(needed));
    this.showTransMask();
    try {
      await this.goToField(false);
      return true;
    } finally {
      this.hideTransMask();
    }
  }

  /** Map and monsters of the field in which the player idles. */
  async getFieldFiles(): Promise<string[]> {
    if (!m.YMain.isNewPlayer()) await this.progress.GetBattleId();
    const stage = this.progress.idleStage;
    if (!stage) return [];
    this.fieldFightCtrl.setCopyId(stage.id);
    const mapUrl = m.st.table.cfg_map.rows.get(String(stage.map_afk))?.mapUrl;
    return [...(mapUrl ? [mapUrl] : []), ...this.fieldFightCtrl.getNeedLoadRess()];
  }

  /** Lets the idle fight go on unseen. */
  async startBackFieldFight(): Promise<void> {
    // while no stage is known, it is the first one
    this.progress.setCurBattleId(this.progress.getCurBattleId());
    if (m.YMain.get_is_open(FIELD_VIEW_ID)) await this.fieldFightCtrl.startBackFieldFight();
  }

  async stopAllFieldFight(): Promise<void> {
    this.effects.hideAll();
    await this.fieldFightCtrl.stopAllFieldFight();
  }

  /** Leads to the idle field; when a chapter is won, to that of the next one, if the server lets the player in. */
  async goNextChapter(): Promise<void> {
    if (this.progress.chapterEnd && !this.progress.isAllWon) {
      const next = await coverWhile(this.model.goNextChapter(), '正在前往目的地...');
      if (next === undefined) return;
      this.progress.setCurBattleId(next);
      this.progress.chapterEnd = false;
      // nobody sees the main screen over an empty field
      await m.main_m.showMainView(MainViewState.NONE);
      this.showTransMask();
      await this.stopAllFieldFight();
    }
    await this.showMatchUI();
  }

  /** Shows what has come in since the player last took it. */
  async showFieldAward(): Promise<void> {
    if (idleTime.hand_cd > 0) {
      refuse('冷却中');
      return;
    }
    const award = await this.model.showFieldAward();
    // the player may have taken it meanwhile
    if (!award || idleTime.hand_cd > 0) return;
    OuntLineDropUIView.outLineDrop = award;
    await m.uiMgr.showUI(OuntLineDropUIView);
  }

  /** Shows what the idle field yields by the minute. */
  async openDropDetails(): Promise<void> {
    await m.uiMgr.showUI(HangUpDropUIView);
  }

  /** The same, for rows that still name it so. */
  openMatchRanking(): Promise<void> {
    return this.openDropDetails();
  }

  /** Learns since when the squad brings in what lies in the box. */
  loadIdleTime(): Promise<void> {
    return this.model.getIdleTime((seconds) => {
      idleTime.hand_time = seconds;
    });
  }

  /** `onTaken` runs when the player has it. */
  async getFielAward(onTaken?: () => void): Promise<void> {
    const isTaken = await this.model.getAward(() => {
      idleTime.hand_time = 0;
    });
    if (isTaken) onTaken?.();
  }

  ListenHangUpExp(): void {
    hear(10040007, ({ exp_income }) => this.sethangUpExpSpeed(exp_income));
  }

  sethangUpExpSpeed(speed: number): void {
    this.hangUpExpSpeed = speed;
    this.hangUpExpSpeedChange.dispatch(speed);
  }

  getHangUpExpSpeed(): number | undefined {
    return this.hangUpExpSpeed;
  }

  /** Darkness, until the field shows. */
  showTransMask(): void {
    this.effects.showTransMask();
  }

  hideTransMask(): void {
    this.effects.hideTransMask();
  }

  /** Enters the idle fight anew. */
  async goToField(isShowLoading: boolean): Promise<void> {
    const isThere = await coverWhile(this.enterFront(isShowLoading));
    if (isThere === undefined) return;
    if (isThere) m.uiMgr.hideUI(OutpostGround);
    await this.showField();
    if (!isThere && m.main_m.curViewState === MainViewState.FIELD) void m.uiMgr.showUI(OutpostGround);
  }

  /** Shows the way to the next stage, unless its fight begins by itself. */
  private offerChallenge(): void {
    const { continuous } = m.st.getBattleItem(this.progress.getCurBattleId()) ?? {};
    if (continuous || this.progress.isAllWon) m.main_m.hideMainChallengeBtn();
    else m.main_m.showMainChallengeBtn(this.progress.chapterEnd);
  }

  /** The main screen before the squad. */
  private async showField(): Promise<void> {
    await m.main_m.showMainView(MainViewState.FIELD);
    this.offerChallenge();
  }

  /** False when the idle fight isn't to be had; nothing when it shows already, or another fight does. */
  private async enterFront(isShowLoading: boolean): Promise<boolean | undefined> {
    const { fieldFightCtrl } = this;
    const stage = this.progress.idleStage;
    if (!stage) return false;
    fieldFightCtrl.setCopyId(stage.id);
    fieldFightCtrl.setShowLoading(isShowLoading);
    const { continuous = 0 } = stage;
    const onWaveStart = (wave: number): void => {
      if (continuous > 0 && wave > continuous) void this.startBattle();
    };
    return fieldFightCtrl.gotoFrontFieldFight(onWaveStart);
  }
}
