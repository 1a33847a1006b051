import { BORN_P_ID, JUMP_P_PREID, M_BORN_P_ID, SPRINT_P_PREID } from '#src/Bus/MapModule/pointIds';
import type { MapDraft, Place } from './MapDraft';

/** How far the squad runs in before its first blow. */
const run = 3;
/** From the middle of a ditch to where one jumps off or lands. */
const bank = 4;

/**
 * The way of a squad that fights wave after wave: along the places and back again, so that the next enemies are never
 * far. Two places that follow each other share a row or a column. Between the second and the third it jumps a ditch.
 */
export function patrol(m: MapDraft, places: readonly Place[], ditch: Place): void {
  const stops = [...places, ...places.slice(1, -1).toReversed()];
  for (const [i, at] of stops.entries()) {
    const [dx, dy] = towards(at, stops.at(i - 1) ?? at);
    m.point(M_BORN_P_ID + i, at);
    for (const side of [-2, -1, 0, 1, 2])
      m.point(SPRINT_P_PREID + i, [at[0] + dx * run + dy * side, at[1] + dy * run + dx * side]);
    // whoever comes to the map enters it from outside
    const back = i === 0 ? -7 : 7;
    m.point(BORN_P_ID + i, [at[0] + dx * back, at[1] + dy * back]);
    if (!places.slice(1, 3).includes(at)) continue;
    const [aside, along] = towards(ditch, at);
    m.point(JUMP_P_PREID + i, [ditch[0] + aside * bank, ditch[1] + along * bank]);
  }
}

/** The next cell on the way along a row or a column. */
const towards = ([x, y]: Place, [toX, toY]: Place): Place => [Math.sign(toX - x), Math.sign(toY - y)];
