import type { Rows } from '#src/Its/tables';
import { attack, defense, hp, moveSpeed } from './kit/attributes';
import { list } from './kit/list';

const looks = (name: string) => ({
  url: `${name}.lh`,
  headicon: `head_${name}.png`,
  bodyTextureUrl: `${name}.png`,
});

export default {
  /** Classes that monsters borrow body and skills from. */
  cfg_hero: {
    1001: {
      name: '游尸',
      type: 2,
      model_id: 1001,
      radius: 0.5,
      attribute: list([hp, 400], [attack, 40], [defense, 10], [moveSpeed, 2]),
      skill_initi: [901],
    },
    1002: {
      name: '变异犬',
      type: 2,
      model_id: 1002,
      radius: 0.5,
      attribute: list([hp, 320], [attack, 55], [defense, 8], [moveSpeed, 4]),
      skill_initi: [901],
    },
    1003: {
      name: '辐射巨怪',
      type: 1,
      model_id: 1003,
      radius: 1.2,
      attribute: list([hp, 1800], [attack, 80], [defense, 40], [moveSpeed, 2]),
      skill_initi: [901, 902],
    },
    1004: {
      name: '毒尾蝎',
      type: 2,
      model_id: 1004,
      radius: 0.8,
      attribute: list([hp, 560], [attack, 48], [defense, 20], [moveSpeed, 3]),
      skill_initi: [901],
    },
    1005: {
      name: '哨戒机',
      type: 5,
      model_id: 1005,
      radius: 0.6,
      attribute: list([hp, 360], [attack, 52], [defense, 16], [moveSpeed, 3]),
      skill_initi: [902],
    },
  },

  cfg_mode: {
    1001: looks('walker'),
    1002: looks('hound'),
    1003: looks('brute'),
    1004: looks('stinger'),
    1005: looks('sentry'),
  },

  cfg_monster: {
    60001: { monstername: '游尸', monstertype: 1, profession: 1001, lv: 1, headicon: 'head_walker.png' },
    60002: { monstername: '变异犬', monstertype: 1, profession: 1002, lv: 2, headicon: 'head_hound.png' },
    60003: { monstername: '毒尾蝎', monstertype: 1, profession: 1004, lv: 3, headicon: 'head_stinger.png' },
    60004: { monstername: '哨戒机', monstertype: 1, profession: 1005, lv: 4, headicon: 'head_sentry.png' },
    60101: {
      monstername: '腐化巡逻兵',
      monstertype: 2,
      profession: 1001,
      lv: 3,
      headicon: 'head_walker.png',
      mon_attribute: [[hp, 900]],
    },
    60201: {
      monstername: '熔炉看守',
      monstertype: 3,
      profession: 1003,
      lv: 5,
      headicon: 'head_brute.png',
      desc: '守着旧城熔炉的巨怪，皮肤烧得发红。',
      mon_attribute: [[hp, 6000]],
      show_blood: 3,
      show_isable: 1,
    },
  },
} satisfies Rows;
