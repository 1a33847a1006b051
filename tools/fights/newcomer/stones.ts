/*
 * Asks for every hole of every hero, puts a stone into each empty one, and strengthens each filled
 * hole once. `done` spends the time for each success and notes it for the result.
 */
import { stonesOf } from '../../../server/common/stones';
import { holesOf } from '../../../server/features/energyStones/holes';
import { holeCount } from '../../../src/Bus/EnergyStone/stoneRules';
import type { Newcomer } from './Newcomer';
import { takes } from './takes';

/** Opens holes, fills them with what the bag has, and strengthens the weakest first. */
export function growStones(me: Newcomer): boolean {
  const { player } = me;
  let did = false;
  const done = (answer: object | undefined) => {
    if (answer) did = me.spend(takes.learning);
    return Boolean(answer);
  };
  for (const { id: hero_id } of player.heroes) {
    for (let hole_id = 1; hole_id <= holeCount; hole_id++) done(me.ask(10400008, { hero_id, hole_id }));
    for (const { hole_id, stone } of holesOf(player, hero_id)) {
      // `some` stops at the first stone that the hole takes. The bag is read anew for each hole,
      // since the one before may have taken a stone.
      if (!stone) stonesOf(player).bag.some(({ id }) => done(me.ask(10400003, { id, hero_id, hole_id })));
    }
  }
  // Listed after the filling, so that stones set just now are strengthened too.
  const filled = player.heroes.flatMap(({ id: hero_id }) =>
    holesOf(player, hero_id).flatMap(({ hole_id, stone, level }) =>
      stone ? { hero_id, hole_id, level } : [],
    ),
  );
  for (const { hero_id, hole_id } of filled.sort((a, b) => a.level - b.level)) {
    done(me.ask(10400005, { hero_id, hole_id }));
  }
  return did;
}
