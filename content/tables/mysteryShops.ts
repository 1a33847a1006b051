import type { Rows, Written } from '#src/Its/tables';
import items from './items';
import {
  alloy,
  contribution,
  crystals,
  diamonds,
  drills,
  eliteBox,
  experienceCard,
  fuel,
  gears,
  gold,
  honour,
  largeRefitBoxes,
  manuals,
  masterTape,
  orderSlip,
  pheromone,
  reagents,
  refitBoxes,
  refitParts,
  resetBook,
  rods,
  samples,
  serum,
  shards,
  strongPheromone,
  talentGems,
  trainingTicket,
  wages,
} from './kit/goods';
import { coins } from './kit/growth';
import { pack, worthOf } from './kit/offers';
import materials from './materials';
import reagentRows from './reagents';
import tickets from './tickets';

type Goods = Omit<Written<'cfg_mysterystoregoods'>, 'shop'>;
type Price = [currency: number, amount: number];
type Thing = readonly [item: number, count: number, diamonds: number];

const names: { readonly [item: number]: { readonly name: string } } = {
  ...items.cfg_item,
  ...materials.cfg_item,
  ...reagentRows.cfg_item,
  ...tickets.cfg_item,
};

/** Materials that have their use from the level of a shop on, twelve for each. */
const young = [alloy, samples, manuals, pheromone, fuel, serum, ...reagents, ...talentGems];
const grown = [alloy, samples, manuals, pheromone, fuel, serum, gears, shards, drills, rods, refitBoxes];
const old = [alloy, samples, fuel, serum, gears, shards, drills, rods, refitBoxes, refitParts];

/** What is rare everywhere. */
const treasures: Thing[] = [
  [eliteBox, 2, 60],
  [experienceCard, 2, 60],
  [trainingTicket, 3, 60],
  [wages, 8, 60],
];
const forYoung: Thing[] = [...treasures, [strongPheromone, 18, 60], [resetBook, 1, 60]];
const forOld: Thing[] = [...treasures, [masterTape, 10, 60], [largeRefitBoxes, 2, 80]];

/** A lot of a material, worth so many diamonds or one piece of it. */
function lot(material: number, worth: number): Thing {
  const [item, count] = pack(material, worth);
  return [item, count, worthOf(item, count)];
}

const inDiamonds = (worth: number): Price => [diamonds, Math.round(worth)];
const inHonour = (worth: number): Price => [honour, Math.round(worth)];
const inContribution = (worth: number): Price => pack(contribution, worth);
/** What a shop sells for gold takes most of a day's: 115 minutes for 30 diamonds' worth. */
const inGold =
  (level: number) =>
  (worth: number): Price => [gold, 1000 * Math.round(coins((115 * worth) / 30, level) / 1000)];

const plain = ([item, count, worth]: Thing, priceOf: (worth: number) => Price, share = 1): Goods => ({
  name: names[item]?.name ?? '',
  counts: [item, count],
  price: priceOf(share * worth),
});
/** Rare things cost a third less than elsewhere. */
const rare = (thing: Thing, priceOf: (worth: number) => Price): Goods => ({
  ...plain(thing, priceOf, 2 / 3),
  rare: 1,
});

/** Sells each material for gold, and for a little less in diamonds. */
const market = (level: number, sold: readonly number[], treasures: readonly Thing[]): Goods[] => [
  ...treasures.map((thing) => rare(thing, inDiamonds)),
  ...sold.map((item) => plain(lot(item, 30), inGold(level))),
  ...sold.map((item) => plain(lot(item, 30), inDiamonds, 0.8)),
];
/** Sells each material in two sizes, for what else one has earned. */
const club = (priceOf: (worth: number) => Price): Goods[] => [
  ...forYoung.map((thing) => rare(thing, priceOf)),
  ...young.map((item) => plain(lot(item, 20), priceOf)),
  ...young.map((item) => plain(lot(item, 40), priceOf, 0.9)),
];

const shops = [
  { type: 1, lvl: 1, open_lv: 32, shop_name: '黑市', goods: market(32, young, forYoung) },
  { type: 1, lvl: 2, open_lv: 50, shop_name: '黑市二区', goods: market(50, [...grown, crystals], forYoung) },
  {
    type: 1,
    lvl: 3,
    open_lv: 70,
    shop_name: '黑市三区',
    goods: market(70, [...old, crystals, manuals], forOld),
  },
  { type: 2, lvl: 1, open_lv: 32, shop_name: '竞技商店', goods: club(inHonour) },
  { type: 3, lvl: 1, open_lv: 32, shop_name: '兵团专柜', goods: club(inContribution) },
];

/** Where the wandering trader sells, each day something else. */
export default {
  cfg_mysterystore: Object.fromEntries(
    shops.map(({ goods: _, ...shop }, i) => [i + 1, { ...shop, cost_item: [orderSlip, 1] }]),
  ),
  cfg_mysterystoregoods: Object.fromEntries(
    shops.flatMap(({ goods }, i) => goods.map((row, n) => [100 * (i + 1) + n + 1, { ...row, shop: i + 1 }])),
  ),
} satisfies Rows;
