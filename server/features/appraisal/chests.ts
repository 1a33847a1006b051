import type { Pairs } from '#src/Its/Goods';
import { chestKinds } from '../../../content/tables/kit/chests';
import { draw } from '../../common/chance';

const odds = chestKinds.map((kind) => kind.percent);

/** So many chests, by their rows in `cfg_identifyTreasures`. */
export const dealChests = (count: number): number[] =>
  Array.from({ length: count }, () => chestKinds[draw(odds)]?.id ?? 0);

export const thingsIn = (chest: number): Pairs => chestKinds.find(({ id }) => id === chest)?.holds ?? [];
