import type { Node } from '#engine';
import { GiftShopViewLayout } from '#layouts/Scenes/shop/GiftShopView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { TopCoinSkin } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { UE } from '#src/Const/UE';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { showRewards } from '../../Common/goods/showRewards';
import { canPay } from '../../Common/prices/purse';
import { dressButton } from '../../Common/touch/smallButton';
import { tapRows } from '../../Common/touch/tapRows';
import { type GiftOffer, isClaim, isFree } from '../giftChains';
import { ExtraGiftTip } from './ExtraGiftTip';
import { ShopPage, ShopType } from './ShopPage';

const { goods, shop } = ResConfig.engineUIRes.atlas;

const pearl = (name: string): string => `uiRes/common2/ty_hslid_round_${name}.png`;
const [bought, soldOut] = [pearl('02'), pearl('03')];

type GiftList = GiftShopViewLayout['giftList'];

/** The gifts of the day: chains that are bought one by one, each with an extra gift at its end. */
export class GiftShopView extends ShopPage<GiftShopViewLayout> {
  static readonly _name = 'GiftShopView';
  static readonly layout = GiftShopViewLayout;
  static readonly ress = [goods, shop];
  private gifts: readonly GiftOffer[] = [];
  /** Chain of which a gift was just bought; 0 once its pearl has shone. */
  private shining = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { giftList } = this.ui;
    giftList.renderHandler = (cell, index) => this.dress(cell, this.gifts[index]);
    tapRows(
      giftList,
      () => this.gifts,
      (gift, { name }) => {
        if (gift.isSoldOut) return;
        if (name === 'btnprice') void this.take(gift);
        if (name === 'img_extra' && gift.extra) void openWith(ExtraGiftTip, gift.extra);
      },
    );
  }

  override onLanguage(): void {
    this.ui.restTime.text = m.st.getLanguage(Language.SHOP_GIFT_SHOP_TIME);
  }

  protected override get list(): Node {
    return this.ui.giftList;
  }

  protected override draw(): void {
    this.gifts = m.shop.purchases.value ? m.shop.getGiftData() : [];
    this.ui.says.text = wordOn(this.gifts);
    this.ui.giftList.fill(this.gifts.map(recordOf));
    const place = this.gifts.findIndex(({ row, isSoldOut }) => row.shop_grid === this.shining && !isSoldOut);
    this.shining = 0;
    const pearls = this.ui.giftList.getCell(place)?.getChildByName('box_buy').getChildByName('list_dot');
    const last = (this.gifts[place]?.row.grid_num ?? 0) - 2;
    m.ueMgr.show(UE.UE_BOMB_GREEN, pearls?.getCell(last));
  }

  protected override sold(id: number): void {
    this.shining = m.st.getMarketGiftData(id)?.shop_grid ?? 0;
  }

  private take(gift: GiftOffer): Promise<void> {
    return isClaim(gift) ? this.buy(gift.row) : this.offer(ShopType.gift, gift.row, 1);
  }

  /** What lies in the gift, and what its button looks like. */
  private dress(cell: GiftList['cells'][number], gift: GiftOffer | undefined): void {
    if (!gift) return;
    const { isSoldOut, buyable } = gift;
    const { item, grid_num } = gift.row;
    const box = m.st.GetItemData(item[0]?.[0])?.dropid;
    showRewards(cell.getChildByName('dropList'), {
      items: box ? (m.st.getGiftAllItemsAndGenes(box).items ?? []) : item,
    });
    const pearls = Array.from({ length: buyable }, (_, i) => ({
      dot: isSoldOut ? soldOut : i + 1 < grid_num ? bought : '',
    }));
    cell.getChildByName('box_buy').getChildByName('list_dot').fill(pearls);
    const label = isClaim(gift) ? m.st.getLanguage(Language.SHOP_GIFT_CAN_GET) : '';
    dressButton(cell.getChildByName('btnprice'), isFree(gift) ? 'yellow' : 'blue', label);
  }
}

function recordOf(gift: GiftOffer) {
  const { row, isSoldOut } = gift;
  const { name = '', src = '' } = m.st.GetItemData(row.item[0]?.[0]) ?? {};
  const [[money, amount] = [0, 0]] = row.discount;
  const [old] = row.price ?? [];
  const color = isFree(gift)
    ? Colors.ON_AMBER
    : canPay([[money, amount]])
      ? Colors.WHITE_BRIGHT
      : Colors.LOSS;
  return {
    icon: src,
    name_bg: { name },
    title: row.explain,
    box_buy: { lab_buy: progressOf(gift) },
    oldprice:
      old && !isSoldOut
        ? { visible: true, hbox: { icon: TopCoinSkin[old[0]] ?? '', price: String(old[1]) } }
        : false,
    btnprice: !isSoldOut && {
      visible: true,
      hbox: !isClaim(gift) && {
        visible: true,
        icon: TopCoinSkin[money] ?? '',
        price: { text: String(amount), color },
      },
      dot: isFree(gift),
    },
    img_mask: isSoldOut,
    soldOut: isSoldOut,
  };
}

/** How far the player has come along the chain. */
function progressOf({ row, isSoldOut, buyable }: GiftOffer): string {
  const { st } = m;
  if (isSoldOut) return st.getLanguage(Language.SHOP_GIFT_HAD_GET);
  const left = buyable - (row.grid_num - 1);
  if (left <= 0) return st.getLanguage(Language.SHOP_GIFT_CAN_GET_BIG_GIFT);
  const number = `<span color='${Colors.FRONT_GREEN}'>${left}</span>`;
  return st.getLanguage(Language.SHOP_GIFT_BUY_1) + number + st.getLanguage(Language.SHOP_GIFT_BUY_2);
}

/** What 阿满 says of her counter today. */
function wordOn(gifts: readonly GiftOffer[]): string {
  const left = gifts.filter(({ isSoldOut }) => !isSoldOut);
  if (left.length === 0) return gifts.length > 0 ? '都拿空了。\n明早五点再来。' : '';
  if (left.some(isFree)) return '有一箱不用钱，\n别让我送上门。';
  return '有的箱子下面，\n还压着一箱。';
}
