import type { Rows } from '#src/Its/tables';
import { attack, deadly, defense, hp, violent } from './kit/attributes';
import { list } from './kit/list';
import { series } from './kit/series';

const icon = (name: string) => `uiRes/goods/${name}.png`;

/** Experience that each level of the furnace needs; the last one is the top. */
const meltingExp = [100, 180, 300, 480, 720, 1050, 1500, 2100, 2900, 0];

/** Top attributes at which the master's level rises. */
const masterLevels = [4, 8, 12, 16, 20];

export default {
  cfg_item: {
    410001: {
      name: '裂锋长刀',
      type: 2,
      rare: 4,
      src: icon('blade'),
      sort: [2, 1],
      des1: '旧城兵工厂的最后一批军刀，刃口仍带着静电。',
      price: [2, 800],
    },
    410002: {
      name: '哨兵头盔',
      type: 2,
      rare: 3,
      src: icon('helmet'),
      sort: [2, 2],
      des1: '面罩换过三次，弹痕一处未补。',
      price: [2, 500],
    },
    410003: {
      name: '拾荒者机甲',
      type: 2,
      rare: 5,
      src: icon('mecha'),
      sort: [2, 3],
      des1: '用工程外骨骼改装的第一代机甲。',
      price: [2, 2000],
    },
  },

  cfg_itemequip: {
    410001: {
      name: '裂锋长刀',
      parts: 6,
      rare: 4,
      equip_lvl: 1,
      base_attribute: list([attack, 120], [deadly, 200]),
      high_attribute: list([attack, 40], [violent, 150]),
      high_num: 1,
      melting: 30,
    },
    410002: {
      name: '哨兵头盔',
      parts: 2,
      rare: 3,
      equip_lvl: 1,
      base_attribute: list([hp, 600], [defense, 40]),
      melting: 20,
    },
    410003: {
      name: '拾荒者机甲',
      parts: 7,
      rare: 5,
      equip_lvl: 20,
      base_attribute: list([hp, 1500], [attack, 90]),
      melting: 80,
    },
  },

  cfg_itemequiprefine: {
    410003: {
      refine: list([hp, 20, 60], [attack, 2, 6]),
      refine_limit: list([hp, 1500], [attack, 90]),
      activation: [[5000, 1901]],
      item: [[20002, 2]],
    },
  },

  cfg_itemequiphigh: series(0, 21, (worn) => {
    const lvl = masterLevels.filter((count) => count <= worn).length;
    return { lvl, count: masterLevels[lvl - 1] ?? 0, attribute_high: lvl ? [[attack, 60 * lvl]] : [] };
  }),

  cfg_melting: series(1, meltingExp.length, (level) => ({
    melting: meltingExp[level - 1] ?? 0,
    attribute_melting: list([hp, 100 * level], [attack, 10 * level]),
  })),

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
