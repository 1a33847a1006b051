import type { IT_timeLimlitedGift } from '#tables';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { part } from '../game/part';
import { isSpareKey } from './mounts';

declare module '../game/part' {
  interface PlayerParts {
    /** Until when each gift can be bought, by its row; in seconds since 1970. */
    limitedGifts: Record<string, number>;
  }
}

export const giftEnds = part('limitedGifts', {});

/** The gifts that a player can buy now; no key that would be of no use to him. */
export function giftsFor(client: Client): IT_timeLimlitedGift[] {
  const { game, player } = client;
  return Object.entries(giftEnds(player)).flatMap(([id, ends]) => {
    const gift = game.st.getTimeLimlitedGift(id);
    return gift && ends > now() && !gift.gift_content.some(([item]) => isSpareKey(client, item))
      ? [gift]
      : [];
  });
}

export function tellGifts(client: Client): void {
  client.push(10550001, { gift_package: giftsFor(client).map(({ id }) => ({ id })) });
}
