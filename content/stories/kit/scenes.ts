import type { StoryConfig } from '#src/Its/StoryFile';
import { act, end, follow, hero, type Moment } from './actions';
import { bossOf } from './people';
import { story } from './story';

/** From somebody to the camera. */
const [near, wide] = [
  [-4.2, 3.2, -3.8],
  [-8, 7.5, -7.2],
] as const;

/** The camera looks at the squad. */
export const lookAtUs = follow(hero, wide);

/** The camera looks at whoever waits for the fight. */
export const lookAtThem = follow(bossOf(0), wide);

/** The camera goes near a boss. */
export const lookAtBoss = (boss: number) => follow(boss, near);

/** A story before the fight for a stage: everybody already stands there. */
export const beforeFight = (...moments: readonly Moment[]): StoryConfig =>
  story({ hideUI: true }, [lookAtUs, ...moments, end()]);

/** The boss of a chapter speaks before the fight. */
export const bossSpeaks = (chapter: number, ...moments: readonly Moment[]): StoryConfig => {
  const boss = bossOf(10 * chapter);
  return story({ hideUI: true }, [lookAtBoss(boss), act(boss, 'skill1'), ...moments, end()]);
};
