import { genesOf } from '../common/genes';
import type { Feature } from '../game/Feature';

/** The store of genes. */
export default {
  welcome(client) {
    client.push(10100001, { bag_msg: genesOf(client.player), entrepot_msg: [] });
  },
} satisfies Feature;
