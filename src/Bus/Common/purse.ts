import type { Pairs } from '#src/Its/Goods';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** What prices need of the bag; until it is loaded the player owns no items. */
interface WithBag extends Pick<Registry, 'YMain' | 'st'> {
  readonly bag_m?: { getNumByTabId(id: number): number };
}

/** How many the player has of an item or currency. */
export function owned(id: number): number {
  const modules: WithBag = m;
  const inBag = 'bag_m' in m ? modules.bag_m?.getNumByTabId(id) : 0;
  return m.YMain.getCurrencyItemByType(id)?.num ?? inBag ?? 0;
}

/** An empty price can be paid, an absent one can't. */
export function canPay(price: Pairs | null | undefined): boolean {
  return price?.every(([id, amount]) => owned(id) >= amount) ?? false;
}

/** Whether the player can't pay. Tells what is missing. */
export function isShort(price: Pairs): boolean {
  const missing = price.find(([id, amount]) => owned(id) < amount);
  if (!missing) return false;
  const [id, amount] = missing;
  const name = m.st.table.cfg_item?.rows.get(String(id))?.name ?? '';
  showTipsDownToUp(`${name}不足，还差${amount - owned(id)}`, 26, true);
  return true;
}
