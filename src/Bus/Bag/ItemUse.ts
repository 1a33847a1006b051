import { BagItemType } from '#src/Const/BagItemType';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_item } from '#tables';
import { BagModel } from './BagModel';
import type { Inventory } from './Inventory';
import { NSelOneGoodsUIView } from './UI/NSelOneGoodsUIView';
import { type SelNumType, UseGoodsUIView } from './UI/UseGoodsUIView';

/** A stack, by its own id and that of its item. */
export interface Stack {
  readonly id: number;
  readonly tab_id: number;
}

/** `type` of packages of which the player takes one thing. */
const choice = 3;

/** Ways to use what lies in the bag. The windows on the way work on the current stack. */
export class ItemUse {
  readonly model = new BagModel();
  /** How many of the current stack the player wants to use or sell. */
  cur_num = 0;
  private current: Stack = { id: 0, tab_id: 0 };

  constructor(private readonly bag: Inventory) {}

  setCurGoodId(id: number, tab_id: number): void {
    this.current = { id, tab_id };
  }

  getCurGoodId(): Stack {
    return this.current;
  }

  /** Whether there are heroes enough for an item, and all of them high enough. */
  checkUseLevel(item: number, isTold = false): boolean {
    const needed = m.st.GetItemData(item)?.userank;
    if (!needed) return true;
    const squad = m.role_m.getRolesArr();
    if (!squad) return false;
    const [heroes, level] = needed;
    const isLow = squad.some(({ grade }) => grade < level);
    const lack = squad.length < heroes ? '角色数量不够' : isLow ? '等级不够' : '';
    if (lack && isTold) refuse(lack);
    return !lack;
  }

  /** Uses a stack, for a hero where it matters. The player may have to say how many, or what he takes. */
  async useBagItem(hid: number | undefined, stack: Stack | undefined): Promise<void> {
    m.tip_m.hideDetail();
    if (!stack) return refuse('没有使用道具ID');
    const item = m.st.GetItemData(stack.tab_id);
    if (!item) return refuse(`找不到该道具: ${stack.tab_id}`);
    if (!this.checkUseLevel(item.id, true)) return;
    if (item.open_ui) {
      await m.main_m.openViewById(item.open_ui, () => m.common_tab.hideETabView());
      return;
    }
    if (!stack.id) return refuse(`找不到道具UID: ${stack.id}`);
    this.current = stack;
    const hasSeveral = (this.bag.getBagItemNumById(stack.id) ?? 0) > 1;
    if (item.use_id && hasSeveral) await this.showsSelGoodsNumByType('use');
    else await this.useOne(item, hid);
  }

  /** Uses so many of the current stack. */
  async useSeveral(num: number): Promise<void> {
    this.cur_num = num;
    const { id, tab_id } = this.current;
    const { type, dropid } = m.st.GetItemData(tab_id) ?? {};
    if (type === BagItemType.challenge) await this.model.usePropProto(id, num);
    else if (dropid && m.st.getGiftType(dropid) === choice) await openWith(NSelOneGoodsUIView, dropid);
    else await this.useCurGoods();
  }

  /** Opens what is current; `select_id` is the thing that the player takes. */
  async useCurGoods(select_id?: number): Promise<void> {
    const { id } = this.current;
    if (id && this.cur_num) await this.model.useGift(id, this.cur_num, select_id);
    else refuse('无此道具');
  }

  /** Asks the player how many of the current stack he wants to use or sell. */
  showsSelGoodsNumByType(type: SelNumType): Promise<void> {
    return openWith(UseGoodsUIView, type);
  }

  private async useOne({ id, type, state_id }: IT_item, hid: number | undefined): Promise<void> {
    const stack = this.current.id;
    switch (type) {
      case BagItemType.gifts:
      case BagItemType.challenge:
        return this.useSeveral(1);
      case BagItemType.rideCard:
        explain(await this.model.useActivate(stack, 1, id));
        return;
      case BagItemType.buff: {
        const isForAll = state_id?.[0] === 0;
        await m.equip_m.buffs.use(stack, isForAll ? 0 : hid || m.role_m.getCurHid() || 0);
        return;
      }
      case BagItemType.reagent:
        void m.reagent.send_UseReagent(id);
    }
  }
}
