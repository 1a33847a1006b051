import { List, type Node } from '#engine';
import { Colors } from '#src/Const/Colors';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Pairs } from '#src/Its/Goods';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { openItemsTip } from './detailTips';
import { owned } from './purse';
import type { ItemList } from './showRewards';

interface PriceForm {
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
  const cells = price.map(([id, need]) => cellOf(id, need, form));
  if (isList(at)) {
    at.fill(cells);
    at.pointerHandler = ({ kind }, index) => {
      const id = price[index]?.[0];
      if (kind === 'click' && id) void openItemsTip(id);
    };
  } else {
    at.visible = cells.length > 0;
    at.data = cells[0] ?? null;
  }
}

const isList = (at: ItemList | Node): at is ItemList => at instanceof List;

function cellOf(id: number, need: number, { write, enough, short = Colors.RED }: PriceForm) {
  const { rare = 0, src = '' } = m.st.GetItemData(id) ?? {};
  const has = owned(id);
  const texts = id <= lastMoney ? numTranfer(need, 0) : `${numTranfer(has, 0)}/${numTranfer(need, 0)}`;
  const color = has < need ? short : enough;
  const text = write?.(need, has) ?? texts ?? '';
  return { frame: rareFrameSrc[rare], skin: src, num: { text, ...(color && { color }) } };
}
