import { type Button, type HBox, type Label, type Node, realClock } from '#engine';
import { Colors } from '#src/Const/Colors';
import { TopCoinType } from '#src/Const/coins';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { PopupView } from '../../Common/pages/PopupView';
import { isShort } from '../../Common/prices/purse';
import { CheckHadNextVIP } from '../../Common/prices/shortage';
import { showPrice } from '../../Common/prices/showPrice';
import { gradeWithMore, priceAfter } from '../terms';

interface OfferLayout extends Node {
  readonly popView: Node;
  readonly remianNum: Label;
  readonly btn_ok: Button;
  readonly btnprice: HBox;
}

/** Amounts that are too high, on amber. */
const tooDear = '#a5140a';

/** Time in ms for which a new price has to show before it can be paid: taps meant for the last one come that fast. */
const toSee = 600;

/** A window with the button into the next quick battle. */
export abstract class QuickBattleView<L extends OfferLayout> extends PopupView<L> {
  override layerType = LayerType.TipsUILayer;
  protected override readonly follows = [m.battle_q.info.changed, m.YMain.coinItemChange];
  /** Says that the day's battles are over, where no VIP grade allows more. */
  protected abstract readonly overText: string;
  /** Battles of today when the offer was drawn, and since when it shows, by the real clock. */
  private offer = { innum: 0, since: 0 };
  /** The windows tell what has come; the bag shows it once they have closed. */
  private endDraw: (() => void) | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_ok } = this.ui;
    btn_ok.on('click', () => void this.press(btn_ok, () => this.clickOkButton()), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.offer.since = realClock.now;
    this.endDraw = m.bag_m.beginDraw();
  }

  override afterHide(): void {
    this.endDraw?.();
    super.afterHide();
  }

  protected override draw(): void {
    const { remianNum, btn_ok, btnprice } = this.ui;
    const { left, info } = m.battle_q;
    const { price, innum } = this;
    if (innum !== this.offer.innum) this.offer = { innum, since: realClock.now };
    remianNum.text = info.value ? String(left) : '';
    remianNum.color = left > 0 ? Colors.WHITE_BRIGHT : Colors.RED;
    btn_ok.label = price > 0 ? '' : '免费';
    showPrice(btnprice, price > 0 ? [[TopCoinType.diamond, price]] : [], { short: tooDear });
  }

  /** After how many battles of today the price on the button is due. */
  protected get pricedAfter(): number {
    return this.innum;
  }

  /** Whether something else has to be done first; the player has been told then. */
  protected isHeldUp(): boolean {
    return false;
  }

  /** Battles of today. */
  private get innum(): number {
    return m.battle_q.info.value?.innum ?? 0;
  }

  /** The player has had time to read what he would pay. */
  private get isSeen(): boolean {
    const { innum, since } = this.offer;
    return innum === this.innum && realClock.now - since >= toSee;
  }

  private get price(): number {
    const row = m.st.getQuickBattleData();
    return row ? priceAfter(row, this.pricedAfter) : 0;
  }

  private async clickOkButton(): Promise<Answer<unknown> | undefined> {
    const { battle_q } = m;
    if (this.price > 0 && !this.isSeen) return undefined;
    // the price isn't known yet
    if (!battle_q.info.value) return battle_q.requestBattleQuickInfo();
    if (isShort([[TopCoinType.diamond, this.price]])) return undefined;
    if (battle_q.left === 0) {
      const row = m.st.getQuickBattleData();
      CheckHadNextVIP(this.overText, row && gradeWithMore(row, m.vip.vipGrade));
      return undefined;
    }
    if (this.isHeldUp()) return undefined;
    const answer = await battle_q.requestAccountInfo();
    if (answer.ok) return answer;
    explain(answer);
    // it may have been fought and paid all the same: the button waits until the next price is known
    await battle_q.requestBattleQuickInfo();
    return undefined;
  }
}
