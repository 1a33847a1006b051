import { BagViewLayout } from '#layouts/Scenes/Bag/BagView';
import { BagPopType } from '#src/Const/BagPopType';
import type { Place } from './GoodsUIView';
import { StoreUIView } from './StoreUIView';

/** What the player has put into the warehouse. */
export class StorageUIView extends StoreUIView<BagViewLayout> {
  static readonly _name = 'StorageUIView';
  static readonly layout = BagViewLayout;
  protected override readonly kind = BagPopType.storagePop;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.melt.visible = false;
    this.ui.room.text = '仓库容量：';
  }

  protected override get order() {
    return m.bag_m.getAllStorageGoodsId();
  }

  protected override get place(): Place {
    const { bag_m } = m;
    const goods = (this.order ?? []).flatMap((id) => bag_m.getStorageItemById(id) ?? []);
    return { goods, room: bag_m._StorageUpperLimit };
  }
}
