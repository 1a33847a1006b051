import type { Rows, Written } from '#src/Its/tables';
import { alloy, crystals, gears, gold } from './kit/goods';
import { coins, gearItem, tierLevel } from './kit/growth';
import { pack } from './kit/offers';

type Recipe = Written<'cfg_compound'>;

/** Three alike make a piece of the next quality. */
const better = (tier: number, rare: number, position: number): Recipe => {
  const worse = [gearItem(tier, rare - 1, position)];
  return {
    item_id: gearItem(tier, rare, position),
    equipments: [worse, worse, worse],
    cost: [gold, coins(20 * rare, tierLevel(tier))],
    probability: 10000,
  };
};

/** A material is made of another one that is worth twice as much. */
const change = (item: number, from: number): Recipe => ({
  item_id: item,
  props: [pack(from, 240 / pack(item, 120)[1])],
  cost: [gold, coins(1, 30)],
  probability: 10000,
});

export default {
  cfg_compoundAll: {
    1: { name: '武器', open_id: 391201, sort: 1, group_id: [gearItem(1, 4, 6)] },
    2: { name: '材料', open_id: 391203, sort: 1, group_id: [gears, crystals], batch: 1 },
  },

  /** By the id of the product. */
  cfg_compound: {
    [gearItem(1, 4, 6)]: better(1, 4, 6),
    [gears]: change(gears, alloy),
    [crystals]: change(crystals, gears),
  },
} satisfies Rows;
