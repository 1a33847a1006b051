import { BattleQuickDialogLayout } from '#layouts/Scenes/battlequick/BattleQuickDialog';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { ServerTime } from '#src/Sys/ServerTime';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { RichTxt } from '#src/Torv/TorvEngine/EngineUI/RichTxt';
import { extraTime } from '../terms';
import { QuickBattleView } from './QuickBattleView';

const { atlas } = ResConfig.engineUIRes;
const green = (text: string): string => RichTxt.convertColor(`[color='${Colors.GREEN}']${text}[-]`);
const minutes = (seconds: number): number => Math.floor(seconds / 60);

/** What the next quick battle gives. */
export class BattleQuickDialog extends QuickBattleView<BattleQuickDialogLayout> {
  static readonly _name = 'BattleQuickDialog';
  static readonly layout = BattleQuickDialogLayout;
  static readonly ress = [atlas.battleQuick, atlas.goods];
  protected override readonly overText = '战斗次数已经达到上限！';

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.drawReset, this);
  }

  override afterHide(): void {
    ServerTime.off(this.drawReset, this);
    super.afterHide();
  }

  protected override load() {
    return m.battle_q.requestBattleQuickInfo();
  }

  protected override draw(): void {
    super.draw();
    this.drawReset();
    const row = m.st.getQuickBattleData();
    if (!row) return;
    const { innum = 0, total = 0 } = m.battle_q.info.value ?? {};
    const { desc1, desc2, validTime } = this.ui;
    // a server that doesn't count all of them still tells those of today
    const extra = minutes(extraTime(row, Math.max(innum, total)));
    desc1.markup = `每次可获得${minutes(row.time)}${green(` ( + ${extra} )`)}分钟挂机收益`;
    const most = green(`${minutes(row.time_limit - row.time)}分钟`);
    desc2.markup = `每用1次${green(`永久增加${minutes(row.time_add)}分钟收益`)}，最多增加${most}`;
    validTime.text = m.st.getStateFight(row.buff_add[0])?.describe ?? '';
  }

  /** An experience pool that is nearly full would lose most of it. */
  protected override isHeldUp(): boolean {
    const isFull = m.YMain.checkExpPoolisFull();
    if (isFull) m.YMain.tipExpPoolisFull(() => this.onHide());
    return isFull;
  }

  private drawReset(): void {
    this.ui.resetTime.text = `次数重置：${showHMS2(ServerTime.untilNewDay)}`;
  }
}
