import { tierOf, tiersOf } from '#src/Bus/Active/corps/tiers';
import { corpsCounts } from '#src/Const/corpsCounts';
import { letters } from '../../../content/tables/kit/letters';
import { onDays, runAt, takePart } from '../../common/campaigns';
import { post } from '../../common/letters';
import { serverDays } from '../../common/serverDays';
import { inDays, now } from '../../game/clock';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { kind } from '../../game/kind';
import { listOf } from '../../game/startValues';
import { firstLevel, rankOf, type Standing, standingOn } from './standing';

const campaign = { id: 7, level: firstLevel, runs: onDays([1, 7]) };

/** The runs of the game servers, with the counts that are over. */
const races = kind('corpsRaces', {
  server_id: 0,
  /** In seconds since 1970. */
  since: 0,
  /** More is to be counted. */
  isOpen: true,
  counted: listOf<Standing>({ leader: 0, ranks: {} }),
});
type Race = ReturnType<ReturnType<typeof races>['set']>;

/** Squads race along the main line: three times in a week it is counted who has come how far. */
export default {
  campaigns: [campaign],

  handlers: {
    10470001: (_, client) => {
      const { game, player } = client;
      const { since } = takePart(client, campaign);
      const race = races(game).get(keyOf(player.server_id, since));
      const present = standingOn(game, player.server_id);
      return {
        campaign_info: corpsCounts.map(({ day }, i) => {
          const settled = race?.counted[i];
          const { leader, ranks } = settled ?? present;
          const rank = ranks[player.role_id];
          return {
            time: settled ? 0 : Math.max(0, inDays(since, day) - now()),
            rank: rank ?? 0,
            role_name: game.players.get(leader)?.heroes[0]?.hero_name ?? '',
            state: Number(rank !== undefined),
          };
        }),
      };
    },

    10470003: (_, { player, game }) => ({ rank: rankOf(player, game.players.ofServer(player.server_id)) }),
  },

  everySecond(game) {
    for (const { server_id } of serverDays(game)) {
      const run = runAt({ game, player: { server_id } }, campaign);
      const key = keyOf(server_id, run?.since ?? 0);
      if (run && !races(game).get(key)) races(game).set(key, { server_id, since: run.since });
    }
    for (const race of races(game)) if (race.isOpen) follow(game, race);
  },
} satisfies Feature;

const keyOf = (server_id: number, since: number): string => `${server_id} ${since}`;

/** Counts what is due, also what was while the server was off; a run that has ended before its time isn't counted. */
function follow(game: Game, race: Race): void {
  const { server_id, since, counted } = race;
  for (const { day, activity } of corpsCounts.slice(counted.length)) {
    if (now() < inDays(since, day)) break;
    const standing = standingOn(game, server_id);
    counted.push(standing);
    pay(game, standing, day, activity);
  }
  const run = runAt({ game, player: { server_id } }, campaign);
  race.isOpen = counted.length < corpsCounts.length && (now() < since || run?.since === since);
}

/** Sends everybody who takes part what his place brings. */
function pay(game: Game, { leader, ranks }: Standing, day: number, activity: number): void {
  const tiers = tiersOf(game.st, activity);
  for (const [id, rank] of Object.entries(ranks)) {
    const role_id = Number(id);
    const tier = tiers[tierOf(tiers, role_id === leader, rank)];
    if (!tier) continue;
    const { items } = game.st.getGiftAllItemsAndGenes(tier.awards[0]?.[0]);
    post(game, role_id, {
      config_id: letters.corps,
      content: [String(day), tier.award_name],
      goods: { items },
    });
  }
}
