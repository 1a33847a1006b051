import type { MapSource } from '../../content/maps/kit/MapSource';

const sources = import.meta.glob<MapSource>('/content/maps/*.ts', { eager: true, import: 'default' });

/** All maps, by their files. */
export const maps = new Map(Object.entries(sources).map(([path, source]) => [path.slice(1), source]));
