import { aDay } from './growth';

/** Diamonds that a yuan buys. */
export const diamondsAYuan = 10;

/** Diamonds that a keen day's worth of any one material costs. */
const dayPrice = 120;

/** So much of a material as these diamonds are worth. */
export function pack(item: number, diamonds: number): [item: number, count: number] {
  const daily = aDay[item];
  if (!daily) throw new Error(`A day brings no item ${item}, so nobody knows its worth.`);
  return [item, Math.max(1, Math.round((daily * diamonds) / dayPrice))];
}

/** Diamonds that so much of a material is worth. */
export function worthOf(item: number, count: number): number {
  return (dayPrice * count) / (aDay[item] ?? count);
}
