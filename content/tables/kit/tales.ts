import { regions } from './road/regions';

/** Rows of `cfg_story`. */
export const tales = { firstBoss: 1801, wayHome: 1802 } as const;
const [openings, bosses] = [1810, 1830];

/** The stories of a chapter: before its first stage, and before its boss. The first one opens with talks. */
export const chapterTales = regions.flatMap((_, i) => {
  const chapter = i + 1;
  const boss = { id: bosses + chapter, name: `chapter_${chapter}_boss`, stage: 10 * chapter };
  const opening = { id: openings + chapter, name: `chapter_${chapter}_opening`, stage: 10 * i + 1 };
  return chapter === 1 ? [boss] : [opening, boss];
});

const byStage = new Map<number, number>([
  [3, tales.firstBoss],
  ...chapterTales.map(({ id, stage }): [number, number] => [stage, id]),
]);

/** The story before the fight for a stage, by its number on the whole road. */
export const taleOf = (stage: number): number | undefined => byStage.get(stage);
