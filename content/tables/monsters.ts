import type { Rows } from '#src/Its/tables';
import { moveSpeed } from './kit/attributes';
import { series } from './kit/series';

const looks = (name: string) => ({
  url: `${name}.lh`,
  headicon: `head_${name}.png`,
  bodyTextureUrl: `${name}.png`,
});

/** What a body brings along; how strong it is stands in the monsters' own rows. */
const body = (name: string, type: number, radius: number, speed: number, skill_initi: number[]) => ({
  name,
  type,
  radius,
  attribute: [[moveSpeed, speed]] as [number, number][],
  skill_initi,
});

export default {
  /** Classes that monsters borrow body and skills from. */
  cfg_hero: {
    1001: { ...body('游尸', 2, 0.5, 2, [901]), model_id: 1001 },
    1002: { ...body('变异犬', 2, 0.5, 4, [901]), model_id: 1002 },
    1003: { ...body('辐射巨怪', 1, 1.2, 2, [901, 902]), model_id: 1003 },
    1004: { ...body('毒尾蝎', 2, 0.8, 3, [901]), model_id: 1004 },
    1005: { ...body('哨戒机', 5, 0.6, 3, [902]), model_id: 1005 },
    /** They look like one of ours. */
    1006: { ...body('熄灯人', 3, 0.5, 4, [301, 302]), model_id: 3 },
  },

  cfg_mode: {
    1001: looks('walker'),
    1002: looks('hound'),
    1003: looks('brute'),
    1004: looks('stinger'),
    1005: looks('sentry'),
  },

  /** Levels add nothing. */
  cfg_monsterexp: series(1, 120, () => ({ attribute: [] })),
} satisfies Rows;
