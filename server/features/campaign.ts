import type { Feature } from '../game/Feature';

/** The stages of the main line. */
export default {
  handlers: {
    10040001: (_, { player }) => ({ customs_id: player.customs_id, state: player.chapter_won }),
  },

  players: { hour: { customs_id: 200021 }, rich: { customs_id: 200080 }, end: { customs_id: 200130 } },
} satisfies Feature;
