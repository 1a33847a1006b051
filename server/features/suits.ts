import { gainsOf } from '#src/Bus/equipbuild/sets';
import { type Suit, type SuitPiece, suits } from '#src/Bus/equipbuild/suits';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import { Deed, happened } from '../common/deeds';
import { give, pay } from '../common/purse';
import { heroOf } from '../common/squad';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature, Strength } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** How far a hero has brought a part of both suits. */
interface Worked {
  readonly hid: number;
  readonly pos: number;
  general: number;
  elite: number;
}

declare module '../game/part' {
  interface PlayerParts {
    suits: Worked[];
  }
}

const workedOf = part('suits', listOf<Worked>({ hid: 0, pos: 0, general: 0, elite: 0 }));

interface Named {
  readonly hero_id: number;
  /** The row on which the piece stands. */
  readonly parts: number;
}

/** Suits, which heroes work on piece by piece. */
export default {
  opens: { 392002: [10210002, 10210003, 10210004, 10210005] },
  handlers: {
    10210001: (_, { player, game: { st } }) => ({
      list: player.heroes.map(({ id }) => ({
        hero_id: id,
        parts: idsOf(player, st, id, 'general'),
        elite_parts: idsOf(player, st, id, 'elite'),
      })),
    }),
    10210002: (named, client) => upgrade(client, 'general', named),
    10210003: (named, client) => split(client, 'general', named),
    10210004: (named, client) => upgrade(client, 'elite', named),
    10210005: (named, client) => split(client, 'elite', named),
  },

  players: {
    rich: { suits: workedBy(5, { general: 3, elite: 1 }) },
    end: { suits: workedBy(5, { general: 8, elite: 7 }) },
  },

  strength: [strengthBy('general', 'suits'), strengthBy('elite', 'elite')],
} satisfies Feature;

function upgrade(client: Client, suit: Suit, { hero_id, parts }: Named) {
  const { player, game } = client;
  const { price = [], asks, ...piece } = heldPiece(client, suit, hero_id, parts);
  const next = suits[suit].piece(game.st, parts + 1);
  if (!next) throw new Refusal(ErrorCode.HIGHEST);
  const general = idsOf(player, game.st, hero_id, 'general');
  if (asks && !asks.some((id) => general.includes(id))) throw new Refusal(ErrorCode.GENERAL_SUIT_FIRST);
  pay(client, price);
  setLevel(player, suit, hero_id, piece.part, next.level);
  happened(client, Deed.raiseSuit);
  return { hero_id, parts: next.id };
}

/** Takes a piece apart: all that it has cost comes back. */
function split(client: Client, suit: Suit, { hero_id, parts }: Named) {
  const { part, level, returned } = heldPiece(client, suit, hero_id, parts);
  if (level === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
  const worked = workedOf(client.player).find((one) => one.hid === hero_id && one.pos === part);
  if (suit === 'general' && worked?.elite) throw new Refusal(ErrorCode.ELITE_SUIT_FIRST);
  give(client, { items: returned });
  setLevel(client.player, suit, hero_id, part, 0);
  return {};
}

/** The piece that a request names, if the hero's still stands on that row: a second tap finds it gone. */
function heldPiece({ player, game: { st } }: Client, suit: Suit, hid: number, id: number): SuitPiece {
  heroOf(player, hid);
  const piece = piecesOf(player, st, hid, suit).find((one) => one.id === id);
  if (!piece) throw new Refusal(ErrorCode.BAD_REQUEST);
  return piece;
}

function setLevel(player: PlayerRecord, suit: Suit, hid: number, pos: number, level: number): void {
  const worked = workedOf(player);
  const known = worked.find((one) => one.hid === hid && one.pos === pos);
  if (known) known[suit] = level;
  else worked.push({ hid, pos, general: 0, elite: 0, [suit]: level });
}

function idsOf(player: PlayerRecord, st: Lookups, hid: number, suit: Suit): number[] {
  const own = workedOf(player).filter((one) => one.hid === hid);
  const levels = new Map(own.map((worked) => [worked.pos, worked[suit]]));
  return suits[suit].unmade(st).map(({ id, part }) => id + (levels.get(part) ?? 0));
}

const piecesOf = (player: PlayerRecord, st: Lookups, hid: number, suit: Suit): SuitPiece[] =>
  idsOf(player, st, hid, suit).flatMap((id) => suits[suit].piece(st, id) ?? []);

function strengthBy(suit: Suit, about: 'suits' | 'elite'): Strength {
  return {
    about,
    attributes: (player, { id }, st) =>
      workedOf(player).some(({ hid }) => hid === id) ? gainsOf(st, piecesOf(player, st, id, suit)) : [],
  };
}

/** The whole suits of the first heroes. */
function workedBy(heroes: number, levels: Pick<Worked, Suit>): Worked[] {
  const places = Array.from({ length: heroes }, (_, place) => place + 1);
  return places.flatMap((hid) => gearPlaces.map((pos) => ({ hid, pos, ...levels })));
}
