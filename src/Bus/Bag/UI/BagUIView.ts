import { BagViewLayout } from '#layouts/Scenes/Bag/BagView';
import { BagPopType } from '#src/Const/BagPopType';
import type { GoodsItem } from '../Goods';
import { GoodsUIView, type Place } from './GoodsUIView';

/** What the player carries. */
export class BagUIView extends GoodsUIView {
  static readonly _name = 'BagUIView';
  static readonly layout = BagViewLayout;
  protected override readonly kind = BagPopType.bagPop;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.melt.on('click', () => m.equip_m.showEquipMelt(), this);
  }

  /** Others ask for it after what they did to the bag; it follows by itself. */
  override onUpdateUI(): void {
    this.redraw();
  }

  protected override get place(): Place {
    const { bag_m } = m;
    const ids = bag_m.getAllBagGoodsId() ?? [];
    return { goods: ids.flatMap((id) => bag_m.getBagItemById(id) ?? []), room: bag_m._BagUpperLimit };
  }

  /** Pets whose time is over can be renewed. */
  protected override markOf({ id }: GoodsItem) {
    const isOver = m.bag_m.isOverTime(id);
    return { grey: isOver, lab_bg: isOver };
  }
}
