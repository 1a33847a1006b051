import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { pick } from '../../common/chance';
import { type Ground, groundOf } from '../../common/maps';
import { mapsOf, type Place } from '../../features/city/Maps';
import { once } from '../../game/once';
import type { Habit } from '../Habit';
import type { Person } from '../Person';
import { besides, walk } from '../walk';

const outpost = 401001;
/** Seconds after which somebody looks whether anybody has come. */
const resting = [40, 80] as const;

/** Goes into the city, where somebody is always worth a visit. */
function goOut(self: Person): void {
  if (!self.ask(10130001, { map_id: outpost })) return;
  // nobody sees him come
  const goal = isWatched(self) ? undefined : besideSomebody(groundOf(self.game.st, outpost));
  if (goal) self.ask(10130004, goal);
  const stay = mapsOf(self.game).placeOf(self);
  self.soon(2, 10, () => lookUp(self, stay));
}

/** Goes to see one of those who live there, stays a while, and goes on to the next; without players about he rests. */
function lookUp(self: Person, stay: Place | undefined): void {
  // he has been elsewhere since
  if (!stay || mapsOf(self.game).placeOf(self) !== stay) return;
  const ground = groundOf(self.game.st, outpost);
  const goal = isWatched(self) ? besideSomebody(ground) : undefined;
  const lookOn = () => lookUp(self, stay);
  if (!goal) {
    self.soon(...resting, lookOn);
    return;
  }
  const seconds = walk(self, ground, goal);
  self.soon(seconds + 8, seconds + 30, lookOn);
}

/** Whether a player is in the city. */
const isWatched = ({ game }: Person): boolean => mapsOf(game).hasPlayers(outpost);

/** Free cells next to each of those who live here. */
const placesOf = once((ground: Ground): readonly (readonly IPos[])[] => {
  const hosts = Object.entries(ground.points).flatMap(([id, cells]) => (id.startsWith('441') ? cells : []));
  return hosts.map((host) => besides(ground, host));
});

const besideSomebody = (ground: Ground): IPos | undefined => pick(pick(placesOf(ground)) ?? []);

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
