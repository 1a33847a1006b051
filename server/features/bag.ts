import type { Feature } from '../game/Feature';

/** Items in the bag and in the warehouse. */
export default {
  handlers: {},

  welcome(client) {
    const { bag, warehouse } = client.player;
    client.push(10030001, { bag_msg: bag, entrepot_msg: warehouse });
  },
} satisfies Feature;
