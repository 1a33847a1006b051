import { VipUpgradeTipLayout } from '#layouts/Scenes/shop/VipUpgradeTip';
import { General } from '#src/Const/General';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import { openItemsTip } from '../../Common/goods/detailTips';
import { itemThing, type Thing } from '../../Common/goods/things';
import { LiveView, type PaidTask } from '../../Common/pages/LiveView';
import { tapRows } from '../../Common/touch/tapRows';
import { drawProgress } from './drawProgress';

/** How one becomes a regular: by what lies in the bag, and by what one does. */
export class VipUpgradeTip extends LiveView<VipUpgradeTipLayout> {
  static readonly _name = 'VipUpgradeTip';
  static readonly layout = VipUpgradeTipLayout;
  override layerType = LayerType.PopUpUILayer;
  protected override readonly follows = [m.vip.changed, m.bag_m.item_num_change];
  private items: readonly number[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { maskBg, btn_close, list_cost, img_pay, img_sect } = this.ui;
    for (const way of [maskBg, btn_close]) way.on('click', this.onHide, this);
    img_pay.on('click', this.goToRecharge, this);
    img_sect.on('click', this.goToGuild, this);
    tapRows(
      list_cost,
      () => this.items,
      (item, { name }) => {
        if (name === 'btn_action') void this.climb(list_cost, () => this.use(item));
        if (name === 'icon') void openItemsTip(item);
      },
    );
  }

  protected override draw(): void {
    const { ui } = this;
    const { st, vip } = m;
    drawProgress(ui, {
      before: Language.VIP_UPGRADE_TIP_CHANRGE_INFO_1,
      after: Language.VIP_UPGRADE_TIP_CHANRGE_INFO_3,
      last: Language.VIP_UPGRADE_TIP_TITLE,
    });
    const { experience_item = [] } = st.getVipLVData(vip.vipGrade) ?? {};
    this.items = experience_item.flat();
    ui.list_cost.fill(
      this.items.flatMap((item) => itemThing([item]).map((thing) => this.recordOf(item, thing))),
    );
  }

  /** The first grade that may use such items. */
  private get openingGrade(): number {
    return m.st.generalCfg(General.vipItems) ?? 0;
  }

  /** All of a kind at once, from some grade on. */
  private get usesAll(): boolean {
    return m.vip.vipGrade >= (m.st.generalCfg(General.vipItemsAtOnce) ?? 0);
  }

  private recordOf(item: number, { frame = '', skin, name }: Thing) {
    const count = m.bag_m.getNumByTabId(item) ?? 0;
    const text = (id: number): string => m.st.getLanguage(id);
    const isLocked = m.vip.vipGrade < this.openingGrade;
    const use = text(this.usesAll ? Language.VIP_UPGRADE_TIP_ONE_KEY_USE : Language.VIP_UPGRADE_TIP_USE);
    const label = isLocked ? `vip${this.openingGrade}${text(Language.VIP_UPGRADE_TIP_CAN_UES)}` : use;
    const canUse = count > 0 && !isLocked;
    return {
      rare: frame,
      icon: skin,
      title: name,
      hasNum: String(count),
      btn_action: { label, grey: !canUse, dot: canUse },
    };
  }

  private async use(item: number): ReturnType<PaidTask> {
    const say = (id: number): void => Toast.Show(m.st.getLanguage(id));
    if (m.vip.vipGrade < this.openingGrade) say(Language.VIP_UPGRADE_TIP_NOT_ENOUGH_LEVEL);
    else if (!m.bag_m.getNumByTabId(item)) say(Language.VIP_UPGRADE_TIP_NOT_ENOUGH_ITEM);
    else return m.vip.requestUseeXPDan(item, this.usesAll);
    return undefined;
  }

  /** Nothing of it stays over the page that it leads to. */
  private goToRecharge(): void {
    this.onHide();
    void m.shop.showReChargeView();
  }

  private goToGuild(): void {
    if (!m.guild_m.isGuild) {
      Toast.Show(m.st.getLanguage(Language.VIP_UPGRADE_TIP_NO_GUILD));
      return;
    }
    this.onHide();
    void m.guild_m.showGuildBox();
  }
}
