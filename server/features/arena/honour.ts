import { honour } from '../../../content/tables/kit/goods';
import { letters } from '../../../content/tables/kit/letters';
import { post } from '../../common/letters';
import { dayStart, daysBetween } from '../../game/clock';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { scoreOf, standingOf, tierOf } from './standing';

/**
 * Reckons the honour for the days that have ended since the last time. That of yesterday waits to be claimed, all before
 * it comes by letter. Only who has fought in the season gets any.
 */
export function payDays(game: Game, player: PlayerRecord, season: number, today = dayStart()): void {
  const standing = standingOf(player);
  const { day, due } = standing.honour;
  const days = daysBetween(day, today);
  if (days <= 0) return;
  const aDay = standing.season === season ? tierOf(game, scoreOf(player, season)).award : 0;
  const unclaimed = due + (days - 1) * aDay;
  if (day > 0 && unclaimed > 0) {
    post(game, player.role_id, { config_id: letters.honour, goods: { items: [[honour, unclaimed]] } });
  }
  standing.honour = { day: today, due: day > 0 ? aDay : 0 };
}
