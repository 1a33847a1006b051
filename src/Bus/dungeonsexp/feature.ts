import type { Feature } from '#src/features';
import { DungeonsExpModule } from './DungeonsExpModule';

export default {
  modules: [DungeonsExpModule],
  beforeLogin: { 'dungeons_exp_m.initModule': () => m.dungeons_exp_m.initModule() },
} satisfies Feature;
