import type { Feature } from '../../game/Feature';
import { bounties, passTime } from './bounties';
import { boxes } from './boxes';
import { hall } from './hall';
import { membership } from './membership';
import { learned, research, researchStrength } from './research';
import { settleGuilds } from './settle';
import { shop } from './shop';

/** Guilds: whom they take in, and the yard that their members build. */
export default {
  opens: {
    391901: [10200002, 10200003, 10200005],
    381707: [10250002, 10250003],
    381704: [10230002, 10230003],
    381705: [10240002, 10240003],
    381703: [10270002, 10270003, 10270005],
    391902: [10310002, 10310003, 10310005, 10310006, 10310007],
  },
  handlers: { ...membership, ...hall, ...research, ...shop, ...boxes, ...bounties },

  arrived({ game, player }) {
    settleGuilds(game, player.server_id);
  },

  everySecond(game) {
    for (const client of game.playing()) passTime(client);
  },

  players: { rich: { research: learned(8) }, end: { research: learned(40) } },

  strength: researchStrength,
} satisfies Feature;
