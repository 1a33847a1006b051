import type { Feature } from '#src/features';
import { NewGMPanelModule } from './NewGMPanelModule_torv';

export default {
  modules: [NewGMPanelModule],
  afterLogin: { 'gm_m.initModule': () => m.gm_m.initModule() },
} satisfies Feature;
