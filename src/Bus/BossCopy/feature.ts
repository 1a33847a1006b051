import type { Feature } from '#src/features';
import { WorldBossCopyModule } from './WorldBossCopyModule';

export default {
  modules: [WorldBossCopyModule],
  beforeLogin: { 'wboss_m.WBRelifeListen': () => m.wboss_m.WBRelifeListen() },
} satisfies Feature;
