import type { Feature } from '#src/features';
import { ArenaModule } from './ArenaModule_torv';

export default {
  modules: [ArenaModule],
  beforeLogin: { 'arena_m.initModule': () => m.arena_m.initModule() },
} satisfies Feature;
