import { texts } from '../kit/texts';

export default texts({
  ACHIEVEMENT: ['成就', '成就', 'Achievements'],
  ACHIEVEMENT_AWARD_TITLE: ['成就奖励', '成就獎勵', 'Rewards'],
  ACHIEVEMENT_SUB_1: ['成长历程', '成長歷程', 'Growth'],
  ACHIEVEMENT_SUB_2: ['战斗荣誉', '戰鬥榮譽', 'Combat'],
  ACHIEVEMENT_SUB_3: ['装备收集', '裝備收集', 'Equipment'],
  ACHIEVEMENT_SUB_4: ['社交往来', '社交往來', 'Company'],

  TASK_DAILY: ['日常任务', '日常任務', 'Daily tasks'],
  TASK_DAILY_GET: ['领取', '領取', 'Claim'],
  TASK_DAILY_GO: ['前往', '前往', 'Go'],
  TASK_DAILY_ACTIVE_TITLE_1: ['开放时间', '開放時間', 'Open'],
  TASK_DAILY_ACTIVE_TITLE_2: ['参与形式', '參與形式', 'Form'],
  TASK_DAILY_ACTIVE_TITLE_3: ['参与条件', '參與條件', 'Requires'],
  TASK_DAILY_ACTIVE_TITLE_4: ['任务说明', '任務說明', 'About'],
});
