import { topLevel } from '../common/standing';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Levels between two who are company for each other. */
const near = 15;

/** Whether two players are close enough in level to go out together. */
export const isNear = (one: PlayerRecord, other: PlayerRecord): boolean =>
  Math.abs(topLevel(one) - topLevel(other)) <= near;
