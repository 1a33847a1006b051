import { BagPopType } from '../../const/BagPopType';
import { type GoodsItem, isExpired } from '../Goods';
import { GoodsUIView, type Place } from './GoodsUIView';

/** What the player has put into the warehouse. */
export class StorageUIView extends GoodsUIView {
  static readonly _name = 'StorageUIView';
  protected override readonly kind = BagPopType.storagePop;
  private shown: readonly number[] | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.melt.visible = false;
    this.ui.room.text = '仓库容量：';
  }

  /** Begins with the first page whenever something came or went. */
  protected override draw(): void {
    super.draw();
    const order = m.bag_m.getAllStorageGoodsId();
    if (order !== this.shown) this.grid?.turnTo(0);
    this.shown = order;
  }

  protected override get place(): Place {
    const { bag_m } = m;
    const ids = bag_m.getAllStorageGoodsId() ?? [];
    return { goods: ids.flatMap((id) => bag_m.getStorageItemById(id) ?? []), room: bag_m._StorageUpperLimit };
  }

  protected override markOf(stack: GoodsItem) {
    return { grey: isExpired(stack) };
  }
}

declare global {
  interface Views {
    StorageUIView: StorageUIView;
  }
}
