import type { Lookups } from '#src/Bus/Store/Lookups';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import {
  alloy,
  crystals,
  drills,
  droneKits,
  eliteBox,
  fuel,
  gears,
  gold,
  jungleTicket,
  largeRefitBoxes,
  manuals,
  masterTape,
  mediumRefitBoxes,
  minutesOfWages,
  passes,
  patrolBox,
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
  tapes,
  trainingTicket,
  wages,
} from '../../content/tables/kit/goods';
import { coins, gearItem } from '../../content/tables/kit/growth';
import { mountKey } from '../../content/tables/kit/mounts';
import { forge } from '../common/bag';
import { listed } from '../common/listed';
import { manyOf } from '../common/offers';
import { give } from '../common/purse';
import { moveStacks, Place, takeStack, tidy } from '../common/stacks';
import { topLevel } from '../common/standing';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';

/** Type of package of which the player chooses one thing. */
const choice = 3;

const goods = (...all: readonly (readonly [base_id: number, num?: number])[]) =>
  all.map(([base_id, num = 1]) => ({ base_id, num }));

/** Every piece of a tier and quality. */
const gear = (tier: number, rare: number) =>
  gearPlaces.map((position) => ({ base_id: gearItem(tier, rare, position) }));

/** Enough alike to make a better one: helmets and rings. */
const alike = (tier: number) =>
  [gearItem(tier, 3, 2), gearItem(tier, 4, 10)].flatMap((base_id) => [{ base_id }, { base_id }, { base_id }]);

/** Items in the bag and in the warehouse. */
export default {
  handlers: {
    10030003: ({ id, num }, client) => {
      const { base_id } = takeStack(client, id, num);
      const price = client.game.st.GetItemData(base_id)?.price;
      if (!price) throw new Refusal(ErrorCode.NOT_FOR_SALE);
      const [currency, each] = price;
      give(client, { items: [[currency, each * num]] });
      return {};
    },

    10030004: ({ id }, client) => {
      const { st } = client.game;
      const stack = client.player.bag.find((one) => one.id === id);
      if (!st.GetItemData(stack?.base_id)?.put_entrepot) throw new Refusal(ErrorCode.NOT_TO_USE);
      moveStacks(client, Place.bag, Place.warehouse, (one) => one === id);
      return {};
    },

    10030005: (_, client) => {
      for (const place of [Place.bag, Place.warehouse]) tidy(client, place);
      return {};
    },

    10030006: ({ id }, client) => {
      moveStacks(client, Place.warehouse, Place.bag, (one) => one === id);
      return {};
    },

    10030007: ({ id, use_num, select_id }, client) => {
      const { base_id } = takeStack(client, id, use_num);
      const goods =
        base_id === wages
          ? { items: [[gold, coins(minutesOfWages * use_num, topLevel(client.player))] as const], genes: [] }
          : contentsOf(client.game.st, base_id, select_id, use_num);
      give(client, goods);
      return listed(goods);
    },
  },

  welcome(client) {
    const { game, player } = client;
    const { bag, warehouse } = player;
    // pieces that were written down by their item alone
    for (const stack of [...bag, ...warehouse]) {
      if (stack.score === 0) Object.assign(stack, forge(game.st, stack.base_id));
    }
    client.push(10030001, { bag_msg: bag, entrepot_msg: warehouse });
  },

  players: {
    hour: {
      bag: [
        ...gear(3, 3),
        ...alike(3),
        ...goods([alloy, 240], [samples, 90], [pheromone, 30], [patrolBox, 6]),
      ],
    },
    rich: {
      bag: [
        ...gear(8, 4),
        ...gear(8, 5),
        ...alike(8),
        ...goods([alloy, 9800], [gears, 600], [crystals, 240], [samples, 3200], [manuals, 90], [serum, 160]),
        ...goods([pheromone, 260], [strongPheromone, 40], [fuel, 200], [refitParts, 900], [mountKey(5), 1]),
        ...goods([refitBoxes, 90], [mediumRefitBoxes, 12], [largeRefitBoxes, 2]),
        ...goods(...droneKits.map((kit) => [kit, 3] as const)),
        ...goods([rods, 60]),
        ...goods([eliteBox, 3], [patrolBox, 16], [trainingTicket, 2]),
        ...goods([shards, 900], [drills, 12]),
        ...goods([jungleTicket, 2], ...passes.map((pass) => [pass, 5] as const)),
        ...goods([resetBook, 2], ...[...talentGems, ...reagents].map((item) => [item, 5] as const)),
      ],
      warehouse: goods([alloy, 9999], [gears, 999]),
    },
    end: {
      bag: [
        ...gear(13, 6),
        ...alike(13),
        ...goods(
          [alloy, 99_999],
          [gears, 9999],
          [crystals, 9999],
          [samples, 99_999],
          [manuals, 9999],
          [serum, 999],
        ),
        ...goods([pheromone, 9999], [strongPheromone, 999], [shards, 9999], [drills, 99]),
        ...goods([fuel, 999], [refitParts, 9999]),
        ...goods([refitBoxes, 900], [mediumRefitBoxes, 90], [largeRefitBoxes, 40]),
        ...goods(...droneKits.map((kit) => [kit, 5] as const)),
        ...goods([tapes, 9999], [masterTape, 999], [rods, 9999]),
        ...goods([resetBook, 9], ...[...talentGems, ...reagents].map((item) => [item, 99] as const)),
      ],
    },
  },
} satisfies Feature;

/** What so many gifts of a kind hold; of a choice only the chosen item. */
function contentsOf(st: Lookups, gift: number, chosen: number, times: number) {
  const drop = st.GetItemData(gift)?.dropid;
  const { items = [], genes = [] } = st.getGiftAllItemsAndGenes(drop);
  const isChoice = st.getGiftType(drop) === choice;
  const isMine = ([id]: readonly [number, ...unknown[]]) => !isChoice || id === chosen;
  const contents = { items: items.filter(isMine), genes: genes.filter(isMine) };
  if (contents.items.length + contents.genes.length === 0) throw new Refusal(ErrorCode.NOT_TO_USE);
  return manyOf(contents, times);
}
