/*
 * Turns the map messages of clients into calls on the game's one `Maps`, after letting the other
 * features have their say. Changed looks are passed on after changes, and clients who have stopped
 * playing are cleared out every second.
 */
import { stand } from '../../common/busy';
import { rowOf } from '../../common/rowOf';
import type { Feature } from '../../game/Feature';
import { mapsOf } from './Maps';

/** Maps on which players walk about and see each other. */
export default {
  handlers: {
    10130001: ({ map_id }, client) => {
      const { game } = client;
      rowOf(client, 'cfg_map', map_id);
      // This runs before `enter`, so a feature that throws here leaves the player where he was.
      for (const feature of game.features) feature.entersMap?.(client, map_id);
      const rooms = game.features.map((feature) => feature.roomOf?.(client, map_id));
      mapsOf(game).enter(client, map_id, rooms.find(Boolean));
      return {};
    },

    10130004: ({ x, y }, client) => {
      if (Number.isSafeInteger(x) && Number.isSafeInteger(y)) mapsOf(client.game).move(client, x, y);
      return {};
    },

    10130005: (_, client) => {
      mapsOf(client.game).leave(client);
      return undefined;
    },

    10130007: ({ map_type }, client) => {
      if (stand(client, map_type)) for (const feature of client.game.features) feature.comesHome?.(client);
      return undefined;
    },
  },

  afterChange: (client) => mapsOf(client.game).update(client),

  everySecond: (game) => mapsOf(game).forgetGone(),
} satisfies Feature;
