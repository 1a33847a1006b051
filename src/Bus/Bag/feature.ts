import type { Feature } from '#src/features';
import { BagModule } from './BagModule';

export default {
  modules: [BagModule],
  beforeLogin: { 'bag_m.initModule': () => m.bag_m.initModule() },
  afterLogin: { 'bag_m.initBagNumMap': () => m.bag_m.initBagNumMap() },
} satisfies Feature;
