import { regions } from './regions';

/** The name of a stage by its number on the whole road, as "车坟 1-1". */
export function stageName(n: number): string {
  const [chapter, section] = [Math.ceil(n / 10), ((n - 1) % 10) + 1];
  const place = section <= 4 ? 0 : section <= 8 ? 1 : 2;
  return `${regions[chapter - 1]?.places[place]} ${chapter}-${section}`;
}
