import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import { RateLimit } from '../RateLimit';
import { newSeed } from './writeReport';

/** By `role_id`. */
const tries = new RateLimit<number>(10, 60_000);

/** The luck of a fight that can be tried at will; whoever is too weak would otherwise draw until he wins. */
export function drawSeed({ player }: Client): number {
  if (!tries.take(player.role_id)) throw new Refusal(ErrorCode.TOO_MANY_REQUESTS);
  return newSeed();
}
