/*
 * Describes one hound in two tables under a shared id: the item row tells how it looks and is
 * sold, the equipment row what it gives. Its 2000 parts in 10000 are the 20% that des1 promises.
 */
import type { Rows } from '#src/Its/tables';
import { learning } from './kit/attributes';
import { gold } from './kit/goods';
import { coins, gearItem, tierLevel } from './kit/growth';
import { items } from './kit/items';

/**
 * shops.ts sells this hound through its own gearItem(1, 3, 1) call, so change the arguments in
 * both places.
 */
const scoutHound = gearItem(1, 3, 1);
/** More experience for each kill, in 1/10000. */
const lesson: [attribute: number, value: number] = [learning, 2000];

/** They stay for a week. */
export default {
  cfg_item: items({
    [scoutHound]: {
      name: '侦察犬',
      type: 2,
      rare: 3,
      icon: 'hound',
      des1: '跑在前面，回头等你。主人那份击杀经验提升20%。',
      activation_time: 7,
      price: [gold, coins(1.5, tierLevel(1))],
      time: 1,
      choose: 1,
      show_appearance: 1,
      from: ['scouts'],
    },
  }),

  cfg_itemequip: {
    [scoutHound]: {
      name: '侦察犬',
      parts: 1,
      rare: 3,
      equip_lvl: 1,
      base_attribute: [lesson],
      mode: 3001,
    },
  },
} satisfies Rows;
