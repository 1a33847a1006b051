import type { IT_marketGift } from '#tables';

/** A chain of gifts, as the counter shows it. */
export interface GiftOffer {
  /** The gift that is on offer now; of a chain that is sold out the last one. */
  readonly row: IT_marketGift;
  readonly isSoldOut: boolean;
  /** How many are to be bought before the extra one. */
  readonly buyable: number;
  /** What waits at the end. */
  readonly extra: IT_marketGift | undefined;
}

/** How often a gift was bought today, and since when it is sold out. */
export interface GiftRecord {
  readonly goods_value: number;
  readonly timestamp: number;
}

/** A chain is sold gift by gift; nothing once all are sold. */
export function giftOnSale(
  chain: readonly IT_marketGift[],
  boughtOf: (id: number) => number,
): IT_marketGift | undefined {
  return chain.find(({ id, daily_purchase }) => daily_purchase > boughtOf(id));
}

/** The chains by their numbers, from 1 up to the first gap. */
export function giftOffers(
  rows: Iterable<IT_marketGift>,
  recordOf: (id: number) => GiftRecord | undefined,
): GiftOffer[] {
  const all = [...rows];
  const offers: GiftOffer[] = [];
  for (;;) {
    const chain = all.filter(({ shop_grid }) => shop_grid === offers.length + 1);
    const row = giftOnSale(chain, (id) => recordOf(id)?.goods_value ?? 0) ?? chain.at(-1);
    if (!row) return offers;
    offers.push({
      row,
      isSoldOut: (recordOf(row.id)?.timestamp ?? 0) > 0,
      buyable: chain.filter(({ type_id }) => !type_id).length,
      extra: chain.findLast(({ type_id }) => type_id),
    });
  }
}

export const isFree = ({ row, isSoldOut }: GiftOffer): boolean => !isSoldOut && row.discount[0]?.[1] === 0;

/** All that had to be bought is: the extra gift is to be claimed. */
export const isClaim = ({ row, buyable }: GiftOffer): boolean => row.grid_num === buyable + 1;
