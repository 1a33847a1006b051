import { TreasuresBattleViewLayout } from '#layouts/Scenes/Treasures/TreasuresBattleView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { FloorFightView } from '../../../Common/fights/FloorFightView';
import { tellOnTap } from '../../../Common/goods/tellOnTap';
import { itemThing } from '../../../Common/goods/things';
import { VictoryPopWinComp } from '../../../Common/VictoryPopWinComp';

/** Kinds of how the result comes in. */
const [asVictory, asDefeat] = [1, 2];

/** Over the fight in a cave: the count before it, its clock, and how it has ended. */
export class TreasuresBattleView extends FloorFightView<TreasuresBattleViewLayout> {
  static readonly _name = 'TreasuresBattleView';
  static readonly layout = TreasuresBattleViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_exit, maskBg } = this.ui;
    const leave = () => m.active_m.hunt.caves.leave();
    btn_exit.on('click', () => this.askToLeave('是否退出挑战', leave), this);
    maskBg.on('click', leave, this);
    if (this.window) this.window.submitCb = leave;
  }

  override afterShow(): void {
    super.afterShow();
    const { PopWin, maskBg, btn_exit } = this.ui;
    PopWin.visible = maskBg.visible = btn_exit.visible = false;
  }

  override afterHide(): void {
    for (const type of [asVictory, asDefeat]) this.window?.remoreEff(type);
    super.afterHide();
  }

  override async getReady(): Promise<void> {
    await super.getReady();
    this.ui.btn_exit.visible = true;
  }

  /** The fight is over: its result comes. */
  block(): void {
    this.ui.btn_exit.visible = false;
    m.common_tips.hideTipsDialog();
  }

  showVictory(award: readonly vorlane_pt.Pt_BaseGoods[]): void {
    const { list } = this.ui;
    const things = award.flatMap(({ base_id, num }) => itemThing([base_id, num]));
    list.fill(things.map(({ frame, skin: icon, num }) => ({ frame, icon, num })));
    tellOnTap(list, things);
    this.showResult(asVictory);
  }

  showDefeat(): void {
    this.showResult(asDefeat);
  }

  private get window(): VictoryPopWinComp | null {
    return this.ui.PopWin.getScript(VictoryPopWinComp);
  }

  private showResult(type: number): void {
    // of a boss who has won
    m.bossCommon_m.hideBossHpUI();
    const { PopWin, maskBg, list, lose_note } = this.ui;
    const isWon = type === asVictory;
    PopWin.visible = maskBg.visible = true;
    list.visible = isWon;
    lose_note.visible = !isWon;
    this.window?.updateBg(`uiRes/battleWin/ty_flat_${isWon ? 'win' : 'lose'}.png`);
    this.window?.tweenScale(type);
  }
}
