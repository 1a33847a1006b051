import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';

export default {
  cfg_instanceBossWorld: {
    220001: {
      name: '熔炉看守',
      sort: 1,
      boss_id: [60201],
      map_boss_id: 404301,
      map_safety_id: 401011,
      blood_num: 5,
      lvl_limit: [1, 10],
      award: [1102],
      attribute: list([2, 12003, 500], [5, 12003, 1000]),
    },
  },

  cfg_instanceBossDps: {
    224001: {
      instance_lv: 1,
      instance_name: '一级中立首领',
      src: 'uiRes/neutralBossCopy/group_1.png',
      boss_id: [60201],
      map_boss_id: 404301,
      lvl_limit: [1, 10],
      gene_show: [[1001, 1, 1]],
      item_show: list([20010, 3000], [20003, 500]),
      blood_num: 5,
      award: [1102],
    },
  },

  cfg_instanceBossSect: {
    1: {
      boss_name: '陨坑霸主',
      boss_id: [[60201, 1]],
      map_id: 404301,
      intance_type: 12,
      resurrection: '每日12:00、20:00',
      join_award: [1101],
      rank_award: list([1, 1102], [2, 1102], [3, 1101]),
      kill_award: [1102],
    },
  },
} satisfies Rows;
