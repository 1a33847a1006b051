import { gameClock, type Node, type Point } from '#engine';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { UE } from '#src/Const/UE';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { showTipsBoxDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { fly } from '../../Common/goods/fly';
import { loaded } from '../../Common/loaded';
import { busy } from '../../Common/touch/busy';
import { MainViewState } from '../../const/MainViewState';
import { IdleBox } from './IdleBox';
import { MainSquad } from './MainSquad';

/** Function of the idle field. */
const FIELD_FUNC_ID = 380101;
/** Least time in ms between two flights into the box. */
const flightPause = 300;
/** Height of the idle strip below the map, and without one. */
const belowMap = 185.5;
const atMap = 64;

/** The idle fight on the main screen: where it is, what it brings in, and the way to the next stage. */
export abstract class MainIdle extends MainSquad {
  private idleBox!: IdleBox;
  private lastFlight = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    this.idleBox = new IdleBox(ui);
    void this.idleBox.load();
    ui.goChallenge.on('click', () => this._ps.onChallengeBtnClick(), this);
    ui.hand_award.on('click', () => void busy(ui.hand_award, openIdleBox), this);
    ui.mapBox.on('click', () => loaded('map')?.show_chapter(), this);
    ui.open_detail.on('click', () => this.showOutPut(true), this);
    for (const node of [ui.UImask, ui.output_close]) node.on('click', this.offOutPut, this);
    // the life of a boss takes the same place
    loaded('bossCommon_m')?.barChange.add(() => {
      ui.idle.visible = !m.bossCommon_m.isBarShown;
    });
  }

  override afterShow(): void {
    super.afterShow();
    this.RefreshAward();
  }

  RefreshAward(): void {
    this.idleBox.draw();
  }

  /** The player has taken the reward; the box begins anew. */
  getHandAwardCallBack(): void {
    this.RefreshAward();
  }

  initAwardBox(): void {
    this.RefreshAward();
  }

  /** Shows the present stage and what its idle fight yields. */
  updateHandUpInfoShow(): void {
    const { mapBox, exp_tips, hangup_name } = this.ui;
    this.offOutPut();
    void loaded('map')?.onSmallMapShowChange(mapBox);
    hangup_name.text = loaded('battle_m')?.getCurBattleName() ?? '';
    exp_tips.top = mapBox.visible ? belowMap : atMap;
    this.updataOutPut();
  }

  /** With every stage cleared the last one's yield stays. */
  updataOutPut(): void {
    const stage = m.st.getBattleItem(loaded('battle_m')?.getCurBattleId());
    if (!stage) return;
    this.ui.output_gold.text = `${stage.drop_gold}/分钟`;
    const items = stage.drop_item.flatMap((id) => m.st.GetItemData(id) ?? []);
    this.ui.output_list.fill(items.map(({ rare, src }) => ({ frame: rareFrameSrc[rare], skin: src })));
  }

  offOutPut(): void {
    this.showOutPut(false);
  }

  onHangUpExpChange(): void {
    const { exp_speed, output_exp, expTitleL } = this.ui;
    const isOpen = m.YMain.isOpen(FIELD_FUNC_ID);
    expTitleL.visible = isOpen ?? false;
    const text = isOpen ? speedText(loaded('battle_m')?.getHangUpExpSpeed()) : openingText();
    output_exp.text = text;
    exp_speed.text = `EXP: ${text}`;
  }

  /** Leads to the present stage, or after the last one of a chapter to the next chapter. */
  showChallengeBtn(isChapterEnd: boolean): void {
    const { goChallenge_box, effect_next, goChallenge } = this.ui;
    goChallenge_box.visible = true;
    // the longer words have the same room
    const name = isChapterEnd ? { text: '前往下一章', fontSize: 20 } : { text: '攻占领地', fontSize: 24 };
    goChallenge.data = { name, isGotoMap: isChapterEnd };
    if (isChapterEnd) m.ueMgr.show(UE.UE_ANNIU_NEXT, effect_next, { x: 62.4, y: 62.4 });
    else m.ueMgr.hide(UE.UE_ANNIU_NEXT, effect_next);
  }

  hideChallengeBtn(): void {
    this.ui.goChallenge_box.visible = false;
  }

  /** What a minute of the idle fight brings, before and after a new stage. */
  upDateIncome(pre1: number, now1: number, pre2: number, now2: number): void {
    const { exp_income_pre, exp_income_now, gold_income_pre, gold_income_now } = this.ui;
    exp_income_pre.text = `${pre1}/分`;
    exp_income_now.text = `${now1}/分`;
    gold_income_pre.text = `${pre2}/分`;
    gold_income_now.text = `${now2}/分`;
  }

  showHandIncome(): void {
    const { hand_income, exp_tips } = this.ui;
    const flash = (): void => void m.ueMgr.show(UE.UE_INCOME_FLASH, exp_tips, { x: 200, y: 37 });
    m.ueMgr.show(UE.UE_INCOME_UP, hand_income, { x: 100, y: 0 }, flash);
    rise(hand_income, 1000, 700);
  }

  showFinish(): void {
    rise(this.ui.finishBox);
  }

  /** Follows the deaths of monsters in the field. */
  protected followField(state: MainViewState): void {
    if (state === MainViewState.FIELD) m.gEventMgr.on(ON_ENEMY_DEAD, this.onMonsterDead, this);
    else m.gEventMgr.off(ON_ENEMY_DEAD, this.onMonsterDead, this);
  }

  /** Lets what monsters leave fly into the idle box. */
  effectOnDeath(places: readonly Point[], count = 3): void {
    if (places.length === 0 || gameClock.now - this.lastFlight < flightPause) return;
    this.lastFlight = gameClock.now;
    const { hand_award } = this.ui;
    const box = hand_award.toStage(hand_award.width / 2, hand_award.height / 2);
    const layer = LayerType.OverPageUILayer;
    void fly(places, box, { skin: 'uiRes/common2/coin.png', count, layer });
  }

  protected override onServerTimer(): void {
    super.onServerTimer();
    this.idleBox.draw();
  }

  private onMonsterDead({ mPos = [] }: GlobalEvents[typeof ON_ENEMY_DEAD]): void {
    this.effectOnDeath(mPos);
  }

  private showOutPut(isShown: boolean): void {
    if (this.ui.output.visible === isShown) return;
    this.ui.output.visible = isShown;
    this._ps.popupChange.dispatch();
  }
}

const openIdleBox = async (): Promise<void> => loaded('battle_m')?.showFieldAward();

const speedText = (speed: number | undefined): string =>
  speed && speed > 0 ? `${numTranfer(speed, 0)}/分钟` : '效率计算中';

function openingText(): string {
  const [, level] = m.st.table.cfg_functionopen.rows.get(String(FIELD_FUNC_ID))?.lvl_num ?? [];
  return level ? `${level}级开启` : '还未开启';
}

/** Raises a box and lets it fade; then it waits at its place for the next time. */
function rise(box: Node, fadeIn?: number, fadeOut?: number): void {
  const { centerY, top } = box;
  const putBack = (): void => {
    box.visible = false;
    box.centerY = centerY;
    box.top = top;
  };
  showTipsBoxDownToUp(box, putBack, fadeIn, fadeOut);
}
