import type { Rows } from '#src/Its/tables';
import { buttonIcon } from './kit/icons';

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

  cfg_uiview: {
    390911: {
      name: '限时礼包',
      module: 'active_m',
      openfunc: 'showTimeLimlitByType1',
      switched: 1,
      btnId: 319,
    },
  },

  cfg_mainuibutton: {
    319: {
      name: '限时礼包',
      icon: buttonIcon('limited_gift'),
      local: 2,
      show: 0,
      sort: 9,
      view_id: 390911,
      effect: 1,
    },
  },
} satisfies Rows;
