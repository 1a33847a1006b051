import type { Feature } from '#src/features';
import { LevelAwardModule } from './LevelAwardModule';

export default {
  modules: [LevelAwardModule],
  afterLogin: { 'levelAward_m.initModule': () => m.levelAward_m.initModule() },
} satisfies Feature;
