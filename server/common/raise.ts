import type { Ladder } from '#src/Bus/Common/growth/Ladder';
import type { Tables } from '#tables';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { pay } from './purse';

/** Pays for the next row of a ladder; its id comes back. */
export function raise<Name extends keyof Tables>(client: Client, ladder: Ladder<Name>, id: number): number {
  const { next, price } = ladder.at(client.game.st, id);
  if (!next) throw new Refusal(ErrorCode.HIGHEST);
  pay(client, price);
  return id + 1;
}
