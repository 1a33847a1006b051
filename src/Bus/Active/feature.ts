/*
 * Lists the module, and the `active_m.onMonitor` call made before login.
 */
import type { Feature } from '#src/features';
import { ActiveModule } from './ActiveModule';

export default {
  modules: [ActiveModule],
  beforeLogin: { 'active_m.onMonitor': () => m.active_m.onMonitor() },
} satisfies Feature;
