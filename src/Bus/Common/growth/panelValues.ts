import type { Attributes } from './Ladder';

/** What players read of a hero, what fighters reckon it from, and the rate in 1/10000 by which his class multiplies it. */
export const multiplied = [
  { sum: 11003, base: 11001, rate: 12001 },
  { sum: 11011, base: 11009, rate: 12003 },
  { sum: 11014, base: 11012, rate: 12004 },
] as const;

/** What the panel shows of all that adds up to a value. */
export const panelValue = (whole: number, rate: number): number =>
  Math.floor((whole * (10000 + rate)) / 10000);

/** By how much a hero's panel grows when something gives him `next` in place of `now`; without what stays as it is. */
export function panelGains(
  hero: ReadonlyMap<number, number>,
  now: Attributes,
  next: Attributes,
): [attribute: number, more: number][] {
  const has = (id: number): number => hero.get(id) ?? 0;
  const before = new Map(now);
  return next.flatMap(([id, value]): [number, number][] => {
    const more = value - (before.get(id) ?? 0);
    const rule = multiplied.find(({ sum, base }) => id === sum || id === base);
    if (more <= 0) return [];
    if (!rule) return [[id, more]];
    const whole = has(rule.base);
    const rate = has(rule.rate);
    return [[rule.sum, panelValue(whole + more, rate) - panelValue(whole, rate)]];
  });
}
