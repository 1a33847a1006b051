import { merged } from '#src/Bus/Common/goods/merged';
import { fitsHole, holePrice, levelPrice, partOf, stoneGains } from '#src/Bus/EnergyStone/stoneRules';
import { Deed, happened } from '../../common/deeds';
import { give, pay } from '../../common/purse';
import { heroOf } from '../../common/squad';
import { remainsOf, type StoneRecord, stoneBag, stonesOf, takeStones } from '../../common/stones';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import { type HoleRecord, openHole, openHoles, told, wornBy } from './holes';
import { players } from './players';

/** Qualities up to which new stones can be broken down. */
const choices = [1, 2, 3, 4];

/** Energy stones: their bag, and the holes in which heroes wear them. */
export default {
  opens: { 392011: [10400002, 10400003, 10400004, 10400005, 10400006, 10400008, 10400009] },
  handlers: {
    10400001: (_, client) => stoneBag(client),

    10400002: ({ id_list }, client) => {
      const stones = takeStones(client, id_list);
      check(stones.length > 0);
      give(client, { items: merged(stones.flatMap(({ item_id }) => remainsOf(client.game.st, item_id))) });
      return { stone_list: stonesOf(client.player).bag };
    },

    10400003: ({ id, hero_id, hole_id }, client) => {
      const hole = holeAt(client, hero_id, hole_id);
      check(hole.stone === null);
      const bag_stone = putIn(client, hero_id, hole, id);
      return { bag_stone, ...after(client, hero_id, hole) };
    },

    10400004: ({ id, hero_id, hole_id }, client) => {
      const hole = holeAt(client, hero_id, hole_id);
      const bag_stone = hole.stone;
      check(bag_stone !== null);
      putIn(client, hero_id, hole, id);
      stonesOf(client.player).bag.push(bag_stone);
      return { bag_stone, ...after(client, hero_id, hole) };
    },

    10400005: ({ hero_id, hole_id }, client) => {
      const { st } = client.game;
      const hole = holeAt(client, hero_id, hole_id);
      check(hole.stone !== null);
      const price = levelPrice(st, told(st, hole));
      if (!price) throw new Refusal(ErrorCode.HIGHEST);
      pay(client, price);
      hole.level += 1;
      happened(client, Deed.raiseStone);
      return {};
    },

    /** The way out is never closed: a full bag takes it all the same. */
    10400006: ({ hero_id, hole_id }, client) => {
      const hole = holeAt(client, hero_id, hole_id);
      const bag_stone = hole.stone;
      check(bag_stone !== null);
      hole.stone = null;
      stonesOf(client.player).bag.push(bag_stone);
      return { bag_stone, combination_info: wornIn(client, hero_id).combination_info };
    },

    10400007: (_, client) => ({ energy_list: client.player.heroes.map(({ id }) => wornIn(client, id)) }),

    10400008: ({ hero_id, hole_id }, client) => {
      const holes = openHoles(client.player, heroOf(client.player, hero_id).id);
      check(partOf(hole_id) !== undefined && holes.every((hole) => hole.hole_id !== hole_id));
      const price = holePrice(client.game.st, holes.length);
      if (!price) throw new Refusal(ErrorCode.HIGHEST);
      pay(client, price);
      openHole(holes, hole_id);
      return {};
    },

    10400009: ({ auto_decompose, rare }, { player }) => {
      check(choices.includes(rare));
      Object.assign(stonesOf(player), { breaksDown: auto_decompose, upTo: rare });
      return { auto_decompose, rare };
    },
  },

  players,

  strength: {
    about: 'stones',
    attributes: (player, { id }, st) => stoneGains(st, wornBy(st, player, id)),
  },
} satisfies Feature;

function check(isAllowed: boolean): asserts isAllowed {
  if (!isAllowed) throw new Refusal(ErrorCode.BAD_REQUEST);
}

const wornIn = ({ game, player }: Client, hid: number) => wornBy(game.st, player, hid);

/** An open hole of a hero. */
function holeAt({ player }: Client, hid: number, hole_id: number): HoleRecord {
  const hole = openHoles(player, heroOf(player, hid).id).find((one) => one.hole_id === hole_id);
  check(hole !== undefined);
  return hole;
}

/** Puts a stone of the bag into a hole. */
function putIn(client: Client, hid: number, hole: HoleRecord, id: number): StoneRecord {
  const [stone] = takeStones(client, [id]);
  check(stone !== undefined);
  const fits = fitsHole(client.game.st, wornIn(client, hid).stone_list, hole.hole_id);
  if (!fits(stone.item_id)) throw new Refusal(ErrorCode.STONE_UNFIT);
  hole.stone = stone;
  return stone;
}

/** What has come of a hole and its hero. */
const after = (client: Client, hid: number, hole: HoleRecord) => ({
  hole_stone: told(client.game.st, hole),
  combination_info: wornIn(client, hid).combination_info,
});
