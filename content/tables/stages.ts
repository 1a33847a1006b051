import type { Rows, Written } from '#src/Its/tables';
import { list } from './kit/list';

/** What the stages of the first chapter have in common. */
const scrapyard = {
  chapter: 1,
  map_afk: 402105,
  map: 403105,
  afk_monster: list([60001, 3], [60002, 2], [60001, 4], [60002, 3]),
  afk_elitemonster: [60101, 1],
  afk_boss: [60201, 1],
  drop_item: [20001, 20002],
  point_num: 4,
  exit_able: 1,
} satisfies Partial<Written<'cfg_instanceplot'>>;

export default {
  cfg_instanceplot: {
    200001: {
      ...scrapyard,
      name: '废土前哨 1-1',
      section: 1,
      point: 3,
      pos: [120, 180],
      dec: '清出通往前哨的路。',
      drop_exp: 120,
      drop_gold: 60,
      boss: [[60101, 1]],
      item_firstawd: [[30003, 1]],
      gold_firstawd: [[1, 50]],
    },
    200002: {
      ...scrapyard,
      name: '废土前哨 1-2',
      section: 2,
      point: 1,
      pos: [310, 320],
      dec: '有人在废车堆里养狗，养了很多。',
      drop_exp: 140,
      drop_gold: 70,
      boss: list([60002, 3], [60101, 1]),
      item_firstawd: [[20001, 10]],
    },
    200003: {
      ...scrapyard,
      name: '废土前哨 1-3',
      section: 3,
      point: 4,
      pos: [560, 460],
      dec: '熔炉又亮了，看守不欢迎客人。',
      drop_exp: 160,
      drop_gold: 80,
      boss: [[60201, 1]],
      open_lv: [1, 5],
      item_firstawd: list([30002, 1], [20010, 2]),
      gold_firstawd: list([1, 100], [2, 5000]),
    },
  },

  cfg_quickbattle: {
    1: {
      time: 7200,
      time_add: 60,
      time_limit: 10800,
      use_num: list([0, 2], [1, 3], [3, 4], [6, 6]),
      use_cost: list([1, 0], [2, 20], [3, 40], [4, 60], [5, 80], [6, 100]),
      buff_add: [1],
    },
  },

  cfg_instance: {
    2: {
      instance_type: 2,
      instance_name: '世界首领',
      short_name: '世界',
      special_eff: 1,
      tired_limit: 5,
      reborn_time: list([1, 10], [2, 20], [3, 30], [5, 60]),
      reborn_lag: 5,
      reborn_cost: [[1, 20]],
    },
    7: {
      instance_type: 7,
      instance_name: '辐射丛林',
      short_name: '丛林',
      special_eff: 1,
      challenge_num: 3,
      radiation_limit: 100,
      reborn_time: list([1, 10], [3, 30]),
      reborn_lag: 5,
      reborn_cost: [[1, 20]],
    },
    8: { instance_type: 8, instance_name: '主线关卡', special_eff: 1 },
  },

  cfg_inspire: {
    3: {
      inspire1: list([1, 20], [2, 40], [3, 60], [4, 80], [5, 100]),
      property: list([12003, 500], [12001, 500]),
      limit: 5,
    },
  },
} satisfies Rows;
