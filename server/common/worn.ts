import { now } from '../game/clock';
import { type GoodsRecord, type PlayerRecord, startingGoods } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** A piece on a hero. */
export interface Worn extends GoodsRecord {
  readonly hid: number;
  readonly pos: number;
}

declare module '../game/part' {
  interface PlayerParts {
    worn: Worn[];
  }
}

/** What the heroes of a player wear. */
export const wornOf = part('worn', listOf<Worn>({ ...startingGoods, hid: 0, pos: 0 }));

/** What one of them wears. */
export function piecesOf(player: PlayerRecord, hid: number): Worn[] {
  return wornOf(player).filter((piece) => piece.hid === hid);
}

/** The same without what has run out. */
export const validPieces = (player: PlayerRecord, hid: number): Worn[] =>
  piecesOf(player, hid).filter(({ valid_time }) => valid_time === 0 || valid_time > now());
