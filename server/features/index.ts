import type { Feature } from '../game/Feature';

/**
 * Features that greet a player before all others, in this order, by the names of their files: what the client makes
 * of one greeting may build on another, as tasks count what is in the bag.
 */
const first = ['login', 'gameMaster', 'bag', 'equipment', 'genes', 'tasks', 'titles', 'heroes', 'stages'];

const places = new Map(first.map((name, place) => [name, place]));

const files = import.meta.glob<Feature>(['./*.ts', './*/index.ts', '!./index.ts', '!./*.test.ts'], {
  eager: true,
  import: 'default',
});

/** Every feature: what a file in this folder, or the `index.ts` of a folder in it, exports as its default. */
export const features: readonly Feature[] = Object.entries(files)
  .map(([file, feature]) => ({ feature, place: places.get(file.split(/[./]+/)[1] ?? '') ?? places.size }))
  .sort((a, b) => a.place - b.place)
  .map(({ feature }) => feature);
