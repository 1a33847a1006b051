import { alloy, crystals, gears, manuals, samples } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import type { Feature } from '../game/Feature';

const goods = (...all: readonly (readonly [base_id: number, num?: number])[]) =>
  all.map(([base_id, num = 1]) => ({ base_id, num }));

/** Orange blade, purple helmet and red vest of a tier. */
const found = (tier: number) =>
  [gearItem(tier, 4, 6), gearItem(tier, 3, 2), gearItem(tier, 5, 3)].map((id) => [id] as const);

/** Items in the bag and in the warehouse. */
export default {
  handlers: {},

  welcome(client) {
    const { bag, warehouse } = client.player;
    client.push(10030001, { bag_msg: bag, entrepot_msg: warehouse });
  },

  players: {
    hour: { bag: goods(...found(2), [alloy, 240], [samples, 60]) },
    rich: {
      bag: goods(...found(6), [alloy, 9800], [gears, 600], [crystals, 240], [samples, 3200], [manuals, 90]),
      warehouse: goods([alloy, 9999], [gears, 999]),
    },
    end: { bag: goods([alloy, 99_999], [gears, 9999], [crystals, 9999], [samples, 99_999], [manuals, 9999]) },
  },
} satisfies Feature;
