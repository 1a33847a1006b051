import { stagesWon } from '../common/standing';
import type { Feature } from '../game/Feature';

/** How far a player is ahead of the others on his server. */
export default {
  handlers: {
    10470003: (_, { player, game }) => {
      const others = game.players
        .ofServer(player.server_id)
        .filter(({ role_id }) => role_id !== player.role_id);
      const behind = others.filter((other) => stagesWon(other) < stagesWon(player));
      const share = others.length > 0 ? behind.length / others.length : 1;
      // clients show the cube root
      return { rank: Math.round(10_000 * share ** 3) };
    },
  },
} satisfies Feature;
