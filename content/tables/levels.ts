import type { Rows } from '#src/Its/tables';
import { minute, worth } from './kit/growth';
import { ladder } from './kit/ladder';
import { promotionTasks } from './kit/promotion';
import { series } from './kit/series';

const ranks = [
  '列兵',
  '上等兵',
  '下士',
  '中士',
  '上士',
  '准尉',
  '少尉',
  '中尉',
  '上尉',
  '少校',
  '中校',
  '上校',
];
const stepsOfRank = 10;

export default {
  cfg_herolvl: series(1, ranks.length * stepsOfRank, (level) => {
    const rank = Math.ceil(level / stepsOfRank);
    const step = level - (rank - 1) * stepsOfRank;
    return {
      name: ranks[rank - 1] ?? '',
      rank,
      rank_lvl: step,
      exp: step === stepsOfRank ? 0 : Math.round((0.6 + 0.045 * level ** 2) * minute(level)),
      limit_exp: Math.min(2000, 60 * level) * minute(level),
      attribute: worth(203 * (level - 1)),
    };
  }),

  cfg_heroMilitaryrank: ladder(
    'rank',
    { id: 1, from: stepsOfRank, every: stepsOfRank, steps: ranks.length - 1 },
    ({ n, points }) => ({
      military_rank: n + 1,
      name: ranks[n] ?? '',
      attribute: worth(points),
      ...(n + 1 < ranks.length && { need_mis: promotionTasks(n + 1) }),
      open_level: stepsOfRank * n || 1,
    }),
  ),
} satisfies Rows;
