import type { Node } from '#engine';
import type { BagViewLayout } from '#layouts/Scenes/Bag/BagView';
import { ResConfig } from '#src/Config/ResConfig';
import { BagItemType } from '#src/Const/BagItemType';
import type { BagPopType } from '#src/Const/BagPopType';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { IT_item } from '#tables';
import { LiveView } from '../../Common/pages/LiveView';
import { PagedGrid } from '../../Common/pages/PagedGrid';
import type { GoodsItem } from '../Goods';

const { atlas } = ResConfig.engineUIRes;
const freePlace = { frame: 'uiRes/common2/ui_cell_empty.png', skin: '' };

/** What lies in one place. */
export interface Place {
  /** Stacks in the order in which they are shown. */
  readonly goods: readonly GoodsItem[];
  /** How many stacks fit. */
  readonly room: number;
}

/** What the layouts of all places have. */
export type GoodsLayout = Node &
  Pick<BagViewLayout, 'list_panel' | 'goodsList' | 'l_arrow' | 'r_arrow' | 'cur_good_num' | 'room'>;

/** The stacks of one place on pages that a finger turns: the bag, the warehouse, or the store of wishes. */
export abstract class GoodsUIView<L extends GoodsLayout = BagViewLayout> extends LiveView<L> {
  static readonly ress = [atlas.goods, atlas.headicon];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.bag_m.item_num_change, m.bag_m.overTimeChange];
  protected grid: PagedGrid<Node, object> | undefined;
  private goods: readonly GoodsItem[] = [];

  /** What can be done with a stack from here. */
  protected abstract readonly kind: BagPopType;
  protected abstract get place(): Place;
  /** How a stack differs from an ordinary one. */
  protected abstract markOf(stack: GoodsItem): { readonly grey?: boolean; readonly lab_bg?: boolean };

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_panel, goodsList, l_arrow, r_arrow } = this.ui;
    this.grid = new PagedGrid<Node, object>(list_panel, goodsList, [l_arrow, r_arrow]);
    this.grid.clickHandler = (index) => {
      const stack = this.goods[index];
      if (stack) void m.bag_m.showDetail(stack.id, stack.base_id, this.kind);
    };
  }

  override afterShow(): void {
    super.afterShow();
    this.grid?.open();
    AudioManager.ins.answerTap(AudioEffectType.CHECK_BAG);
  }

  /** Leaves things tidy for the next time. */
  override onHide(): void {
    m.bag_m.arrangeBag();
    super.onHide();
  }

  protected override draw(): void {
    const { goods, room } = this.place;
    this.ui.cur_good_num.text = `${goods.length}/${room}`;
    const shown = goods.flatMap((stack) => {
      const item = m.st.GetItemData(stack.base_id);
      return item ? { stack, item } : [];
    });
    this.goods = shown.map(({ stack }) => stack);
    const free = Array<object>(Math.max(0, room - goods.length)).fill(freePlace);
    this.grid?.show([...shown.map(({ stack, item }) => this.recordOf(stack, item)), ...free]);
  }

  private recordOf(stack: GoodsItem, { rare, src, type }: IT_item): object {
    const { grey = false, lab_bg = false } = this.markOf(stack);
    return {
      frame: { skin: rareFrameSrc[rare], grey },
      skin: { skin: src, grey },
      num: stack.num > 1 ? numTranfer(stack.num) : '',
      chip: type === BagItemType.chips,
      lab_bg,
    };
  }
}
