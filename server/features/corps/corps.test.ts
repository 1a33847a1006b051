/*
 * Runs the corps race against a faked clock and checks ranks, remaining times and the diamonds
 * sent by letter. `start` sets up one server with six players; a test then moves the clock with
 * `at` and calls `beat`, without which nothing is counted or paid.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { firstStage } from '#src/Const/firstStage';
import { diamonds } from '../../../content/tables/kit/goods';
import { smallStore } from '../../../test/smallStore';
import { startGame } from '../../../test/testGame';
import { orderCampaign } from '../../common/campaigns';
import { lettersOf } from '../../common/letters';
import { serverDays } from '../../common/serverDays';
import { ErrorCode } from '../../game/ErrorCode';
import corps from '.';

afterEach(() => void vi.useRealTimers());

const at = (day: number, hour: number) => vi.setSystemTime(new Date(2026, 5, day, hour));

/** What a count pays: to the first, to whoever has surpassed half of the others, to everybody. */
const tiers = [5, 6, 7].flatMap((activity_id) =>
  [100, 50, 0].map((over, place) => {
    // The award's id is also its amount of diamonds: activity 5 pays 50 to the first, 51 to the
    // upper tier and 52 to the rest.
    const award = 10 * activity_id + place;
    return { type: 1, activity_id, over, award_name: `${over}`, icon_path: '', awards: [[award]] };
  }),
);

const st = smallStore({
  cfg_item: { [diamonds]: {} },
  cfg_general: { 8: { value: 100 } },
  cfg_rankingAward: Object.fromEntries(tiers.map((row, i) => [i + 1, row])),
  cfg_drop: Object.fromEntries(
    tiers.map(({ awards }) => [awards[0]?.[0], { show_item: [[diamonds, awards[0]?.[0] ?? 0]] }]),
  ),
});

/** Stages that the players have won, and their levels: the last two take no part. */
const squads = [
  [20, 31],
  [30, 40],
  [10, 31],
  [5, 31],
  [0, 31],
  [7, 30],
] as const;

function start() {
  vi.useFakeTimers({ toFake: ['Date'] });
  at(1, 12);
  const players = squads.map(([stages, grade], i) => ({
    role_id: i + 1,
    account_id: i + 1,
    server_id: 1,
    customs_id: firstStage + stages,
    heroes: [{ id: i + 1, hero_id: 1, hero_name: `${i + 1}`, grade }],
  }));
  const client = startGame(players[0] ?? {}, { features: [corps], st });
  const { game } = client;
  game.change(() => {
    serverDays(game).set(1, { server_id: 1, since: Date.now() / 1000 });
    for (const player of players.slice(1)) game.players.add(player);
  });
  return {
    beat: () => game.beat(),
    order: (isOpen: boolean) => game.change(() => orderCampaign(game, 7, isOpen)),
    infos: () => client.ask(10470001)?.campaign_info,
    /** Diamonds that each player was sent. */
    sent: () =>
      [...game.players.ofServer(1)].map((player) =>
        lettersOf(player).map(({ goods }) => goods.items?.[0]?.[1]),
      ),
  };
}

it('ranks by stages, counts three times, and pays everybody who takes part, also who is away', () => {
  const { beat, infos, sent } = start();
  beat();
  // The first player has beaten four of the five others, those who take no part included: 0.8
  // cubed times 10000 is 5120. The name is that of the leader, player 2.
  const own = { rank: 5120, role_name: '2', state: 1 };
  const hours = (count: number) => 3600 * count;
  // From noon on the 1st it is 41, 89 and 161 hours to five in the morning on the 3rd, 5th and
  // 8th.
  expect(infos()).toEqual([
    { ...own, time: hours(41) },
    { ...own, time: hours(89) },
    { ...own, time: hours(161) },
  ]);
  at(3, 4);
  beat();
  expect(sent()).toEqual([[], [], [], [], [], []]);
  at(3, 5);
  beat();
  // The second beat must pay nothing, since `counted` already holds this count.
  beat();
  expect(sent()).toEqual([[51], [50], [51], [52], [], []]);
  expect(infos()?.[0]).toEqual({ ...own, time: 0 });

  // the server was off
  at(9, 12);
  // Both missed counts are made up in one beat, although the run itself is over by now.
  beat();
  beat();
  expect(sent()).toEqual([[51, 61, 71], [50, 60, 70], [51, 61, 71], [52, 62, 72], [], []]);
  expect(infos).toThrow(`${ErrorCode.CAMPAIGN_OVER}`);
});

it('counts a race that began while the clock was a day ahead', () => {
  const { beat, sent } = start();
  beat();
  // Day 0 of June is the 31st of May. The race stays open because its beginning lies ahead.
  at(0, 12);
  beat();
  at(3, 5);
  beat();
  expect(sent()[0]).toEqual([51]);
});

it('a run that ends by order is not counted any more, and the next one from its own beginning', () => {
  const { beat, order, sent } = start();
  beat();
  order(false);
  beat();
  at(2, 12);
  order(true);
  beat();
  // The first run's count would have been due on the 3rd, so silence now shows that it was
  // dropped. The second run began at noon on the 2nd and is due two days later, to the hour.
  at(4, 11);
  beat();
  expect(sent()[0]).toEqual([]);
  at(4, 12);
  beat();
  expect(sent()[0]).toEqual([51]);
});
