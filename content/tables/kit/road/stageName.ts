import { regions } from './regions';

const chapterOf = (n: number): number => Math.ceil(n / 10);
const sectionOf = (n: number): number => ((n - 1) % 10) + 1;

/** Where a stage lies by its number on the whole road, as "1-1". */
export const stagePlace = (n: number): string => `${chapterOf(n)}-${sectionOf(n)}`;

/** The name of a stage by its number on the whole road, as "车坟 1-1". */
export function stageName(n: number): string {
  const section = sectionOf(n);
  const place = section <= 4 ? 0 : section <= 8 ? 1 : 2;
  return `${regions[chapterOf(n) - 1]?.places[place]} ${stagePlace(n)}`;
}
