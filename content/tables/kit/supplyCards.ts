/** A supply card: its row in `cfg_armamentsupply`, and the days that one of its items adds. */
interface Card {
  readonly type: number;
  readonly days: number;
}

export const weekCard = 30121;
export const monthCard = 30122;

/** By their items, which work as soon as they come. */
export const supplyCards: Readonly<Record<number, Card>> = {
  [weekCard]: { type: 1, days: 7 },
  [monthCard]: { type: 2, days: 30 },
};
