import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';

export default {
  cfg_mission: {
    310001: {
      mis_line: 1,
      mis_name: '前哨报到',
      mis_goal: '击退前哨外的游尸',
      progress_detection: [10],
      next_mis: [310002],
      receive_type: 1,
      guide_auto: 1,
      mis_dialog: '新来的？先把外面那几只清掉。;[P]交给我。',
      award_item: [[30003, 1]],
      award_gold: [[2, 1000]],
      award_exp: 200,
    },
    310002: {
      mis_line: 1,
      mis_name: '夺回废车场',
      mis_goal: '通过车坟 1-1',
      progress_detection: [1],
      need_mis: [310001],
      award_item: [[20001, 10]],
      award_gold: [[1, 20]],
      award_exp: 400,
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
      condition: '通过车坟 1-1 后开启',
      time: '全天',
      form: '单人',
      describe: '在野外击败30只怪物。',
      award_limit: 20,
      award: list([2, 2000], [20001, 5]),
    },
  },

  cfg_missionDailyactive: {
    1: { vitality: 20, active_award: [[2, 3000]] },
    2: { vitality: 40, active_award: [[20001, 10]] },
    3: { vitality: 60, active_award: [[20010, 3]] },
    4: { vitality: 80, active_award: [[20064, 1]] },
    5: { vitality: 100, active_award: [[1, 50]] },
  },
} satisfies Rows;
