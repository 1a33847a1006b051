/*
 * Shows the result of the finished night and sells its experience a second time. On show it draws
 * the night that `m.dungeons_exp_m` holds and starts a countdown on the give-up button. Giving up,
 * the end of the countdown and a successful repeat all go through `onHide`; `afterHide` then
 * cleans up and sends the player home, so closing code belongs there and not in the single
 * buttons.
 */
import { DungeonsExpPopupLayout } from '#layouts/Scenes/DungeonsExp/DungeonsExpPopup';
import { Colors } from '#src/Const/Colors';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { busy } from '../../Common/touch/busy';
import { countOn } from '../../Common/touch/countOn';
import { VictoryPopWinComp } from '../../Common/VictoryPopWinComp';
import { formatExp, setImgRating } from '../DungeonsExpConst';
import type { Night } from '../Night';

/** Seconds after which the player goes home by himself. */
const patience = 10;

/** How a night at the wall has ended, and the same experience once more for diamonds. */
export class DungeonsExpPopup extends UIPanel<DungeonsExpPopupLayout> {
  static readonly _name = 'DungeonsExpPopup';
  static readonly layout = DungeonsExpPopupLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { window } = this;
    if (!window) return;
    // `busy` gets the button together with the request, so the promise of `getAgain` has to be
    // returned to it, not dropped.
    window.submitCb = () => void busy(this.ui.btn_again, () => this.getAgain());
    window.cancelCb = () => this.onHide();
  }

  override onLanguage(): void {
    this.ui.btn_again.label = m.st.getLanguage(Language.DUN_EXP_SUBMIT);
  }

  override afterShow(): void {
    super.afterShow();
    const { night } = m.dungeons_exp_m;
    // Without a night the texts stay undrawn, but the countdown below still starts, so the player
    // isn't held here.
    if (night) this.draw(night);
    this.window?.updateBg('uiRes/battleWin/ty_flat_win.png');
    this.window?.tweenScale();
    const giveUp = m.st.getLanguage(Language.DUN_EXP_CANCEL);
    countOn(this, this.ui.btn_giveUp, giveUp, patience, () => this.onHide());
  }

  /** Whatever has closed it: from here the player goes home. */
  override afterHide(): void {
    super.afterHide();
    // Ends what still counts for this panel, so that no late countdown calls `onHide` on a closed
    // popup.
    DateUtil.countdownClearAll(this);
    this.window?.remoreEff();
    void m.dungeons_exp_m.goBack();
  }

  private get window(): VictoryPopWinComp | null {
    return this.ui.victoryPopWin.getScript(VictoryPopWinComp);
  }

  private draw(night: Night): void {
    const { ui } = this;
    const { total_exp, old_max_exp, isNewRecord, kills, rating } = night;
    const write = (text: number, value: number | string) => format(m.st.getLanguage(text), value);
    const exp = formatExp(total_exp);
    ui._pass.text = write(Language.DUN_EXP_KILLNUM, kills);
    ui._exp.text = write(Language.DUN_EXP_BATTLEEXP, exp);
    // Gain over the old best in percent, rounded up: 150 after 120 gives 125 - 100 = 25, and 1001
    // after 1000 gives 101 - 100 = 1, so the smallest gain doesn't read as 0.
    const more = Math.ceil((100 * total_exp) / old_max_exp) - 100;
    ui._history.text = write(Language.DUN_EXP_HISTORYEXP, more);
    // With an old best of 0 the division above yields no finite number; the line is hidden then,
    // as it is without a record.
    ui._history.visible = isNewRecord && old_max_exp > 0;
    ui._newRecordImg.visible = isNewRecord;
    ui._extraExp.text = write(Language.DUN_EXP_GETEXTEAEXP, exp);
    setImgRating(ui._rating, rating);
    // The price is the second entry of `award_buy`; a missing row or entry makes it 0.
    const [, price = 0] = m.st.getCopyOneData(ECopy.DungeonsExp)?.award_buy ?? [];
    ui._cost.text = String(price);
    // Colour only: having exactly the price counts as enough, and nothing here stops a request
    // that can't be paid.
    ui._cost.color = m.YMain.Diamond >= price ? Colors.GREEN : Colors.RED;
  }

  private async getAgain(): Promise<void> {
    // A falsy answer leaves the popup open, so the player can try again or give up.
    if (await m.dungeons_exp_m.send_GetAgain()) this.onHide();
  }
}
