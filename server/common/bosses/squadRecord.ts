import type { Game } from '../../game/Game';
import type { BossSquad } from './BossSquad';
import { nameplateOf } from './nameplateOf';

/** A squad at a boss as messages show it. */
export function squadRecord(game: Game, { role_id: play_id, life, now, heroes }: BossSquad) {
  const { nickname, guild, title } = nameplateOf(game, play_id);
  return {
    play_id,
    nickname,
    guild,
    title,
    role_init_hp: life,
    role_now_hp: now,
    hero_info_list: heroes.map(({ member: { hero, index_id: index }, life: hero_init_hp, now: left }) => ({
      id: hero.id,
      hero_id: hero.hero_id,
      index,
      hero_grade: hero.grade,
      hero_init_hp,
      hero_now_hp: left,
    })),
  };
}
