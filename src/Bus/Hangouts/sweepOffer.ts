import { Colors } from '#src/Const/Colors';
import type { IT_instanceZombie } from '#tables';

/** How the next sweep is offered after so many today: free ones first, then those with a price. */
export function sweepOffer(
  { mop_times = [], mop_cost = [] }: Pick<IT_instanceZombie, 'mop_times' | 'mop_cost'>,
  done: number,
): { readonly text: string; readonly price?: readonly [currency: number, amount: number] } {
  const [, most = 0] = mop_times.findLast(([grade]) => grade <= 0) ?? [];
  const free = mop_cost.filter(([, amount]) => amount === 0).length;
  if (done < free) return { text: `免费扫荡(${count(free - done)}/${free})` };
  const price = mop_cost[done] ?? mop_cost.at(-1);
  return { text: `扫荡(${count(most - done)}/${most - free})`, ...(price && { price }) };
}

const count = (left: number): string =>
  `<span color='${left > 0 ? Colors.GAIN : '#ED2929'}'>${Math.max(0, left)}</span>`;
