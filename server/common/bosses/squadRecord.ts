import type { Game } from '../../game/Game';
import { currentTitles } from '../titles';
import type { BossSquad } from './BossSquad';

/** A squad at a boss as messages show it. */
export function squadRecord(game: Game, { role_id: play_id, life, now, heroes }: BossSquad) {
  const player = game.players.get(play_id);
  const title = player && game.st.table.cfg_title.rows.get(String(currentTitles(player).shown));
  return {
    play_id,
    nickname: player?.nickname ?? '',
    guild: '',
    title: title?.title_path ?? '',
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
