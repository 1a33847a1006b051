/*
 * Holds the daily patrol, its mission and the rewards for daily activity, tied together by ids and
 * written out by hand.
 */
import type { Rows } from '#src/Its/tables';
import { alloy, diamonds, gold, samples } from './kit/goods';
import { coins } from './kit/growth';
import { list } from './kit/list';
import { pack } from './kit/offers';

/**
 * The mission's progress_detection and the texts of both patrol rows all say 30, so they change
 * together. The mis_id of the daily row must stay a key of cfg_mission.
 */
export default {
  cfg_mission: {
    340001: {
      mis_line: 4,
      mis_name: '日常巡逻',
      mis_goal: '击败30只怪物',
      progress_detection: [30],
    },
  },

  cfg_missionDaily: {
    1: {
      mis_id: 340001,
      title: '日常巡逻',
      icon: 'uiRes/dailytask/patrol.png',
      condition: '7级开放',
      time: '全天',
      form: '单人',
      describe: '在野外击败30只怪物。',
      award_limit: 20,
      award: [pack(alloy, 30)],
    },
  },

  cfg_missionDailyactive: {
    1: { vitality: 20, active_award: [[diamonds, 20]] },
    2: { vitality: 40, active_award: [[20064, 1]] },
    3: { vitality: 60, active_award: [[gold, coins(30, 30)]] },
    4: { vitality: 80, active_award: list(pack(samples, 20)) },
    5: { vitality: 100, active_award: [[diamonds, 30]] },
  },
} satisfies Rows;
