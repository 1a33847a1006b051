import type { StoryConfig } from '#src/Its/StoryFile';

const files = import.meta.glob<Readonly<Record<string, StoryConfig>>>('/content/stories/*.ts', {
  eager: true,
});

/** The stories by their names: that of the file, and of the part where a file has several. */
export const stories = new Map(
  Object.entries(files).flatMap(([path, parts]) => {
    const file = path.replace(/^.*\/|\.ts$/g, '');
    return Object.entries(parts).map(([part, story]): [string, StoryConfig] => [
      part === 'default' ? file : `${file}_${part}`,
      story,
    ]);
  }),
);
