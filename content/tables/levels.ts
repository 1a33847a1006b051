import type { Rows } from '#src/Its/tables';
import { minute, worth } from './kit/growth';
import { ladder } from './kit/ladder';
import { highestLevel, levelsOfRank, promotionTasks, rankNames } from './kit/promotion';
import { series } from './kit/series';

export default {
  cfg_herolvl: series(1, highestLevel, (level) => {
    const rank = Math.ceil(level / levelsOfRank);
    const step = level - (rank - 1) * levelsOfRank;
    return {
      name: rankNames[rank - 1] ?? '',
      rank,
      rank_lvl: step,
      exp: step === levelsOfRank ? 0 : Math.round((0.6 + 0.045 * level ** 2) * minute(level)),
      limit_exp: Math.min(2000, 60 * level) * minute(level),
      attribute: worth(203 * (level - 1)),
    };
  }),

  cfg_heroMilitaryrank: ladder(
    'rank',
    { id: 1, from: levelsOfRank, every: levelsOfRank, steps: rankNames.length - 1 },
    ({ n, points }) => ({
      military_rank: n + 1,
      name: rankNames[n] ?? '',
      attribute: worth(points),
      ...(n + 1 < rankNames.length && { need_mis: promotionTasks(n + 1) }),
      open_level: levelsOfRank * n || 1,
    }),
  ),
} satisfies Rows;
