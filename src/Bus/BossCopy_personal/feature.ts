import type { Feature } from '#src/features';
import { PersonalCopyModule } from './PersonalCopyModule';

export default {
  modules: [PersonalCopyModule],
  beforeLogin: { 'percopy_m.pBossRefight': () => m.percopy_m.pBossRefight() },
} satisfies Feature;
