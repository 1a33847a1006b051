import { RichText, set } from '#engine';
import { VipUIViewLayout } from '#layouts/Scenes/shop/VipUIView';
import { ResConfig } from '#src/Config/ResConfig';
import { Colors } from '#src/Const/Colors';
import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { itemThing, type Thing } from '../../Common/goods/things';
import { LiveView } from '../../Common/pages/LiveView';
import { isShort } from '../../Common/prices/purse';
import { tapRows } from '../../Common/touch/tapRows';
import { drawProgress } from './drawProgress';
import { VipUpgradeTip } from './VipUpgradeTip';

const { goods, shop } = ResConfig.engineUIRes.atlas;

/** How many grades above his own the player can look at. */
const ahead = 3;
/** Where the word on the button stands beside a price, from its middle. */
const beforePrice = -76;
/** Privileges of a grade have the ids from its hundred on. */
const hundred = 100;

/** What regular customers get, grade by grade: privileges, and a gift that can be bought once. */
export class VipUIView extends LiveView<VipUIViewLayout> {
  static readonly _name = 'VipUIView';
  static readonly layout = VipUIViewLayout;
  static readonly ress = [goods, shop];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.vip.changed, m.YMain.coinItemChange, m.bag_m.item_num_change];
  private curShowLv = 0;
  private gifts: readonly Thing[] = [];
  private readonly lines: RichText[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { img_left, img_right, btn_add, btnprice, list_gift } = this.ui;
    img_left.on('click', () => this.turnTo(this.curShowLv - 1), this);
    img_right.on('click', this.onClickRight, this);
    btn_add.on('click', () => void openWith(VipUpgradeTip), this);
    btnprice.on('click', () => void this.press(btnprice, () => this.buyGift()), this);
    tapRows(
      list_gift,
      () => this.gifts,
      ({ tip }) => tip?.(),
    );
  }

  override afterShow(): void {
    this.curShowLv = this.firstLevel;
    super.afterShow();
  }

  override onUpdateUI(level: number): void {
    this.turnTo(level);
  }

  protected override load() {
    return m.vip.requestVipLvData();
  }

  protected override draw(): void {
    const { ui, curShowLv: level } = this;
    const { vip, st } = m;
    ui.btn_add.visible = drawProgress(ui, {
      before: Language.SHOP_CHARGE_TIPS,
      after: Language.SHOP_CHARGE_TO_DO,
      last: Language.SHOP_MAX_VIP_LV,
    });
    ui.btn_add.data = { dot: vip.checkHasExpDan() };
    const about = (what: number): string =>
      `${st.getLanguage(Language.SHOP_VIP_GIFT_HEAD_1)}${level}${st.getLanguage(what)}`;
    ui.gift_title.text = about(Language.SHOP_VIP_GIFT_HEAD_2);
    ui.content_title.text = about(Language.SHOP_VIP_GIFT_HEAD_3);
    ui.img_left.visible = level > 1;
    ui.img_right.visible = level < this.topLevel;
    ui.img_left.data = { dot: vip.checkLvDot(level - 1) };
    ui.img_right.data = { dot: vip.checkLvDot(level + 1) };
    this.drawPrivileges();
    this.drawGift();
  }

  private get topLevel(): number {
    return m.st.getAllVipLVData().size - 1;
  }

  /** The lowest grade at which something waits, or else the player's own. */
  private get firstLevel(): number {
    const { vip } = m;
    const { vipGrade } = vip;
    if (vipGrade === 0 || vipGrade >= this.topLevel) return vipGrade || 1;
    const reached = Array.from({ length: vipGrade }, (_, i) => i + 1);
    return reached.find((level) => vip.checkLvDot(level)) ?? vipGrade;
  }

  private turnTo(level: number): void {
    this.curShowLv = Math.max(1, level);
    this.ui.content_pannel.scrollBar.value = 0;
    this.redraw();
  }

  /** At the last grade that can be seen, a tap takes the arrow away. */
  private onClickRight(): void {
    if (this.curShowLv < Math.min(m.vip.vipGrade + ahead, this.topLevel)) this.turnTo(this.curShowLv + 1);
    else this.ui.img_right.visible = false;
  }

  private drawPrivileges(): void {
    const { lab_adv1, lab_adv2, common_vbox } = this.ui;
    const { curShowLv: level, lines } = this;
    const { st, vip } = m;
    const { title1, title2 } = st.getVipPrivilege(level * hundred) ?? {};
    if (title1) lab_adv1.text = title1;
    if (title2) lab_adv2.text = title2;
    const isReached = level <= vip.vipGrade;
    common_vbox.grey = !isReached;
    for (const line of lines) line.visible = false;
    for (let i = 0; i < hundred; i++) {
      const row = st.getVipPrivilege(level * hundred + i);
      if (!row) break;
      const line = lines[i] ?? common_vbox.addChild(set(new RichText(), { width: common_vbox.width }));
      lines[i] = set(line, { visible: true, markup: `${i + 1}. ${parseBBCode(row.describe)}` });
      set(line.style, { fontSize: 22, leading: 3, color: isReached ? Colors.WHITE : Colors.GRAY });
    }
  }

  private drawGift(): void {
    const { list_gift, oldprice, btnprice, txt_buy, box_price, price } = this.ui;
    const { curShowLv: level } = this;
    const { st, vip, YMain } = m;
    const [gift, old = 0, cost = 0] = st.getVipLVData(level)?.gift_item ?? [];
    const { items = [] } = st.getGiftAllItemsAndGenes(st.GetItemData(gift)?.dropid);
    this.gifts = items.flatMap(itemThing);
    list_gift.fill(this.gifts.map(({ frame = '', skin, num }) => ({ rare: frame, icon: skin, num })));
    const isBought = vip.hasGifts.includes(level);
    btnprice.visible = gift !== undefined;
    set(btnprice, { grey: isBought, touchable: !isBought });
    // without a price beside it, it stands in the middle
    set(txt_buy, isBought ? { text: '已购买', centerX: 0 } : { text: '购 买', centerX: beforePrice });
    box_price.visible = !isBought;
    btnprice.data = { dot: vip.checkLvDot(level) };
    oldprice.visible = btnprice.visible && !isBought;
    oldprice.data = { price: String(old) };
    set(price, { text: String(cost), color: YMain.Diamond >= cost ? Colors.GAIN : Colors.LOSS });
  }

  private async buyGift(): Promise<Answer<unknown> | undefined> {
    const { curShowLv: level } = this;
    const { st, vip } = m;
    if (level > vip.vipGrade) {
      Toast.Show(st.getLanguage(Language.SHOP_VIP_LV_NOT_ENOUGH));
      return undefined;
    }
    const [, , cost = 0] = st.getVipLVData(level)?.gift_item ?? [];
    if (isShort([[TopCoinType.diamond, cost]])) return undefined;
    const answer = await vip.requestVipGift(level);
    if (answer.ok) Toast.Show(st.getLanguage(Language.SHOP_GIFT_BUY_SUCCESS));
    return answer;
  }
}
