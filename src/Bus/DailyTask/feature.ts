import type { Feature } from '#src/features';
import { DailyTaskModule } from './DailyTaskModule';

export default {
  modules: [DailyTaskModule],
  beforeLogin: { 'dailyTask_m.reciveBattleResult': () => m.dailyTask_m.reciveBattleResult() },
} satisfies Feature;
