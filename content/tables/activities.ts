import type { Rows } from '#src/Its/tables';
import { alloy, diamonds, samples } from './kit/goods';
import { list } from './kit/list';
import { pack } from './kit/offers';

export default {
  /** A day is worth twenty diamonds. */
  cfg_signIn: {
    1: { award: pack(alloy, 20), state: '第1天' },
    2: { award: pack(samples, 20), vip_award: [1, 2], state: '第2天' },
    3: { award: [diamonds, 20], add_award: [30002, 1], state: '第3天' },
  },

  cfg_activity: { 1: { type: 1, cost: [diamonds, 20] } },

  cfg_timeLimlitedGift: {
    101: {
      trigger_type: 1,
      mid: 319,
      gift_content: list(pack(alloy, 90), pack(samples, 90)),
      cost: 6,
      show: 0,
    },
  },
} satisfies Rows;
