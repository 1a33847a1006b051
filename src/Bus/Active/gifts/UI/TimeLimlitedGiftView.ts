/*
 * Shows the gifts of one kind as numbered pages and sells the one on display. `onUpdateUI` sets
 * the kind and returns to the first page; `draw` then reads the current gifts afresh, so a gift
 * that has run out disappears from the pages. `gift` remembers what was drawn last: it decides
 * whether the model has to change, and it is what `buy` orders. With no gift left, the window
 * hides itself.
 */
import { TimeLimlitedGiftViewLayout } from '#layouts/Scenes/Active/TimeLimlitedGiftView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { IT_timeLimlitedGift } from '#tables';
import { showRewards } from '../../../Common/goods/showRewards';
import { LiveView } from '../../../Common/pages/LiveView';
import { paidTap } from '../../../Common/touch/busy';
import { outlastTap } from '../../../Common/touch/outlastTap';
import { UID3ModelShowComp } from '../../../Common/UID3ModelShowComp';
import type { TimeLimlitedType } from '../TimeLimlitedType';

const { goods } = ResConfig.engineUIRes.atlas;

/** Of a page's number, and of a thing in the gift. */
const [pageWidth, thingWidth] = [41, 102];

/** What somebody has put aside for the player: a page for each gift of a kind. */
export class TimeLimlitedGiftView extends LiveView<TimeLimlitedGiftViewLayout> {
  static readonly _name = 'TimeLimlitedGiftView';
  static readonly layout = TimeLimlitedGiftViewLayout;
  static readonly ress = [goods];
  override layerType = LayerType.TipsUILayer;
  protected override readonly follows = [m.active_m.gifts.changed];
  private type: TimeLimlitedType | undefined;
  private page = 0;
  private gift: IT_timeLimlitedGift | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_page, btn_upgrade } = this.ui;
    list_page.pointerHandler = ({ kind }, index) => {
      if (kind !== 'click') return;
      // Only the number is kept; `draw` looks the gift up, since the list may have changed since
      // the last drawing.
      this.page = index;
      this.draw();
    };
    btn_upgrade.on('click', () => void this.press(btn_upgrade, () => this.buy()), this);
  }

  override afterShow(): void {
    super.afterShow();
    // this is real money
    outlastTap(paidTap);
  }

  override onUpdateUI(type: TimeLimlitedType): void {
    this.type = type;
    this.page = 0;
    this.redraw();
  }

  override onClickMask(): void {
    this.onHide();
  }

  protected override draw(): void {
    const gifts = m.active_m.gifts.of(this.type);
    // Keeps the page within a list that has shrunk: page 2 of three gifts becomes 1 when two are
    // left. An empty list gives -1, hence no gift, and the window closes.
    const page = Math.min(this.page, gifts.length - 1);
    const gift = gifts[page];
    if (!gift) {
      this.onHide();
      return;
    }
    const { title, list_page, list_reward, btn_upgrade } = this.ui;
    title.text = `${gift.name}贺礼，只留一天`;
    // The list is as wide as its pages, so three gifts take 3 * 41 = 123.
    list_page.width = gifts.length * pageWidth;
    list_page.fill(
      gifts.map((_, i) => ({
        txt_name: { text: String(i + 1), color: i === page ? Colors.YELLOW : Colors.WHITE },
        img_dot: false,
      })),
    );
    showRewards(list_reward, { items: gift.gift_content });
    list_reward.width = gift.gift_content.length * thingWidth;
    btn_upgrade.label = `¥${gift.cost}`;
    // A redraw for the same row leaves the model alone instead of hiding and showing it again.
    if (gift !== this.gift) this.showModel(gift);
    this.gift = gift;
  }

  override afterHide(): void {
    // Forgotten so that the next opening sets up the model even if it begins with the same gift.
    this.gift = undefined;
    super.afterHide();
  }

  private showModel({ show, show_id }: IT_timeLimlitedGift): void {
    const preview = this.ui.hero_show_box.getScript(UID3ModelShowComp);
    // Without a model, be it that `show` isn't 1 or that none is found for `show_id`, the crate
    // takes its place.
    const model = show === 1 && m.st.getModelRes(show_id);
    this.ui.gift_crate.visible = !model;
    preview?.hide();
    if (!model) return;
    preview?.show();
    preview?.showModel(model);
  }

  /** The window leaves, for what the gift brings shows below it. */
  private async buy(): Promise<Answer<unknown> | undefined> {
    // Held for the whole purchase: a redraw may change `this.gift` while the order runs, and
    // hiding clears it, yet the goods shown must be those that were ordered.
    const { gift } = this;
    if (!gift) return undefined;
    const answer = await m.shop.order(gift.id);
    if (answer.ok) {
      this.onHide();
      void m.common_popUp_m.showGainGoods({ items: gift.gift_content });
    }
    return answer;
  }
}

declare global {
  interface Views {
    TimeLimlitedGiftView: TimeLimlitedGiftView;
  }
}
