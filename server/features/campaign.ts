import type { Feature } from '../game/Feature';

/** The stages of the main line. */
export default {
  handlers: {
    10040001: (_, { player }) => ({ customs_id: player.customs_id, state: false }),
  },
} satisfies Feature;
