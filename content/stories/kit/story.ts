import type { StoryConfig } from '#src/Its/StoryFile';
import { inOrder, type Moment, wait } from './actions';

/** A story: what is hidden meanwhile, and what happens. */
export function story(
  hideObjs: NonNullable<StoryConfig['hideObjs']>,
  moments: readonly Moment[],
): StoryConfig {
  const [first, ...others] = inOrder(moments);
  if (!first) throw new Error('Nothing happens.');
  // the tree has one root
  return { hideObjs, data: others.length > 0 ? { ...wait(0), child: [first, ...others] } : first };
}
