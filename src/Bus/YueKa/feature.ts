import type { Feature } from '#src/features';
import { YueKaModule } from './YueKaModule';

export default {
  modules: [YueKaModule],
  afterLogin: { 'yueka_m.initModule': () => m.yueka_m.initModule() },
} satisfies Feature;
