/*
 * Registers StoryManage as the one module of this feature.
 */
import type { Feature } from '#src/features';
import { StoryManage } from './StoryManage';

export default { modules: [StoryManage] } satisfies Feature;
