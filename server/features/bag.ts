import { alloy, crystals, gears, manuals, samples } from '../../content/tables/kit/goods';
import { gearItem } from '../../content/tables/kit/growth';
import { forge } from '../common/bag';
import type { Feature } from '../game/Feature';

const goods = (...all: readonly (readonly [base_id: number, num?: number])[]) =>
  all.map(([base_id, num = 1]) => ({ base_id, num }));

/** Every piece of a tier and quality. */
const gear = (tier: number, rare: number) =>
  [2, 3, 4, 5, 6, 8, 9, 10, 11, 12].map((position) => ({ base_id: gearItem(tier, rare, position) }));

/** Items in the bag and in the warehouse. */
export default {
  welcome(client) {
    const { game, player } = client;
    const { bag, warehouse } = player;
    // pieces that were written down by their item alone
    for (const stack of [...bag, ...warehouse]) {
      if (stack.score === 0) Object.assign(stack, forge(game.st, stack.base_id));
    }
    client.push(10030001, { bag_msg: bag, entrepot_msg: warehouse });
  },

  players: {
    hour: { bag: [...gear(3, 3), ...goods([alloy, 240], [samples, 60])] },
    rich: {
      bag: [
        ...gear(8, 4),
        ...gear(8, 5),
        ...goods([alloy, 9800], [gears, 600], [crystals, 240], [samples, 3200], [manuals, 90]),
      ],
      warehouse: goods([alloy, 9999], [gears, 999]),
    },
    end: {
      bag: [
        ...gear(13, 6),
        ...goods([alloy, 99_999], [gears, 9999], [crystals, 9999], [samples, 99_999], [manuals, 9999]),
      ],
    },
  },
} satisfies Feature;
