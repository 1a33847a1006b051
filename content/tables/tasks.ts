import type { Rows } from '#src/Its/tables';
import { alloy, diamonds, gold, samples } from './kit/goods';
import { coins, minute } from './kit/growth';
import { list } from './kit/list';
import { pack } from './kit/offers';

/** What idle fighting brings in so many minutes at a level. */
const idle = (minutes: number, level: number) => ({
  award_exp: minutes * minute(level),
  award_gold: [[gold, coins(minutes, level)]] as [number, number][],
});

export default {
  cfg_mission: {
    310001: {
      mis_line: 1,
      mis_name: '前哨报到',
      mis_goal: '击退前哨外的游尸',
      progress_detection: [6],
      next_mis: [310002],
      receive_type: 1,
      auto_complete: 1,
      guide_auto: 1,
      mis_dialog: '新来的？先把外面那几只清掉。;[P]交给我。',
      ...idle(3, 1),
    },
    310002: {
      mis_line: 1,
      mis_name: '夺回废车场',
      mis_goal: '通过车坟 1-1',
      progress_detection: [1],
      need_mis: [310001],
      award_item: [pack(alloy, 1)],
      ...idle(3, 1),
    },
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
