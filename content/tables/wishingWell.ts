import type { Rows } from '#src/Its/tables';
import { diamonds, talentGems } from './kit/goods';
import { wishes } from './kit/odds';
import { pack } from './kit/offers';

const [, , guardGem] = talentGems;

export default {
  cfg_wishingwell: {
    1: {
      awards_show1: wishes.best.map(([prize]) => prize),
      awards_show2: wishes.others.map(([prize]) => prize),
      luck_award: [pack(guardGem, 120)],
      vow1: [diamonds, 30],
      vow2: [diamonds, 270],
      vow_integral: 10,
    },
  },
} satisfies Rows;
