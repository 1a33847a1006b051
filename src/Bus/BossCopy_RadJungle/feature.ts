import type { Feature } from '#src/features';
import { RadJungleModule } from './RadJungleModule';

export default {
  modules: [RadJungleModule],
  beforeLogin: { 'RadJungle_m.reRadSafeZone': () => m.RadJungle_m.reRadSafeZone() },
  afterLogin: { 'RadJungle_m.getEntryNum': () => m.RadJungle_m.getEntryNum() },
} satisfies Feature;
