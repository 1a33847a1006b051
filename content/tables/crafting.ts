import type { Rows, Written } from '#src/Its/tables';
import { aDay, alloy, crystals, gearId, gears, gold, tierLevel } from './kit/goods';
import { coins } from './kit/growth';

type Material = keyof typeof aDay;
type Recipe = Written<'cfg_compound'>;

/** Three alike make a piece of the next quality. */
const better = (tier: number, rare: number, position: number): Recipe => {
  const worse = [gearId(tier, rare - 1, position)];
  return {
    item_id: gearId(tier, rare, position),
    equipments: [worse, worse, worse],
    cost: [gold, coins(20 * rare, tierLevel(tier))],
    probability: 10000,
  };
};

/** A material is made of another one that is worth twice as much. */
const change = (item: Material, from: Material): Recipe => ({
  item_id: item,
  props: [[from, Math.ceil((2 * aDay[from]) / aDay[item])]],
  cost: [gold, coins(1, 30)],
  probability: 10000,
});

export default {
  cfg_compoundAll: {
    1: { name: '武器', open_id: 391201, sort: 1, group_id: [gearId(1, 4, 6)] },
    2: { name: '材料', open_id: 391203, sort: 1, group_id: [gears, crystals], batch: 1 },
  },

  /** By the id of the product. */
  cfg_compound: {
    [gearId(1, 4, 6)]: better(1, 4, 6),
    [gears]: change(gears, alloy),
    [crystals]: change(crystals, gears),
  },
} satisfies Rows;
