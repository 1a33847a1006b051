import { type Point, set } from '#engine';
import { DungeonsBattleLayout } from '#layouts/Scenes/Dungeons/DungeonsBattle';
import { ECopy } from '#src/Const/ECopy';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import { Language } from '#src/Const/Language';
import { UE } from '#src/Const/UE';
import { format } from '#src/Torv/TorvCore/utils/format';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { shakeHead } from '#src/Torv/TorvEngine/utils/tweenEffects/motions';
import { FloorFightView, swell } from '../../Common/fights/FloorFightView';
import { inspireText } from '../../Common/fights/inspireText';
import { showDigits } from '../../Common/fights/showDigits';
import { flyStars, starFiles } from '../../Common/fights/stars';
import { middleOf } from '../../Common/goods/fly';
import { turnHand } from '../turnHand';
import { DungeonsPopup, popupKind } from './DungeonsPopup';

/** Inspires from which on nothing reminds of them. */
const enough = 8;
/** Stars that fly at once. */
const stars = 10;
/** Where the light of a new floor stands on its number. */
const light = { x: 45, y: 40 };

/** Over a floor of the tower: how high one is, what one has, and how long it may take. */
export class DungeonsBattle extends FloorFightView<DungeonsBattleLayout> {
  static readonly _name = 'DungeonsBattle';
  static readonly layout = DungeonsBattleLayout;
  static readonly ress = starFiles;
  /** Where somebody has fallen last. */
  private fallenAt: Point | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_help, btn_exit, btn_victoryRay, _exp } = this.ui;
    const title = m.st.getLanguage(Language.COM_INSPIRE);
    list_help.setBtnList([
      { icon: 'uiRes/guild/icon_hearten.png', title, cb: () => void this.showInspire() },
    ]);
    const question = m.st.getLanguage(Language.DUN_TIP3);
    btn_exit.on('click', () => this.askToLeave(question, () => m.dungons.leave()), this);
    btn_victoryRay.on('click', () => void openWith(DungeonsPopup, popupKind.victoryRay), this);
    _exp.text = '获得经验 :';
  }

  override onLanguage(): void {
    const { _name, _bonus, btn_exit, btn_victoryRay } = this.ui;
    _name.text = m.st.getLanguage(Language.DUN_TITLE);
    _bonus.markup = RichTxt.convertColor(format(m.st.getLanguage(Language.DUN_EXPPOTION), 0));
    this.setBtnTxt(btn_exit, Language.COM_EXIT);
    this.setBtnTxt(btn_victoryRay, Language.DUN_VR);
  }

  override afterShow(): void {
    super.afterShow();
    this.fallenAt = undefined;
    m.gEventMgr.on(ON_ENEMY_DEAD, this.onEnemyDead, this);
    m.dungons.run.changed.add(this.showInspires, this);
    this.showInspires();
  }

  override afterHide(): void {
    super.afterHide();
    this.stop();
    m.dungons.run.changed.remove(this.showInspires, this);
  }

  /** The climb is over: nothing counts any more. */
  stop(): void {
    this.stopClock();
    this.showExp();
    m.gEventMgr.off(ON_ENEMY_DEAD, this.onEnemyDead, this);
  }

  /** Writes which floor this is. */
  showFloor(isNext = false): void {
    const { ui } = this;
    const { run } = m.dungons;
    const floor = run.row?.instance_lv ?? 0;
    ui._barrier.visible = run.isNormalPass;
    ui._reward.visible = !run.isNormalPass;
    showDigits(ui._barrier, floor);
    showDigits(ui._val, floor);
    turnHand(ui.floor_hand, floor);
    const record = Math.max(run.topFloor, run.passNum);
    ui._des.text = format(m.st.getLanguage(Language.DUN_TOPRECORD), record).replace('\\n', '\n');
    if (isNext) m.ueMgr.show(UE.UE_ANI_EQUIP, ui._val, light);
    this.showExp();
  }

  override getReady(): Promise<void> {
    return super.getReady((left) => {
      if (left === 3) this.ui._barrier.visible = false;
    });
  }

  override startClock(seconds: number): Promise<void> {
    const remind = (): void => {
      const icon = this.ui.list_help.getCell(0)?.find('click/icon');
      if (icon && m.dungons.run.inspireNum <= enough) void shakeHead(icon, 100, 10);
    };
    this.ui._reward.visible = false;
    return super.startClock(seconds, remind);
  }

  /** Lets what has fallen fly to the experience. */
  flyStars(): void {
    if (this.fallenAt) void this.collect(this.fallenAt);
  }

  private async collect(from: Point): Promise<void> {
    const { _exp } = this.ui;
    await flyStars([from], middleOf(_exp), stars);
    if (!this.isShow()) return;
    this.showExp();
    void swell(this.ui._expNum, 500);
  }

  private onEnemyDead({ mIds = [], mPos = [] }: GlobalEvents[typeof ON_ENEMY_DEAD]): void {
    const { run } = m.dungons;
    for (const id of mIds) run.addExp(m.st.getMoster(id)?.monsterexp ?? 0);
    this.fallenAt = mPos[0] ?? this.fallenAt;
    if (!run.isNormalPass) this.flyStars();
  }

  private showExp(): void {
    this.ui._expNum.text = m.dungons.run.exp;
  }

  private showInspires(): void {
    const text = inspireText(1, m.dungons.run.inspireNum);
    set(this.ui.inspire, { visible: text !== '' });
    this.setBtnTxt(this.ui.inspire, text);
  }

  private async showInspire(): Promise<void> {
    const { battle, several } = m.dungons.run;
    const { diamond_inspire, gold_inspire } = battle;
    await m.bossCommon_m.showInspire(diamond_inspire, ECopy.Dungeons, gold_inspire, several);
  }
}
