import { cellOf, getClientPosByMapPos, type IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { pick } from '../../common/chance';
import { type Ground, groundOf } from '../../common/maps';
import { mapsOf } from '../../features/city/Maps';
import type { Habit } from '../Habit';
import type { Person } from '../Person';

const outpost = 401001;
/** Milliseconds between two reports of where somebody walks: those of a player's client. */
const stepLength = 100;
/** Cells a second of somebody whose pace isn't known. */
const usualPace = 4;

/** Goes into the city, where somebody is always worth a visit. */
function goOut(self: Person): void {
  if (!self.ask(10130001, { map_id: outpost })) return;
  // nobody sees him come
  const goal = isWatched(self) ? undefined : besideSomebody(groundOf(self.game.st, outpost));
  if (goal) self.ask(10130004, goal);
  self.soon(2, 10, () => lookUp(self));
}

/** Goes to see one of those who live there, stays a while, and goes on to the next; without players about he rests. */
function lookUp(self: Person): void {
  const place = mapsOf(self.game).placeOf(self);
  if (place?.mapId !== outpost) return;
  const ground = groundOf(self.game.st, outpost);
  const goal = isWatched(self) ? besideSomebody(ground) : undefined;
  if (goal) walk(self, ground, place.walker.at, goal);
  self.soon(8, 30, () => lookUp(self));
}

/** Whether a player is in the city. */
const isWatched = ({ game }: Person): boolean => mapsOf(game).hasPlayers(outpost);

/** Walks as a player's client does, which reports each new cell. */
function walk(self: Person, { finder }: Ground, from: IPos, to: IPos): void {
  const maps = mapsOf(self.game);
  const pace = maps.placeOf(self)?.walker.looks.move_speed || usualPace;
  let place = getClientPosByMapPos(from);
  const route = finder.onFindPath(place, getClientPosByMapPos(to)) ?? [];
  const steps = setInterval(() => {
    place = goOn(place, route, (pace * stepLength) / 1000);
    const at = maps.placeOf(self)?.walker.at;
    const cell = cellOf(place);
    if (at && (cell.x !== at.x || cell.y !== at.y)) self.ask(10130004, cell);
    if (!at || route.length === 0) clearInterval(steps);
  }, stepLength);
  steps.unref();
}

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

/** Free cells next to each of those who live here. */
const visited = new WeakMap<Ground, readonly (readonly IPos[])[]>();

function besideSomebody(ground: Ground): IPos | undefined {
  const places = visited.get(ground) ?? placesOf(ground);
  visited.set(ground, places);
  return pick(pick(places) ?? []);
}

function placesOf({ points, finder }: Ground): IPos[][] {
  const hosts = Object.entries(points).flatMap(([id, cells]) => (id.startsWith('441') ? cells : []));
  const near = [-2, -1, 1, 2];
  return hosts.map((host) =>
    near
      .flatMap((dx) => near.map((dy) => ({ x: host.x + dx, y: host.y + dy })))
      .filter(({ x, y }) => finder.isCanReachByIndex(x, y)),
  );
}

/** Between their own affairs people stroll about the outpost, where players meet them. */
export default {
  hears: {
    // comes with each login
    10030001: (_, self) => goOut(self),
  },

  /** Whoever has been elsewhere comes back; who goes does so where players see it. */
  idles(self) {
    if (!mapsOf(self.game).placeOf(self)) goOut(self);
    else if (isWatched(self) && Math.random() < 0.04) self.ask(10130005, {});
  },
} satisfies Habit;
