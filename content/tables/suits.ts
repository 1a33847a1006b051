import type { Rows } from '#src/Its/tables';
import { attack, defense, hp } from './kit/attributes';

export default {
  cfg_itemequipsuitattribute: {
    1: {
      parts: [1001],
      activate: [2, 3, 5],
      attribute1: [[hp, 200]],
      attribute2: [[defense, 30]],
      attribute3: [[attack, 40]],
      armor_hp_add: [[5, 300]],
    },
    2: {
      parts: [1001],
      activate: [2, 3, 5],
      attribute1: [[hp, 400]],
      attribute2: [[defense, 60]],
      attribute3: [[attack, 80]],
      armor_hp_add: [[5, 600]],
    },
  },

  cfg_itemequipsuitstage: {
    1001: {
      suit_parts: 2,
      suit_lv: 0,
      suit_item: [[20002, 10]],
      suit_attribute: 1,
      parts_name: '头盔',
      src: 'uiRes/equipbuild/helmet_1.png',
    },
    1002: {
      suit_parts: 2,
      suit_lv: 1,
      suit_item: [[20002, 20]],
      return_item: [[20002, 8]],
      suit_attribute: 1,
      parts_name: '头盔',
      src: 'uiRes/equipbuild/helmet_1.png',
    },
  },

  cfg_itemequipsuitintensify: {
    2001: {
      intensify_parts: 2,
      intensify_lv: 0,
      intensify_item: [[20003, 5]],
      suit_attribute: 2,
      parts_name: '头盔',
      src: 'uiRes/equipbuild/helmet_2.png',
      intensify_lcondition: [1002],
    },
  },
} satisfies Rows;
