import { cellOf, getClientPosByMapPos, type IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import type { Ground } from '../common/maps';
import { mapsOf } from '../features/city/Maps';
import { attempt } from '../game/attempt';
import type { Person } from './Person';

/** Milliseconds between two reports of where somebody walks: those of a player's client. */
const stepLength = 100;
/** Cells a second of somebody whose pace isn't known. */
const usualPace = 4;

/** What reports the steps of somebody who is on his way. */
const steps = new WeakMap<Person, NodeJS.Timeout>();

/**
 * Walks as a player's client does, which reports each new cell, and no longer to where he was going before. Tells how
 * many seconds that takes.
 */
export function walk(self: Person, { finder }: Ground, to: IPos): number {
  clearInterval(steps.get(self));
  const maps = mapsOf(self.game);
  const stay = maps.placeOf(self);
  if (!stay) return 0;
  const { walker } = stay;
  const pace = walker.looks.move_speed || usualPace;
  let place = getClientPosByMapPos(walker.at);
  const route = finder.onFindPath(place, getClientPosByMapPos(to)) ?? [];
  const corners = [place, ...route];
  const length = route.reduce((sum, { x, y }, i) => {
    const before = corners[i];
    return before ? sum + Math.hypot(x - before.x, y - before.y) : sum;
  }, 0);
  const takeStep = (): void => {
    place = goOn(place, route, (pace * stepLength) / 1000);
    const cell = cellOf(place);
    const isHere = maps.placeOf(self) === stay;
    if (!isHere || route.length === 0) clearInterval(timer);
    if (isHere && (cell.x !== walker.at.x || cell.y !== walker.at.y)) self.ask(10130004, cell);
  };
  const timer = setInterval(() => attempt(self.character.name, takeStep), stepLength);
  steps.set(self, timer.unref());
  return length / pace;
}

const near = [-2, -1, 1, 2];

/** Free cells around somebody. */
export const besides = ({ finder }: Ground, { x, y }: IPos): IPos[] =>
  near
    .flatMap((dx) => near.map((dy) => ({ x: x + dx, y: y + dy })))
    .filter((cell) => finder.isCanReachByIndex(cell.x, cell.y));

/** The place after so much of a route, whose passed corners are taken out. */
function goOn(from: IPos, route: IPos[], way: number): IPos {
  const [next] = route;
  if (!next) return from;
  const distance = Math.hypot(next.x - from.x, next.y - from.y);
  if (distance > way) {
    const share = way / distance;
    return { x: from.x + (next.x - from.x) * share, y: from.y + (next.y - from.y) * share };
  }
  route.shift();
  return goOn(next, route, way - distance);
}
