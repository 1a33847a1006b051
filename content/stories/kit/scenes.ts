import type { StoryConfig } from '#src/Its/StoryFile';
import { act, end, follow, hero, type Moment, wait } from './actions';
import { bossOf } from './people';
import { story } from './story';

type Way = readonly [x: number, height: number, z: number];

/** From somebody to the camera. The squad looks along z, its enemies look back. */
const ourFaces: Way = [2.4, 4.2, 8.6];
const theirFaces: Way = [-2.6, 6, -9.6];
const face: Way = [-2, 3.6, -8];

/** The camera needs a moment to be there, since a line stops everything. */
const cutTo = (who: number, from: Way): Moment => [wait(0.4), follow(who, from)];

/** The camera looks at the squad. */
const lookAtUs = cutTo(hero, ourFaces);

/** The camera looks at those who wait for the fight. */
export const lookAtThem = cutTo(bossOf(0), theirFaces);

/** The camera goes near a boss. */
export const lookAtBoss = (boss: number): Moment => cutTo(boss, face);

/** A story before the fight for a stage: everybody already stands there. */
export const beforeFight = (...moments: readonly Moment[]): StoryConfig =>
  story({ hideUI: true }, [lookAtUs, ...moments, end()]);

/** The boss of a chapter speaks before the fight. */
export const bossSpeaks = (chapter: number, ...moments: readonly Moment[]): StoryConfig => {
  const boss = bossOf(10 * chapter);
  return story({ hideUI: true }, [lookAtBoss(boss), act(boss, 'skill'), ...moments, end()]);
};
