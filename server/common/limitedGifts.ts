import type { IT_timeLimlitedGift } from '#tables';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { part } from '../game/part';
import { mountsOf } from './mounts';

declare module '../game/part' {
  interface PlayerParts {
    /** Until when each gift can be bought, by its row; in seconds since 1970. */
    limitedGifts: Record<string, number>;
  }
}

export const giftEnds = part('limitedGifts', {});

/** The gifts that a player can buy now; not the key to a mount that he drives already. */
export function giftsFor({ game, player }: Client): IT_timeLimlitedGift[] {
  const { owned } = mountsOf(player);
  const isOfUse = ([item]: readonly [number, number]): boolean =>
    !game.st.GetItemData(item)?.activation_id?.some((mount) => owned.includes(mount));
  return Object.entries(giftEnds(player)).flatMap(([id, ends]) => {
    const gift = game.st.getTimeLimlitedGift(id);
    return gift && ends > now() && gift.gift_content.every(isOfUse) ? [gift] : [];
  });
}

export function tellGifts(client: Client): void {
  client.push(10550001, { gift_package: giftsFor(client).map(({ id }) => ({ id })) });
}
