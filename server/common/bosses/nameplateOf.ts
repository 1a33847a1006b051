import type { Game } from '../../game/Game';
import { guildOf } from '../guilds';
import { currentTitles } from '../titles';

export type Nameplate = ReturnType<typeof nameplateOf>;

/** A player who fights, as others see him: his leader stands for him. */
export function nameplateOf(game: Game, play_id: number) {
  const player = game.players.get(play_id);
  const title = player && game.st.table.cfg_title.rows.get(String(currentTitles(player).shown));
  const [leader] = player?.heroes ?? [];
  return {
    play_id,
    nickname: player?.nickname ?? '',
    guild: guildOf(game, play_id)?.name ?? '',
    title: title?.title_path ?? '',
    hero_id: leader?.hero_id ?? 0,
    hero_grade: leader?.grade ?? 0,
  };
}
