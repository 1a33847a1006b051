import type { Rows, Written } from '#src/Its/tables';
import { firstMecha, mecha, type Part, parts, tierName } from './kit/gearParts';
import { tiers } from './kit/growth';
import { mountKey, mountLevels } from './kit/mounts';
import { armour, jewel, key, materials, ofThree, qualitiesOf, type Recipe, weapon } from './kit/recipes';

/** Views of the tabs, by which categories tell where they belong. */
const tab = { gear: 391201, armour: 391202, items: 391203, weapons: 391204, jewellery: 391205 };

type Category = Pick<Written<'cfg_compoundAll'>, 'name' | 'open_id' | 'batch'> & {
  readonly recipes: readonly Recipe[];
};

/** From the newest tier down to the first one of the kind. */
const newestFirst = (first = 1) => Array.from({ length: tiers + 1 - first }, (_, i) => tiers - i);
const rising = newestFirst().reverse();
const partsAt = (...positions: readonly number[]) =>
  positions.flatMap((position) => parts.find((part) => part.position === position) ?? []);
const bestFirst = (part: Part) => [...qualitiesOf(part)].reverse();

const clothes = partsAt(2, 3, 4, 5, 8);
const weapons = partsAt(6, 12);
const jewellery = partsAt(10, 9, 11);

const categories: readonly Category[] = [
  ...newestFirst().map((tier) => ({
    name: tierName(tier),
    open_id: tab.gear,
    recipes: clothes.flatMap((part) => bestFirst(part).map((rare) => ofThree(tier, rare, part))),
  })),
  ...newestFirst(firstMecha).map((tier) => ({
    name: tierName(tier),
    open_id: tab.armour,
    recipes: partsAt(mecha).flatMap((part) => bestFirst(part).map((rare) => armour(tier, rare))),
  })),
  { name: '材料', open_id: tab.items, batch: 1, recipes: materials },
  { name: '座驾', open_id: tab.items, recipes: mountLevels.map((_, i) => key(mountKey(i + 1), i + 1)) },
  ...weapons.map((part) => ({
    name: part.position === 6 ? '主武器' : '副武器',
    open_id: tab.weapons,
    recipes: [
      weapon(1, 1, part),
      ...rising.flatMap((tier) => qualitiesOf(part).map((rare) => weapon(tier, rare, part))),
    ],
  })),
  ...jewellery.map((part) => ({
    name: part.name,
    open_id: tab.jewellery,
    recipes: rising.flatMap((tier) => qualitiesOf(part).map((rare) => jewel(tier, rare, part))),
  })),
];

const idOf = ({ item_id }: Recipe) => item_id;

export default {
  cfg_compoundAll: Object.fromEntries(
    categories.map(({ recipes, ...category }, i) => {
      const before = categories.slice(0, i).filter(({ open_id }) => open_id === category.open_id);
      return [i + 1, { ...category, sort: before.length + 1, group_id: recipes.map(idOf) }];
    }),
  ),

  /** By the id of the product. */
  cfg_compound: Object.fromEntries(
    categories.flatMap(({ recipes }) => recipes.map((recipe) => [idOf(recipe), recipe])),
  ),
} satisfies Rows;
