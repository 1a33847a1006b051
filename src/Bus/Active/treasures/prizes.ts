import type { IT_treasurefever } from '#tables';

/** Top prizes that the player chooses for a layer; the first one is the grand prize. */
export const topPrizes = 4;

/** What may lie on one layer of the prize board. */
export interface Prizes {
  readonly all: readonly IT_treasurefever[];
  /** What can be chosen for the grand prize, and for the other top prizes. */
  readonly grand: readonly IT_treasurefever[];
  readonly top: readonly IT_treasurefever[];
  /** What lies there anyway. */
  readonly others: readonly IT_treasurefever[];
}

export function prizesOn(layer: number, rows: Iterable<IT_treasurefever>): Prizes {
  const all = [...rows].filter(({ lv }) => lv === layer);
  const first = all.findIndex(({ type }) => type !== 1 && type !== 2);
  const choices = first < 0 ? all : all.slice(0, first);
  return {
    all,
    grand: choices.filter(({ type }) => type === 1),
    top: choices.filter(({ type }) => type === 2),
    others: all.slice(choices.length),
  };
}

export const choicesFor = (slot: number, { grand, top }: Prizes): readonly IT_treasurefever[] =>
  slot === 0 ? grand : top;
