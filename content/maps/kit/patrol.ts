import { BORN_P_ID, JUMP_P_PREID, M_BORN_P_ID, SPRINT_P_PREID } from '#src/Bus/MapModule/pointIds';
import { duel, entrance } from './duel';
import type { MapDraft, Place } from './MapDraft';

/** How far the squad runs in before its first blow. */
const run = 3;
/** From the middle of a ditch to where one jumps off or lands. */
const bank = 4;

/**
 * The way of a squad that fights wave after wave: along the places and back again, so that the next enemies are never
 * far. Two places that follow each other share a row or a column. Between the second and the third it may jump a ditch.
 * Stages are fought for at the same places.
 */
export function patrol(m: MapDraft, places: readonly Place[], ditch?: Place): void {
  for (const [i, at] of places.entries()) duel(m, at, i);
  const stops = [...places, ...places.slice(1, -1).toReversed()];
  for (const [i, at] of stops.entries()) {
    const [dx, dy] = towards(at, stops.at(i - 1) ?? at);
    m.point(M_BORN_P_ID + i, at);
    for (const side of [-2, -1, 0, 1, 2])
      m.point(SPRINT_P_PREID + i, [at[0] + dx * run + dy * side, at[1] + dy * run + dx * side]);
    // on the way back the places have points of their own
    if (i >= places.length) m.point(BORN_P_ID + i, entrance(at));
    if (!ditch || !places.slice(1, 3).includes(at)) continue;
    const [aside, along] = towards(ditch, at);
    m.point(JUMP_P_PREID + i, [ditch[0] + aside * bank, ditch[1] + along * bank]);
  }
}

/** The next cell on the way along a row or a column. */
const towards = ([x, y]: Place, [toX, toY]: Place): Place => [Math.sign(toX - x), Math.sign(toY - y)];
