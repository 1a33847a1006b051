import type { Feature } from '../game/Feature';

const goods = (...all: readonly (readonly [base_id: number, num?: number])[]) =>
  all.map(([base_id, num = 1]) => ({ base_id, num }));

/** Items in the bag and in the warehouse. */
export default {
  handlers: {},

  welcome(client) {
    const { bag, warehouse } = client.player;
    client.push(10030001, { bag_msg: bag, entrepot_msg: warehouse });
  },

  players: {
    hour: { bag: goods([410001], [410002], [410003], [20001, 240], [20010, 60]) },
    rich: {
      bag: goods(
        [410001],
        [410002],
        [410003],
        [20001, 9800],
        [20002, 600],
        [20003, 240],
        [20010, 3200],
        [20050, 90],
      ),
      warehouse: goods([20001, 9999], [20002, 999]),
    },
    end: { bag: goods([20001, 99_999], [20002, 9999], [20003, 9999], [20010, 99_999], [20050, 9999]) },
  },
} satisfies Feature;
