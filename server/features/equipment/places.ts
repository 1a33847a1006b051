import { firstRow, forgeLadder } from '#src/Bus/Forge/forgeLadder';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { Deed, happened } from '../../common/deeds';
import { raise } from '../../common/raise';
import { heroOf } from '../../common/squad';
import { validPieces } from '../../common/worn';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers, Strength } from '../../game/Feature';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';
import { listOf } from '../../game/startValues';

/** How far a place of a hero is strengthened; whatever he wears there has it. */
interface Strengthened {
  readonly hid: number;
  readonly pos: number;
  /** Row of `cfg_itemequipstrengthen`. */
  row: number;
}

declare module '../../game/part' {
  interface PlayerParts {
    strengthened: Strengthened[];
  }
}

const strengthenedOf = part('strengthened', listOf<Strengthened>({ hid: 0, pos: 0, row: 0 }));

/** Strengthens the places in which heroes wear something. */
export const placeHandlers = {
  10060008: ({ hid, pos }, client) => {
    const { grade } = heroOf(client.player, hid);
    const { player, game } = client;
    const row = rowAt(player, game.st, hid, pos);
    const needed = forgeLadder.at(game.st, row).now?.level_limit ?? 0;
    if (grade < needed) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
    const strong_id = raise(client, forgeLadder, row);
    const place = placeOf(player, hid, pos);
    if (place) place.row = strong_id;
    else strengthenedOf(player).push({ hid, pos, row: strong_id });
    happened(client, Deed.strengthen);
    return { hid, pos, strong_id };
  },
} satisfies Handlers;

export const placeStrength: Strength = {
  about: 'strengthen',
  attributes: (player, { id }, st) =>
    validPieces(player, id).flatMap(({ pos }) => forgeLadder.at(st, rowAt(player, st, id, pos)).gives),
};

/** A place that has been strengthened. */
export const placeOf = (player: PlayerRecord, hid: number, pos: number): Strengthened | undefined =>
  strengthenedOf(player).find((place) => place.hid === hid && place.pos === pos);

/** Row of the strengthening of a place; 0 for places that have none. */
export const rowAt = (player: PlayerRecord, st: Lookups, hid: number, pos: number): number =>
  placeOf(player, hid, pos)?.row ?? firstRow(st, pos);

/** Makes rows of what was written down by level alone. */
export function settlePlaces({ player, game: { st } }: Client): void {
  for (const place of strengthenedOf(player)) {
    const first = firstRow(st, place.pos);
    if (place.row < first) place.row += first;
  }
}
