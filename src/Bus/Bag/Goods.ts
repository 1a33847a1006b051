import type { vorlane_pt } from '#messages';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { type SortKeys, sortItems } from '../Common/goods/itemOrder';

/** A stack of items, as the server tells of it. */
export interface GoodsItem extends vorlane_pt.Pt_GoodsMsg {
  readonly sort: SortKeys;
}

const nowhere: SortKeys = [0, 0];

/** The stacks that lie in one place, by their ids, and the order in which they are shown. */
export class Goods {
  readonly stacks = new Map<number, GoodsItem>();
  /** Absent until they are sorted for the first time. */
  order: readonly number[] | undefined;

  /** Takes a stack as it is now; one without items is gone. */
  take(goods: vorlane_pt.Pt_GoodsMsg): void {
    const { id, base_id, num } = goods;
    if (num === 0) this.stacks.delete(id);
    else this.stacks.set(id, Object.assign(goods, { sort: m.st.GetItemSort(base_id) ?? nowhere }));
  }

  /** What has run out comes last. */
  sort(): void {
    const ids = [...this.stacks.keys()];
    const isOver = (id: number): boolean => isExpired(this.stacks.get(id));
    this.order = [...this.sorted(ids.filter((id) => !isOver(id))), ...this.sorted(ids.filter(isOver))];
  }

  sorted(ids: number[]): number[] {
    return sortItems(ids, (id) => this.stacks.get(id)?.sort ?? nowhere);
  }
}

/** Whether a stack could be used for a time that is over. */
export function isExpired(goods: vorlane_pt.Pt_GoodsMsg | undefined): boolean {
  return Boolean(goods?.valid_time) && (goods?.valid_time ?? 0) <= Math.floor(DateUtil.serverTime / 1000);
}
