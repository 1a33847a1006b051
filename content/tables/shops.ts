/*
 * Fills the market, the diamond recharges and the two supply offers. Small builders make the rows
 * that repeat, so that materials, genes and gene feed each keep one price and one rhythm of
 * refilling, while the odd goods are written out by hand. Levels come from opensAt where a system
 * has to be open before its material is of use. Row ids are partly fixed by hand and partly
 * counted from a list, so the order of that list matters.
 */
import type { Rows, Written } from '#src/Its/tables';
import { firstKind, kinds } from './kit/genes';
import {
  alloy,
  crystals,
  diamonds,
  drills,
  eliteBox,
  experienceCard,
  fuel,
  gears,
  gold,
  honour,
  manuals,
  patrolBox,
  pheromone,
  refitBoxes,
  refitParts,
  rods,
  samples,
  serum,
  shards,
  tapes,
  wages,
} from './kit/goods';
import { coins, gearItem, opensAt } from './kit/growth';
import { list } from './kit/list';
import { diamondsAYuan, pack } from './kit/offers';
import { monthCard, weekCard } from './kit/supplyCards';
import { storePass } from './kit/vip';

/**
 * Both the handwritten goods and the built ones take this shape, which lets them stand in one
 * table.
 */
type Goods = Written<'cfg_marketItemgene'>;

/** What money buys, and what comes along for nothing. */
const order = (
  name: string,
  yuan: number,
  picture: number,
  ...gift: [item: number, count: number][]
): Written<'cfg_recharge'> => ({
  tips: `${name}·${yuan}元`,
  gain: diamondsAYuan * yuan,
  src: `uiRes/shop/diamonds_${picture}.png`,
  gift,
});

/** Monday at five. */
const monday: [number, number] = [1, 5];

/** Half of what a day brings of a material, in five purchases; from the level on that has a use for it. */
const supply = (material: number, level = 1): Goods => ({
  item: [pack(material, 12)],
  buy_lv: [1, level],
  discount: [[diamonds, 12]],
  daily_purchase: 5,
  daily_reply: 5,
});

/**
 * These numbers go into hero_id and also into the arithmetic of genesOf, so they have to run on
 * from 1 without a gap; a skipped class would leave its kinds unsold.
 */
const classes = [1, 2, 3, 4, 5];
/**
 * The third gene of a class is the first of the next one: class 1 takes places 0, 1 and 2, class 2
 * takes 2, 3 and 4. The remainder closes the circle. If kinds were 10, class 5 would ask for place
 * 10 and get place 0, the first kind of class 1.
 */
const kindOf = (place: number): number => firstKind + (place % kinds);

/** A class has two kinds of its own, and a better one of the next class. */
const genesOf = (hero: number): Goods[] => [
  {
    gene_commodity: [[kindOf(2 * hero - 2), 1, 1]],
    hero_id: [hero],
    discount: [[honour, 60]],
    daily_purchase: 1,
    daily_reply: 5,
  },
  {
    gene_commodity: [[kindOf(2 * hero - 1), 1, 1]],
    hero_id: [hero],
    discount: [[honour, 90]],
    weekly_purchase: 2,
    weekly_reply: monday,
  },
  {
    gene_commodity: [[kindOf(2 * hero), 2, 1]],
    hero_id: [hero],
    discount: [[honour, 180]],
    weekly_purchase: 1,
    weekly_reply: monday,
  },
];

/** What genes feed on, for every class. */
const feed = (material: number): Goods => ({
  item: [pack(material, 20)],
  hero_id: classes,
  discount: [[honour, 20]],
  daily_purchase: 3,
  daily_reply: 5,
});

/**
 * The position decides the id: fifteen gene rows take 20001 to 20015, and the two feeds follow as
 * 20016 and 20017. Put new goods at the end, since one in the middle shifts the ids of all that
 * come after it.
 */
const geneGoods = [...classes.flatMap(genesOf), feed(samples), feed(pheromone)];

/**
 * The counted gene rows are spread in last, so a handwritten id from 20001 on would be overwritten
 * without a word.
 */
export default {
  cfg_market: { 3: { uiview: 392601 } },

  /** The scout hound and the card against slow training come first: the experience pool leads to them. */
  cfg_marketItemgene: {
    10001: {
      item: [[gearItem(1, 3, 1), 1]],
      discount: [[diamonds, 60]],
      weekly_purchase: 5,
      weekly_reply: monday,
    },
    10002: { item: [[experienceCard, 1]], discount: [[diamonds, 30]], daily_purchase: 1, daily_reply: 5 },
    10003: supply(alloy),
    10004: supply(samples),
    10005: {
      item: [[gearItem(7, 1, 7), 1]],
      buy_lv: [1, opensAt('mecha')],
      discount: [[gold, coins(120, opensAt('mecha'))]],
      weekly_purchase: 1,
      weekly_reply: monday,
    },
    10006: supply(crystals),
    10007: supply(pheromone, 19),
    10008: supply(manuals, opensAt('tactics')),
    10009: supply(fuel, opensAt('mounts')),
    10010: supply(serum, opensAt('blood')),
    10015: supply(gears, opensAt('suits')),
    10016: supply(shards, opensAt('stones')),
    10017: supply(drills, opensAt('stones')),
    10018: supply(rods, opensAt('mecha')),
    10019: supply(refitBoxes, opensAt('drones')),
    10020: supply(refitParts, opensAt('refit')),
    10021: supply(tapes, opensAt('souls')),
    10022: {
      item: [[eliteBox, 1]],
      original: [[diamonds, 40]],
      discount: [[diamonds, 30]],
      permanent_purchase: 3,
    },
    10023: { item: [[patrolBox, 1]], discount: [[diamonds, 20]], buy: 1, buy_time: 8 * 3600 },
    10024: { item: [[wages, 4]], discount: [[diamonds, 30]] },
    ...Object.fromEntries(geneGoods.map((goods, i) => [20001 + i, goods])),
  },

  cfg_recharge: {
    1: order('一把钻石', 6, 1, [weekCard, 1]),
    2: order('一袋钻石', 30, 2, [monthCard, 1]),
    3: order('一盒钻石', 60, 3, pack(alloy, 60), pack(samples, 60)),
    4: order('一箱钻石', 120, 4, pack(alloy, 120), pack(samples, 120)),
    5: order('一车钻石', 300, 5, pack(crystals, 300), [storePass, 2]),
    6: order('一仓钻石', 600, 6, pack(crystals, 600), [storePass, 5]),
  },

  cfg_armamentsupply: {
    1: {
      price: 6,
      buy_reward_prop: [[patrolBox, 1, 0]],
      buy_reward_currency: [[diamonds, 20, 0]],
      daily_reward_prop: list([...pack(alloy, 10), 0], [...pack(samples, 5), 1]),
      daily_reward_currency: [[diamonds, 10, 0]],
    },
    2: {
      price: 30,
      buy_reward_prop: [[eliteBox, 1, 0]],
      buy_reward_currency: [[diamonds, 60, 0]],
      daily_reward_prop: list([...pack(alloy, 15), 0], [...pack(crystals, 10), 1]),
      daily_reward_currency: [[diamonds, 20, 0]],
    },
  },
} satisfies Rows;
