import type { Payload, vorlane_pt } from '#messages';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import { gearPlaces, mecha, pet } from '../../../content/tables/kit/gearParts';
import { forge } from '../../common/bag';
import { Deed, happened } from '../../common/deeds';
import { changeIncome } from '../../common/idleBox';
import { attributesOf, scoreOf, skillsOf } from '../../common/pieces';
import { pay } from '../../common/purse';
import { heroOf, listAttributes } from '../../common/squad';
import { Place, putPieces, takeStack } from '../../common/stacks';
import { strengthOf } from '../../common/strength';
import { piecesOf, validPieces, type Worn, wornOf } from '../../common/worn';
import type { Client } from '../../game/Client';
import { now, secondsADay } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers, Strength } from '../../game/Feature';
import type { GoodsRecord, HeroRecord, PlayerRecord } from '../../game/PlayerRecord';
import { placeOf, rowAt } from './places';

/** Every place in which a hero wears something. */
const places = [pet, ...gearPlaces, mecha];

/** Puts things on heroes and takes them off. */
export const gearHandlers = {
  10020002: ({ hid }, { game, player }) => {
    const strength = strengthOf(game, player, heroOf(player, hid));
    const equip_list = piecesOf(player, hid).map((piece) => panelEntry(player, game.st, piece));
    return {
      heropanel: { power: strength.power },
      att_list: listAttributes(strength),
      equip_list,
      highatt_num: topAttributes(player, hid),
    };
  },

  10020007: (_, { player }) => ({
    hero_equip_score: player.heroes.map(({ id }) => ({
      hid: id,
      equip_score: piecesOf(player, id).map(({ pos, score }) => ({ pos, score })),
    })),
  }),

  10060001: ({ hid, eid }, client) => {
    changeGear(client, () => wear(client, heroOf(client.player, hid), eid));
    return {};
  },

  10060002: ({ pos, hid }, client) => {
    const piece = piecesOf(client.player, hid).find((worn) => worn.pos === pos);
    if (!piece) throw new Refusal(ErrorCode.BAD_REQUEST);
    changeGear(client, () => takeOff(client, piece));
    return { eid: piece.id };
  },

  10060003: ({ hid }, client) => {
    const hero = heroOf(client.player, hid);
    changeGear(client, () => {
      for (const pos of places) {
        const best = bestFor(client, hero, pos);
        const worn = validPieces(client.player, hid).find((piece) => piece.pos === pos);
        if (best && best.score > (worn?.score ?? 0)) wear(client, hero, best.id);
      }
    });
    return {};
  },

  10060007: ({ hid }, client) => {
    heroOf(client.player, hid);
    const { player, game } = client;
    return {
      equip_list: piecesOf(player, hid).map(({ base_id, pos }) => ({ item_id: base_id, pos })),
      pos_strong: places
        .map((pos) => ({ pos, strong_id: rowAt(player, game.st, hid, pos) }))
        .filter(({ strong_id }) => strong_id > 0),
    };
  },

  10060011: ({ id }, { player }) => {
    const piece = [...player.bag, ...wornOf(player)].find((one) => one.id === id);
    const end = piece?.valid_time ?? 0;
    return { is_activity: end > 0 ? 1 : 0, time: Math.max(0, end - now()) };
  },

  10060012: ({ only_id, item_id }, client) => {
    const { player, game } = client;
    const piece = [...player.bag, ...wornOf(player)].find(({ id }) => id === only_id);
    const goods = game.st.table.cfg_marketItemgene.rows.get(String(item_id));
    const days = game.st.GetItemData(piece?.base_id)?.activation_time;
    const price = goods?.discount[0];
    if (!piece || !days || !price || goods.item?.[0]?.[0] !== piece.base_id) {
      throw new Refusal(ErrorCode.BAD_REQUEST);
    }
    pay(client, [price]);
    changeGear(client, () => {
      piece.valid_time = Math.max(now(), piece.valid_time) + days * secondsADay;
    });
    if (player.bag.includes(piece)) client.push(10030002, { goods_msg: [piece], location: Place.bag });
    return {};
  },
} satisfies Handlers;

