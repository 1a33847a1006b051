import { Dice } from '../../content/maps/kit/dice';
import type { MapDraft, Place, Placed, Strip } from '../../content/maps/kit/MapDraft';
import type { MapSource } from '../../content/maps/kit/MapSource';
import { clearance, footprint, overlap, square } from './footprint';
import { isSoil } from './ground/soil';
import { isIn, type Terrain } from './Terrain';

/** How often a place is looked for. */
const tries = 12;

/** Finds places for what is only said to lie about: off points, steps, pavement and all that stands. */
export function settle(draft: MapDraft, terrain: Terrain, { id }: MapSource): void {
  const dice = new Dice(id);
  const paved = draft.floors.filter(({ ground }) => !isSoil(ground));
  const taken = [
    ...draft.things.map((placed) => footprint(placed, 0.1)),
    ...draft.points.map(({ x, y }) => square(x - 1, y - 1, 3)),
    ...draft.stairs.map(({ rect: [x, y, width, depth] }) => square(x, y, width, depth)),
    ...draft.strips.filter(({ kind }) => kind === 'ditch').flatMap(stretchesOf),
  ];
  for (const { things, rect, count } of draft.scatterings) {
    const [left, top, width, depth] = rect;
    for (let i = 0; i < count; i++) {
      for (let attempt = 0; attempt < tries; attempt++) {
        const at: Place = [dice.between(left, left + width), dice.between(top, top + depth)];
        const placed: Placed = {
          thing: dice.pick(things),
          at,
          yaw: dice.between(0, 360),
          size: dice.between(0.8, 1.2),
          lift: 0,
        };
        const foot = roomFor(placed);
        const level = terrain.heightAt(at);
        const tilts = foot.some((corner) => terrain.heightAt(corner) !== level);
        const grows = !paved.some(({ rect }) => isIn(rect, ...at));
        if (!grows || tilts || taken.some((other) => overlap(other, foot))) continue;
        draft.things.push(placed);
        if (placed.thing.foot) taken.push(footprint(placed, clearance));
        break;
      }
    }
  }
}

/** The ground that a strip takes, from each of its points to the next. */
const stretchesOf = ({ points, width }: Strip): Place[][] =>
  points.slice(1).map(([toX, toY], i) => {
    const [x, y] = points[i] ?? [toX, toY];
    const half = (width * 0.7) / (Math.hypot(toX - x, toY - y) || 1);
    const [aside, along] = [(toY - y) * half, (x - toX) * half];
    return [
      [x - aside, y - along],
      [x + aside, y + along],
      [toX + aside, toY + along],
      [toX - aside, toY - along],
    ];
  });

/** Things that one walks over need room too. */
const roomFor = (placed: Placed): Place[] =>
  placed.thing.foot ? footprint(placed, 0.1) : square(placed.at[0] - 0.2, placed.at[1] - 0.2, 0.4);
