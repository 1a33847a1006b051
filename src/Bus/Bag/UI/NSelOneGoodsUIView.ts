import { SelGoodsViewLayout } from '#layouts/Scenes/Bag/SelGoodsView';
import { ResConfig } from '#src/Config/ResConfig';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { geneThing, itemThing, type Thing } from '../../Common/goods/things';
import { setStars } from '../../Common/growth/setStars';
import { fitRows } from '../../Common/pages/fitRows';
import { PopupView } from '../../Common/pages/PopupView';

/** Rows that show at once; the others scroll. */
const rows = 3;

/** Lets the player take one thing of a gift. */
export class NSelOneGoodsUIView extends PopupView<SelGoodsViewLayout> {
  static readonly _name = 'NSelOneGoodsUIView';
  static readonly layout = SelGoodsViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods, ResConfig.engineUIRes.atlas.gene];
  private things: readonly (Thing & { readonly id: number })[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { sel_list, btn_sure } = this.ui;
    btn_sure.on('click', this.confirm, this);
    sel_list.selectEnable = true;
    sel_list.selectHandler = () => this.draw();
    sel_list.renderHandler = (cell, index) =>
      setStars(cell.getChildByName('stars'), this.things[index]?.stars);
  }

  /** Shows what a row of `cfg_drop` holds. */
  override onUpdateUI(drop: number): void {
    const { items = [], genes = [] } = m.st.getGiftAllItemsAndGenes(drop);
    this.things = [
      ...items.flatMap((entry) => itemThing(entry).map((thing) => ({ ...thing, id: entry[0] }))),
      ...genes.flatMap((entry) => geneThing(entry).map((thing) => ({ ...thing, id: entry[0] }))),
    ];
    if (this.things.length === 0) {
      refuse('缺少参数');
      this.onHide();
      return;
    }
    const { sel_list, contentBg } = this.ui;
    sel_list.clearSelection();
    this.draw();
    fitRows(sel_list, rows);
    contentBg.height = sel_list.y + sel_list.height + 150;
  }

  protected override draw(): void {
    const { sel_list, g_name, hint } = this.ui;
    const { selectedIndex } = sel_list;
    sel_list.fill(
      this.things.map(({ frame, skin, num }, index) => ({
        frame,
        skin,
        num,
        light: index === selectedIndex,
      })),
    );
    const chosen = this.things[selectedIndex];
    hint.visible = !chosen;
    g_name.text = chosen ? `${chosen.name} ${chosen.num}` : '';
  }

  private confirm(): void {
    const chosen = this.things[this.ui.sel_list.selectedIndex];
    if (!chosen) {
      refuse('请选择物品！');
      return;
    }
    this.onHide();
    void m.bag_m.useCurGoods(chosen.id);
  }
}
