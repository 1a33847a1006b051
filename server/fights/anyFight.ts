import { byLevel, strength, worth } from '../../content/tables/kit/growth';
import { type Member, squadOf } from '../common/squad';
import type { Game } from '../game/Game';
import { startingPlayer } from '../game/PlayerRecord';
import { startingParts } from '../game/part';
import { type Report, writeReport } from './writeReport';

/** A squad out of nothing: classes, the leader first, at one level. */
export interface Squad {
  readonly classes: readonly number[];
  readonly level: number;
  /** Share of the strength that heroes of the level should have; all of it without one. */
  readonly share?: number | undefined;
}

/** Any fight at all, for those who develop the game. */
export interface AnyFight {
  readonly map: number;
  readonly place?: number | undefined;
  readonly own: Squad;
  /** Monsters by their ids, or another squad. */
  readonly enemy: readonly number[] | Squad;
  readonly seed?: number | undefined;
  /** Notes what each command did. */
  readonly log?: boolean | undefined;
}

/** `reportOf(game, { map: 403105, own: { classes: [1, 5, 2], level: 20 }, enemy: [600803, 600803] })` */
export function reportOf(game: Game, { map: mapId, place, own, enemy, seed, log = false }: AnyFight): Report {
  return writeReport(game.st, {
    mapId,
    withLog: log,
    heroes: heroesOf(game, own, 1),
    enemies: 'classes' in enemy ? heroesOf(game, enemy, 11) : enemy,
    ...(place !== undefined && { place }),
    ...(seed !== undefined && { seed }),
  });
}

/** Heroes with all the strength of their level; their ids count from `firstId`. */
export function heroesOf(
  { st, features }: Pick<Game, 'st' | 'features'>,
  squad: Squad,
  firstId = 1,
): Member[] {
  const { classes, level, share = 1 } = squad;
  const byGear = share * strength(level) - strength(1) * byLevel(level);
  const geared = { strength: { attributes: () => worth(byGear) } };
  const heroes = classes.map((hero_id, i) => ({
    id: firstId + i,
    hero_id,
    hero_name: st.GetHeroData(hero_id)?.name ?? '',
    grade: level,
  }));
  return squadOf({ st, features: [...features, geared] }, { ...startingPlayer, ...startingParts, heroes });
}
