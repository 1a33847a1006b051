import type { Feature } from '#src/features';
import { AchievementModule } from './AchievementModule';

export default {
  modules: [AchievementModule],
  afterLogin: { 'achievement_m.initModule': () => m.achievement_m.initModule() },
} satisfies Feature;
