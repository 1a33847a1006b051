import type { Goods } from '#src/Its/Goods';
import { chestKinds } from '../../../content/tables/kit/chests';
import { draw } from '../../common/chance';

/** Chests of a deal. */
const dealt = 16;
const odds = chestKinds.map((kind) => kind.percent);

/** The chests that somebody may choose among, by their rows in `cfg_identifyTreasures`. */
export const dealChests = (): number[] =>
  Array.from({ length: dealt }, () => chestKinds[draw(odds)]?.id ?? 0);

export const goodsIn = (chest: number): Goods => ({
  items: chestKinds.find(({ id }) => id === chest)?.holds ?? [],
});
