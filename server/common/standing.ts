import { firstStage, type PlayerRecord } from '../game/PlayerRecord';

/** Highest level in the squad. */
export function topLevel({ heroes }: Pick<PlayerRecord, 'heroes'>): number {
  return Math.max(0, ...heroes.map(({ grade }) => grade));
}

/** Stages of the main line that are won, the last one of a chapter too. */
export function stagesWon({ customs_id, chapter_won }: PlayerRecord): number {
  return customs_id - firstStage + Number(chapter_won);
}
