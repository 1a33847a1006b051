import type { Feature } from '../game/Feature';
import { firstStage } from '../game/PlayerRecord';

/** The player's heroes and what raises them. */
export default {
  handlers: {
    10430001: (_, { player }) => ({
      number: player.customs_id - firstStage,
      role_info: player.heroes.map(({ hero_id }) => ({ roel_id: hero_id })),
    }),
  },

  welcome(client) {
    client.push(10020003, { exper_pool: client.player.exper_pool });
  },
} satisfies Feature;
