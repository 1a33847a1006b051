import type { StoryConfig } from '#src/Its/StoryFile';

const files = import.meta.glob<StoryConfig>('/content/stories/*.ts', { eager: true, import: 'default' });

/** The stories by their names. */
export const stories = new Map(
  Object.entries(files).map(([path, story]) => [path.replace(/^.*\/|\.ts$/g, ''), story]),
);
