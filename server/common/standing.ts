import { firstStage } from '#src/Const/firstStage';
import type { PlayerRecord } from '../game/PlayerRecord';

/** Highest level in the squad. */
export function topLevel({ heroes }: Pick<PlayerRecord, 'heroes'>): number {
  return Math.max(0, ...heroes.map(({ grade }) => grade));
}

/** How many heroes have reached a level. */
export function heroesFrom({ heroes }: Pick<PlayerRecord, 'heroes'>, level: number): number {
  return heroes.filter(({ grade }) => grade >= level).length;
}

/** Whether so many heroes have reached such a level, as tables write it. */
export function meets(
  player: Pick<PlayerRecord, 'heroes'>,
  [heroes = 0, level = 0]: readonly number[] = [],
): boolean {
  return heroesFrom(player, level) >= heroes;
}

/** Stages of the main line that are won, the last one of a chapter too. */
export function stagesWon({ customs_id, chapter_won }: PlayerRecord): number {
  return customs_id - firstStage + Number(chapter_won);
}
