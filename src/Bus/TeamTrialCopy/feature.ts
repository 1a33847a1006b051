import type { Feature } from '#src/features';
import { TeamTrialCopyModule } from './TeamTrialCopyModule';

export default {
  modules: [TeamTrialCopyModule],
  beforeLogin: { 'teamtrial_m.initModule': () => m.teamtrial_m.initModule() },
} satisfies Feature;