export const gearStrength: Strength = {
  about: 'gear',
  attributes: (player, { id }, st) => [
    ...gearOn(player, id).flatMap((piece) => attributesOf(st, piece)),
    ...masterOf(st, topAttributes(player, id)),
  ],
  skills: (player, { id }, st) =>
    gearOn(player, id).flatMap((piece) => skillsOf(st, piece).map((skill): [number, number] => [skill, 1])),
};

/** Makes of what was written down by item alone what the tables say. */
export function settleGear({ player, game: { st } }: Client): void {
  for (const piece of wornOf(player)) {
    if (piece.score > 0) continue;
    Object.assign(piece, forge(st, piece.base_id));
    piece.score = scoreOf(st, piece);
  }
}

/** Pets bring in experience while they are worn. */
const changeGear = ({ game, player }: Client, change: () => void): void =>
  changeIncome(game, [player.role_id], change);

/** Puts a piece of the bag on a hero; what he wore there takes its room. */
function wear(client: Client, hero: HeroRecord, eid: number): void {
  const { player, game } = client;
  const { base_id } = player.bag.find(({ id }) => id === eid) ?? {};
  const gear = game.st.getEquipItem(base_id);
  if (!gear) throw new Refusal(ErrorCode.BAD_REQUEST);
  if (hero.grade < gear.equip_lvl) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  const piece = takeStack(client, eid, 1);
  const old = piecesOf(player, hero.id).find(({ pos }) => pos === gear.parts);
  if (old) takeOff(client, old);
  const days = game.st.GetItemData(base_id)?.activation_time;
  // its time begins when it is worn for the first time
  const valid_time = piece.valid_time || (days ? now() + days * secondsADay : 0);
  wornOf(player).push({ ...piece, num: 1, valid_time, wasWorn: true, hid: hero.id, pos: gear.parts });
  if (!piece.wasWorn) happened(client, Deed.wear);
}

function takeOff(client: Client, piece: Worn): void {
  const { hid, pos, ...goods } = piece;
  const worn = wornOf(client.player);
  worn.splice(worn.indexOf(piece), 1);
  putPieces(client, [goods]);
}

/** The best piece of the bag that a hero may wear in a place. */
function bestFor(
  { player, game: { st } }: Client,
  { grade }: HeroRecord,
  pos: number,
): GoodsRecord | undefined {
  return player.bag
    .filter(({ base_id, valid_time }) => {
      const gear = st.getEquipItem(base_id);
      return gear?.parts === pos && gear.equip_lvl <= grade && (valid_time === 0 || valid_time > now());
    })
    .sort((a, b) => b.score - a.score)[0];
}

/** What counts as gear; armour is a way to grow of its own. */
const gearOn = (player: PlayerRecord, hid: number): Worn[] =>
  validPieces(player, hid).filter(({ pos }) => pos !== mecha);

const topAttributes = (player: PlayerRecord, hid: number): number =>
  piecesOf(player, hid).reduce((sum, { high_arr }) => sum + high_arr.length, 0);

/** What the master of gear adds for so many top attributes. */
function masterOf(st: Lookups, top: number): Pairs {
  const levels = [...st.table.cfg_itemequiphigh.rows.values()];
  return levels.findLast(({ count }) => count <= top)?.attribute_high ?? [];
}

function panelEntry(player: PlayerRecord, st: Lookups, piece: Worn): Payload<vorlane_pt.Pt_EquipList> {
  const { id, base_id, pos, hid, high_arr, refine_attr, score } = piece;
  return {
    id,
    item_id: base_id,
    pos,
    strg_num: placeOf(player, hid, pos)?.row ?? 0,
    att_list: high_arr.map(({ attr_id, attr_val }) => ({ att_id: attr_id, att_value: attr_val })),
    refine_attr,
    score,
    skill_list: skillsOf(st, piece),
  };
}
