import { type GoodsItem, isExpired } from '../Goods';
import { type GoodsLayout, GoodsUIView } from './GoodsUIView';

/** A place from which things are taken out again. */
export abstract class StoreUIView<L extends GoodsLayout> extends GoodsUIView<L> {
  private shown: readonly number[] | undefined;

  /** The stacks in their order, a new list whenever something came or went. */
  protected abstract get order(): readonly number[] | undefined;

  /** Begins with the first page whenever something came or went. */
  protected override draw(): void {
    super.draw();
    if (this.order !== this.shown) this.grid?.turnTo(0);
    this.shown = this.order;
  }

  protected override markOf(stack: GoodsItem) {
    return { grey: isExpired(stack) };
  }
}
