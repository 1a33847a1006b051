import { BagItemType } from '#src/Const/BagItemType';
import { BagPopType } from '#src/Const/BagPopType';
import { chatChannelType } from '#src/Const/chatChannels';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_item } from '#tables';
import { openItemsTip } from '../Common/goods/detailTips';
import type { TipAction } from '../tip/view/DetailsView';
import type { Inventory } from './Inventory';
import type { ItemUse, Stack } from './ItemUse';

/** The window with bag and warehouse. */
export const bagWindow = 'BagView';

/** What the player can do with an item, beside using it: the buttons of its tip. */
export class ItemActions {
  constructor(
    private readonly bag: Inventory,
    private readonly usage: ItemUse,
  ) {}

  /** Tells about a stack, and what can be done with it from where it lies. */
  async showDetail(id: number, tab_id: number, kind: BagPopType): Promise<void> {
    this.usage.setCurGoodId(id, tab_id);
    const detail = await m.tip_m.showDetail();
    const tip = await detail?.bag(tab_id, id);
    const item = m.st.GetItemData(tab_id);
    if (!tip || !item) return;
    tip.comp_BtnArray(this.actionsFor(item, { id, tab_id }, kind));
    const isForOne = item.choose && item.state_id?.[0] !== 0;
    if (isForOne && kind === BagPopType.bagPop) tip.comp_RoleList(this.whoGainsMost({ id, tab_id }));
  }

  /** The same, or only what the item is. */
  async setCurBagPopData(id: number, tab_id: number, kind: BagPopType): Promise<void> {
    if (kind === BagPopType.datailsPop) await openItemsTip(tab_id);
    else await this.showDetail(id, tab_id, kind);
  }

  /** Puts the current piece on a hero. */
  equipFunc(hid: number): void {
    const { id } = this.usage.getCurGoodId();
    if (!hid) refuse('未选择职业或当前无可选择职业');
    else if (!id) refuse('无此装备');
    else {
      void m.equip_m.wear(id, hid);
      m.tip_m.hideDetail();
    }
  }

  /** Sells the current stack; of several the player says how many. */
  saleFunc(): void {
    const { id, tab_id } = this.usage.getCurGoodId();
    this.usage.cur_num = 1;
    if (!m.st.GetItemData(tab_id)?.price) refuse('不可出售');
    else if ((this.bag.getBagItemNumById(id) ?? 0) > 1) void this.usage.showsSelGoodsNumByType('sale');
    else void this.saleCurGoods();
    m.tip_m.hideDetail();
  }

  async saleCurGoods(): Promise<void> {
    const { id } = this.usage.getCurGoodId();
    if (this.bag.getBagItemNumById(id) && this.usage.cur_num)
      await this.usage.model.saleGoodsProto(id, this.usage.cur_num);
    else refuse('无此道具');
  }

  pushInStorage(): void {
    void this.usage.model.pushInStorageProto(this.usage.getCurGoodId().id);
    m.tip_m.hideDetail();
  }

  pullOutStorage(): void {
    void this.usage.model.pullOutStorageProto(this.usage.getCurGoodId().id);
    m.tip_m.hideDetail();
  }

  pullOutPrayStorage(): void {
    void m.pray_m.sendPrayStorageOne(this.usage.getCurGoodId().id);
    m.tip_m.hideDetail();
  }

  arrangeBag(): void {
    void this.usage.model.cleanBagProto();
  }

  private actionsFor(item: IT_item, stack: Stack, kind: BagPopType): TipAction[] {
    if (kind === BagPopType.storagePop) return [['取出仓库', () => this.pullOutStorage()]];
    if (kind === BagPopType.prayStoragePop) return [['取出', () => this.pullOutPrayStorage()]];
    if (kind !== BagPopType.bagPop) return [];

    const sale: TipAction = ['出售', () => this.saleFunc()];
    if (this.bag.isOverTime(stack.id)) {
      return [sale, ['续费', () => m.equip_m.openRenewView(stack.id)]];
    }
    const actions: (TipAction | false)[] = [
      item.type === BagItemType.equips
        ? ['装备', ({ roleid }) => this.equipFunc(roleid)]
        : ['使用', ({ roleid }) => this.usage.useBagItem(roleid, stack)],
      Boolean(item.show) && ['展示', () => this.showInChat(item.id)],
      // what runs out is sold only afterwards
      Boolean(item.price) && !item.activation_time && sale,
      Boolean(item.compose_ui) && ['合成', () => this.compose(item)],
      Boolean(item.put_entrepot) && ['放入仓库', () => this.pushInStorage()],
    ];
    return actions.filter((action) => action !== false);
  }

  /** Lets the player show an item to everybody. He leaves the bag for the chat. */
  private async showInChat(item: number): Promise<void> {
    const isInBag = m.common_tab.isOpen(bagWindow);
    void m.main_m.openChatView(null, chatChannelType.nation, item);
    m.tip_m.hideDetail();
    if (!isInBag) return;
    m.common_tab.hideETabView();
    // the city or the field may stand behind the bag already
    if (!m.main_m.curViewState) await m.main_m.showMainScene();
  }

  private compose(item: IT_item): void {
    void m.compose_m.showComposeUIViewByBagBtn(item);
    m.tip_m.hideDetail();
  }

  /** The hero whom a piece makes stronger than the others; nobody for what isn't worn. */
  private whoGainsMost({ id, tab_id }: Stack): number | undefined {
    const gear = m.st.getEquipItem(tab_id);
    const score = this.bag.getBagItemById(id)?.score ?? 0;
    if (!gear) return undefined;
    const gains = (m.role_m.getRolesArr() ?? [])
      .filter(({ grade }) => grade >= gear.equip_lvl)
      .map(({ h_id }) => ({
        h_id,
        gain: score - (m.role_m.getRoleEquipBySlot(h_id, gear.parts)?.score ?? 0),
      }));
    return gains.sort((a, b) => b.gain - a.gain)[0]?.h_id;
  }
}
