import { List, type Node } from '#engine';
import { Colors } from '#src/Const/Colors';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Pairs } from '#src/Its/Goods';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { openItemsTip } from '../goods/detailTips';
import type { ItemList } from '../goods/showRewards';
import { owned } from './purse';

/** A part of the price. */
export interface Cost {
  readonly frame: string | undefined;
  /** Its picture, or how that is shown. */
  readonly skin: string | { readonly skin: string; readonly width: number; readonly height: number };
  readonly need: number;
  readonly has: number;
  /** What a tap leads to. */
  readonly tip: () => unknown;
}

interface PriceForm {
  /** What isn't an item, before the items. */
  readonly others?: readonly Cost[];
  /** Text of an amount; without it money names what is needed, all else what there is of it. */
  readonly write?: (need: number, has: number) => string;
  /** Colours of what there is enough of, and of what there isn't. */
  readonly enough?: string;
  readonly short?: string;
}

/** Ids up to here are money. */
const lastMoney = 4;

/**
 * Shows what something costs, in red what the player is short of: a list has a cell for each thing, any other node
 * (with `frame`, `skin` and `num` in it) shows the first. A tap tells where a thing comes from.
 */
export function showPrice(at: ItemList | Node, price: Pairs, form: PriceForm = {}): void {
  const costs = [...(form.others ?? []), ...price.map(([id, need]) => itemCost(id, need))];
  const cells = costs.map((cost) => cellOf(cost, form));
  if (isList(at)) {
    at.fill(cells);
    at.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') costs[index]?.tip();
    };
  } else {
    at.visible = cells.length > 0;
    at.data = cells[0] ?? null;
  }
}

/** Such a cell for a list that shows other things too. */
export const costCell = (id: number, need: number) => cellOf(itemCost(id, need), { enough: Colors.GREEN });

const isList = (at: ItemList | Node): at is ItemList => at instanceof List;

interface ItemCost extends Cost {
  readonly isMoney: boolean;
}

function itemCost(id: number, need: number): ItemCost {
  const { rare = 0, src = '' } = m.st.GetItemData(id) ?? {};
  const isMoney = id <= lastMoney;
  return { frame: rareFrameSrc[rare], skin: src, need, has: owned(id), isMoney, tip: () => openItemsTip(id) };
}

/** Letters that fit into a cell. */
const room = 7;

/** What there is of what is needed. Nobody counts what he has plenty of. */
function share(has: number, need: number): string {
  const price = `/${numTranfer(need, 0)}`;
  if (has >= 10_000) return `${Math.floor(has / 10_000)}万${price}`;
  const isLong = has >= 1000 && has >= need && `${has}${price}`.length > room;
  return (isLong ? `${Math.floor(has / 1000)}千` : has) + price;
}

function cellOf(
  { frame, skin, need, has, isMoney }: Cost & Partial<ItemCost>,
  { write, enough, short = Colors.RED }: PriceForm,
) {
  const texts = isMoney ? numTranfer(need, 0) : share(has, need);
  const color = has < need ? short : enough;
  const text = write?.(need, has) ?? texts ?? '';
  return { frame, skin, num: { text, ...(color && { color }) } };
}
