import type { RequestOf } from '#src/Torv/TorvCore/Net/INet';

export type GmOrder = RequestOf<10000001> & { readonly id: number; readonly num: number };

/**
 * Reads "get_gene 12,3,4 1": the order, an id with first level and level, and a number. Nothing for a line of fewer
 * than three words; `id` and `num` are NaN where no number stands.
 */
export function readOrder(line: string): GmOrder | undefined {
  const [mg_name, target = '', num] = line.split(' ');
  if (num === undefined) return undefined;
  const [id = '', start_lv = '0', lv = '1'] = target.split(',');
  return {
    mg_name,
    id: Number.parseInt(id, 10),
    num: Number.parseInt(num, 10),
    start_lv: Number.parseInt(start_lv, 10) || 0,
    lv: Number.parseInt(lv, 10) || 0,
  };
}

/** The order with 0 for what its command lets be left out, `free` of its two numbers; nothing if more is missing. */
export function completeOrder(order: GmOrder, free = 0): GmOrder | undefined {
  const missing = [order.id, order.num].filter(Number.isNaN).length;
  if (missing === 0) return order;
  if (free > 1) return { ...order, id: 0, num: 0 };
  return missing > free ? undefined : { ...order, id: order.id || 0, num: order.num || 0 };
}
