import type { Rows } from '#src/Its/tables';

export default {
  cfg_signIn: {
    1: { award: [2, 2000], state: '第1天' },
    2: { award: [20001, 10], vip_award: [1, 2], state: '第2天' },
    3: { award: [1, 30], add_award: [30002, 1], state: '第3天' },
  },

  cfg_activity: { 1: { type: 1, cost: [1, 20] } },

  cfg_timeLimlitedGift: {
    1: { trigger_type: 1, mid: 319, gift_content: [[30002, 1]], cost: 6, show: 0 },
  },
} satisfies Rows;
