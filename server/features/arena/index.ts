import { ECopy } from '#src/Const/ECopy';
import { honour } from '../../../content/tables/kit/goods';
import { keepBusy } from '../../common/busy';
import { buyEntry, entries } from '../../common/entries';
import { neighbour } from '../../common/neighbour';
import { take } from '../../common/offers';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import { remember } from '../../people/memories';
import { duel, wordOf } from './duel';
import { payDays } from './honour';
import { fight, findOpponents, payFights, resultOf, search, stopSearch } from './matches';
import { closeSeasons, listPlaces, placeOf, seasonLength, seasonOf } from './season';
import { scoreOf, standingOf, tierOf } from './standing';

/** Players measure themselves against the others of their server, week by week. */
export default {
  opens: { 392601: [10450002, 10450011, 10450014] },
  handlers: {
    10450001: (_, client) => {
      const { game, player } = client;
      const season = seasonOf(game, player.server_id);
      const due = dueTo(client);
      const { season: own, fights, wins, honour: days } = standingOf(player);
      const isNew = own !== season.begin;
      const rank_score = scoreOf(player, season.begin);
      return {
        ...entries(client, ECopy.Arena),
        enter_time: 0,
        race_data: {
          race_date_begin: season.begin,
          race_date_end: season.begin + seasonLength,
          race_time: isNew ? 0 : fights,
          race_vic_time: isNew ? 0 : wins,
        },
        arena_data: {
          rank: tierOf(game, rank_score).id,
          rank_score,
          rank_num: placeOf(game, season, player),
          last_daily_time: days.day,
          rank_award_flag: due === 0,
          yesterday_award: due,
        },
      };
    },

    10450002: ({ multi_flag }, client) => {
      search(client, multi_flag);
      return {};
    },
    10450003: (_, client) => {
      stopSearch(client);
      return {};
    },
    10450005: (_, client) => ({ war_command: fight(client) }),
    10450006: (_, client) => resultOf(client),
    10450012: (_, client) => {
      stopSearch(client);
      payFights(client);
      return {};
    },

    10450007: (_, client) => {
      const due = dueTo(client);
      take(client, 'arena honour', 'day', due > 0, { items: [[honour, due]] });
      standingOf(client.player).honour.due = 0;
      return {};
    },
    10450013: (_, client) => ({ num: dueTo(client) }),

    10450008: (_, { game, player }) => ({ rank_data: listPlaces(game, seasonOf(game, player.server_id)) }),
    10450009: (_, { game, player }) => {
      const { last, lastEnd } = seasonOf(game, player.server_id);
      return { rank_data: last, end_time: lastEnd };
    },

    10450011: (_, client) => {
      // the client counts the new one itself
      const before = entries(client, ECopy.Arena);
      buyEntry(client, ECopy.Arena);
      return { ...before, enter_time: 0 };
    },

    10450014: ({ friend_id }, client) => {
      const { game, player } = client;
      const other = neighbour(client, friend_id);
      if (other.heroes.length === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
      const { outcome, report, opponent } = duel(game, player, other);
      keepBusy(client);
      remember(game, friend_id, player.role_id, wordOf(outcome));
      return { war_command: report, is_win: outcome, ...opponent };
    },
  },

  welcome: (client) => void dueTo(client),
  arrived: payFights,

  everySecond(game) {
    closeSeasons(game);
    findOpponents(game);
  },
} satisfies Feature;

/** Honour of yesterday that can be claimed now. */
function dueTo({ game, player }: Client): number {
  payDays(game, player, seasonOf(game, player.server_id).begin);
  return standingOf(player).honour.due;
}
