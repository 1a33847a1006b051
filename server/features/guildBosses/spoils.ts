import { merged } from '#src/Bus/Common/goods/merged';
import type { Pairs } from '#src/Its/Goods';
import type { IT_instanceBossSect } from '#tables';
import { contribution } from '../../../content/tables/kit/goods';
import { opensAt } from '../../../content/tables/kit/growth';
import { boss, drops } from '../../common/drops';
import type { Game } from '../../game/Game';

/** Pieces of gear and energy stones from a boss of a level: a whole piece where no stones fall yet. */
const fallsAt = (level: number) => ({ gear: level < opensAt('stones') ? 1 : 1 / 3, stones: 1 });

/** What a fallen boss leaves to somebody who has fought. `rank` is his guild's, from 1 on; 0 for none. */
export function spoilsOf(game: Game, row: IT_instanceBossSect, rank: number, isLastHit: boolean) {
  const { lv = 1 } = game.st.getMoster(row.boss_id[0]?.[0]) ?? {};
  const [, ofRank] = row.rank_award[rank - 1] ?? [];
  const items: Pairs = [
    ...(drops(game, lv, boss(fallsAt(lv))).items ?? []),
    ...goodsOf(game, ofRank),
    ...(isLastHit ? lastHitOf(game, row) : []),
  ];
  return { thanks: thanksOf(game, row), items: merged(items) };
}

/** What the last hit brings. */
export const lastHitOf = (game: Game, { kill_award: [group] }: IT_instanceBossSect): Pairs =>
  goodsOf(game, group);

/** Contribution for everybody who has fought. */
const thanksOf = (game: Game, { join_award: [group] }: IT_instanceBossSect): number =>
  goodsOf(game, group).find(([item]) => item === contribution)?.[1] ?? 0;

const goodsOf = ({ st }: Game, group: number | undefined): Pairs =>
  st.getGiftAllItemsAndGenes(group).items ?? [];
