import type { Feature } from '#src/features';
import { PrayModule } from './PrayModule';

export default {
  modules: [PrayModule],
  beforeLogin: { 'pray_m.onMonitor': () => m.pray_m.onMonitor() },
} satisfies Feature;
