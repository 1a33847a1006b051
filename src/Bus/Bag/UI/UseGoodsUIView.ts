import { set } from '#engine';
import { UseGoodsViewLayout } from '#layouts/Scenes/Bag/UseGoodsView';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { PopupView } from '../../Common/pages/PopupView';

/** What the number is for. */
export type SelNumType = 'use' | 'sale';
const labels = { use: '使 用', sale: '出 售' };

/** Asks how many of the current stack the player wants to use or sell. */
export class UseGoodsUIView extends PopupView<UseGoodsViewLayout> {
  static readonly _name = 'UseGoodsUIView';
  static readonly layout = UseGoodsViewLayout;
  protected override readonly follows = [m.bag_m.item_num_change];
  private type: SelNumType = 'use';

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { num_cut, num_add, num_sel, g_selnum, btn_sure, btn_cancel } = this.ui;
    btn_cancel.on('click', this.onHide, this);
    btn_sure.on('click', this.confirm, this);
    num_cut.on('click', () => set(num_sel, { value: num_sel.value - 1 }), this);
    num_add.on('click', () => set(num_sel, { value: num_sel.value + 1 }), this);
    num_sel.on('change', () => set(g_selnum, { text: String(num_sel.value) }), this);
  }

  /** Begins with the whole stack. */
  override onUpdateUI(type: SelNumType): void {
    this.type = type;
    this.ui.btn_sure.label = labels[type];
    this.draw();
    this.ui.num_sel.value = this.ui.num_sel.max;
  }

  /** A stack that is gone leaves nothing to choose. */
  protected override draw(): void {
    const { id, tab_id } = m.bag_m.getCurGoodId();
    const item = m.st.GetItemData(tab_id);
    const num = m.bag_m.getBagItemNumById(id);
    if (!item || !num) {
      this.onHide();
      return;
    }
    const { goods, g_name, g_num, num_sel, g_selnum } = this.ui;
    goods.data = { frame: rareFrameSrc[item.rare], skin: item.src };
    g_name.text = item.name;
    g_num.text = String(num);
    num_sel.max = num;
    g_selnum.text = String(num_sel.value);
  }

  private confirm(): void {
    const { bag_m } = m;
    bag_m.cur_num = this.ui.num_sel.value;
    this.onHide();
    void (this.type === 'use' ? bag_m.useSeveral(bag_m.cur_num) : bag_m.saleCurGoods());
  }
}
