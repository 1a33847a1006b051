import { progress } from '../common/deeds';
import { giftEnds, giftsFor, tellGifts } from '../common/limitedGifts';
import { topLevel } from '../common/standing';
import type { Client } from '../game/Client';
import { now, secondsADay } from '../game/clock';
import type { Feature } from '../game/Feature';

/** Hero level from which on somebody is offered any. */
const firstLevel = 31;

/** The gifts whose success each player had when it was last looked at. */
const reached = new WeakMap<Client, ReadonlySet<number>>();

/** The gifts that each player was last told of. */
const told = new WeakMap<Client, string>();

/** Gifts that can be bought for a day after a success, each once: nothing that lies further back brings one. */
export default {
  arrived(client) {
    reached.set(client, reachedBy(client));
    update(client);
  },

  afterChange(client) {
    const before = reached.get(client);
    if (!before) return;
    const after = reachedBy(client);
    reached.set(client, after);
    const ends = giftEnds(client.player);
    for (const id of topLevel(client.player) >= firstLevel ? after : []) {
      if (!before.has(id)) ends[id] ??= now() + secondsADay;
    }
    update(client);
  },

  everySecond(game) {
    for (const client of game.playing()) if (told.has(client)) update(client);
  },

  players: {
    rich: { limitedGifts: { 102: now() + secondsADay, 103: now() + secondsADay, 108: now() + secondsADay } },
  },
} satisfies Feature;

function reachedBy(client: Client): ReadonlySet<number> {
  const rows = [...client.game.st.table.cfg_timeLimlitedGift.rows.values()];
  const isReached = ({ follows: [deed, count] }: (typeof rows)[number]) =>
    progress(client, { deed }) >= count;
  return new Set(rows.filter(isReached).map(({ id }) => id));
}

/** Tells a player of his gifts when there are others than before. */
function update(client: Client): void {
  const gifts = giftsFor(client)
    .map(({ id }) => id)
    .join();
  if (gifts === told.get(client)) return;
  tellGifts(client);
  client.game.afterwards(() => told.set(client, gifts));
}
