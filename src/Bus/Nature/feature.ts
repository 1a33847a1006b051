import type { Feature } from '#src/features';
import { NatureModule } from './NatureModule';

export default {
  modules: [NatureModule],
  beforeLogin: { 'nature_m.initModule': () => m.nature_m.initModule() },
} satisfies Feature;
