import type { Feature } from '../../game/Feature';
import { furnaceHandlers, furnaceStrength } from './furnace';
import { gearHandlers, gearStrength, settleGear } from './gear';
import { placeHandlers, placeStrength, settlePlaces } from './places';
import { players } from './players';

/** What heroes wear, how its places are strengthened, and the furnace that melts the rest. */
export default {
  opens: { 392001: [10060008] },
  handlers: { ...gearHandlers, ...placeHandlers, ...furnaceHandlers },

  welcome(client) {
    settleGear(client);
    settlePlaces(client);
  },

  players,
  strength: [gearStrength, placeStrength, furnaceStrength],
} satisfies Feature;
