import type { Rows } from '#src/Its/tables';
import { attack, hp } from './kit/attributes';
import { items } from './kit/items';
import { list } from './kit/list';
import { series } from './kit/series';

/** Ids of the first class's refitted parts begin here; each part takes a hundred. */
const refits = 10000;

export default {
  cfg_item: items({
    30201: {
      name: '沙行者钥匙',
      type: 7,
      rare: 4,
      icon: 'buggy_key',
      des1: '拧两下才着，着了就不停。',
      activation: 1,
      activation_id: [1],
      show_appearance: 1,
      from: ['crafting'],
    },
  }),

  cfg_mode: {
    2001: { url: 'buggy.lh' },
    /** Follows at its master's right hand. */
    3001: { url: 'scout_hound.lh', xyz: [-0.9, 0, -0.5] },
    /** Worn on the back. */
    4001: { url: 'wings_steel.lh', xyz: [0, 0.05, -0.08], bindNodeType: 1, bindeNodeName: 'back' },
  },

  cfg_soulmachine: {
    1: {
      name: '回响核心',
      path: 'uiRes/SoulEquip/echo.png',
      skill: [1902],
      materials: list([20003, 1], [20010, 1]),
    },
  },

  cfg_soulmachinestrengthen: series(101, 105, (id) => ({
    soulmachine_id: 1,
    level: id - 100,
    exp: 100 * (id - 100),
    attributes: list([hp, 150 * (id - 100)], [attack, 15 * (id - 100)]),
    skill_lv: id === 101 ? [[1902, 1]] : undefined,
  })),

  cfg_ride: {
    1: {
      ride_id: 1,
      ride_name: '沙行者',
      ride_icon: 'uiRes/ride/img_car_icon01.png',
      ride_mode_id: 2001,
      ride_attribute: list([hp, 500], [attack, 50]),
      ride_skill_id: [1902],
      ride: ['rideidle', 'riderun'],
    },
  },

  cfg_rideLv: series(0, 10, (level) => ({
    item_cost: [[20002, 2 * (level + 1)]],
    num_limit: 1,
    ride_lv_attribute: list([hp, 40 * level], [attack, 4 * level]),
    ride_lv_star: level,
    ride_lv_rank: 1,
    ride_hp_add: 100 * level,
    ride_att_add: 100 * level,
  })),

  cfg_rideRefit: series(refits + 100, refits + 103, (id) => ({
    ride_refit_lv: id,
    hero_id: 1,
    part_id: 1,
    lv: id - refits - 100,
    item_cost: [[20002, id - refits - 99]],
    num_limit: 1,
    previous_lv_limit: 0,
    attribute: [[hp, 30 * (id - refits - 100)]],
    part_icon: 'uiRes/ride/icon_carfix.png',
  })),
} satisfies Rows;
