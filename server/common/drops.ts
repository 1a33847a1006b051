import type { GivenGene, Goods, Pairs } from '#src/Its/Goods';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import {
  alloy,
  crystals,
  fuel,
  gears,
  manuals,
  pheromone,
  refitBoxes,
  refitParts,
  samples,
  serum,
  shards,
  tapes,
} from '../../content/tables/kit/goods';
import { aDay, gearItem, opensAt, tierOf } from '../../content/tables/kit/growth';
import type { Game } from '../game/Game';
import { draw, pick, roughly } from './chance';

/** Chances of the qualities from 1 on, in percent. */
const fieldChances = [40, 35, 20, 4.5, 0.5];
const bossChances = [0, 0, 60, 33, 7];

const classes = [1, 2, 3, 4, 5];

/** Materials that bosses, daily tasks and the arena bring too. */
const common = new Set([
  alloy,
  samples,
  pheromone,
  manuals,
  gears,
  crystals,
  serum,
  shards,
  fuel,
  refitBoxes,
  refitParts,
  tapes,
]);
/** Share of a keen day's material that the idle field brings in a day: of these, and of what comes from nowhere else. */
const [commonShare, loneShare] = [0.35, 0.6];
const minutesOfDay = 1440;
const minutesForGear = 20;
const minutesForGene = 480;

/** What a source lets fall: so many pieces, where a fraction is the chance of one more. */
export interface Source {
  /** Chances of the qualities from 1 on. */
  readonly chances: readonly number[];
  readonly gear?: number;
  /** Energy stones, from the level on that opens them. */
  readonly stones?: number;
  readonly genes?: number;
  /** Class to which one gene in three is bound; else to any. */
  readonly classId?: number;
  /** Materials, and as much of each as so many keen days bring. */
  readonly materials?: readonly number[];
  readonly days?: (item: number) => number;
}

/** So many minutes in the idle field, with the materials of its stage; genes come along with their samples. */
export const field = (minutes: number, materials: readonly number[]): Source => ({
  chances: fieldChances,
  gear: minutes / minutesForGear,
  genes: materials.includes(samples) ? minutes / minutesForGene : 0,
  materials,
  days: (item) => ((common.has(item) ? commonShare : loneShare) * minutes) / minutesOfDay,
});

/** A fallen boss. */
export const boss = (falls: Omit<Source, 'chances'>): Source => ({ chances: bossChances, ...falls });

/** What falls at a level of hero or enemy. */
export function drops({ st }: Pick<Game, 'st'>, level: number, from: Source): Goods {
  const { chances, gear = 0, stones = 0, genes = 0, classId, materials = [], days = () => 0 } = from;
  const quality = () => 1 + draw(chances);
  const pieces = several(gear, () => gearItem(tierOf(level), quality(), pick(gearPlaces) ?? 0));
  const jewels = several(level < opensAt('stones') ? 0 : stones, () => {
    const rare = quality();
    return pick([...st.table.cfg_energystone.rows.values()].filter((stone) => stone.rare === rare))?.id ?? 0;
  });
  const kinds = [...st.table.cfg_gene.rows.values()];
  const items: Pairs = [
    ...materials.map((item) => [item, roughly((aDay[item] ?? 0) * days(item))] as const),
    ...[...pieces, ...jewels].map((item) => [item, 1] as const),
  ];
  return {
    items: items.filter(([item, amount]) => amount > 0 && st.GetItemData(item)),
    genes: several(genes, () => pick(kinds)).flatMap((kind): GivenGene[] => {
      if (!kind) return [];
      const bound = draw([1, 2]) === 0 ? (classId ?? pick(classes)) : 0;
      return [[kind.id, draw([1, 1]), 1, 1, kind.role_limit || bound]];
    }),
  };
}

function several<Value>(amount: number, make: () => Value): Value[] {
  return Array.from({ length: roughly(amount) }, make);
}
