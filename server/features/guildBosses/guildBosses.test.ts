/*
 * Plays evenings with a guild boss through, with two players of one guild and one of another.
 * `openEvening` sets the clock and founds the guilds; each test then moves the time, lets seconds
 * pass and checks what the seats are answered or hear. All seats share one game, so the order of
 * joining, leaving and passing time decides the results.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { Office } from '#src/Bus/Guild/GuildConst';
import { contribution, diamonds } from '../../../content/tables/kit/goods';
import { comeBack, letPass, type Seat, startSeveral } from '../../../test/startSeveral';
import { guildOf } from '../../common/guilds';
import { lettersOf } from '../../common/letters';
import { ErrorCode } from '../../game/ErrorCode';
import { found, enter as takeIn } from '../guild/roll';

// the server's own people would join at hours when they are awake
vi.mock('../../people/racers', () => ({ gatherRacers() {}, rememberRace() {} }));

/**
 * The numbers that `type` takes in a boss's entry.
 */
const [waiting, open, killed] = [1, 2, 3];
/** The boss who comes at 20:00. */
const boss = 2;

/** Two players of one guild and one of another, some minutes before a boss comes. */
function openEvening(hour = 19, minute = 58) {
  // Only `Date` is faked; timers stay real. Months count from 0, so this is the tenth of June.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, hour, minute) });
  onTestFinished(() => void vi.useRealTimers());
  const seats = startSeveral(3, 50);
  for (const { client } of seats) vi.spyOn(client, 'mayUse').mockReturnValue(true);
  const [first, second = first, third = first] = seats;
  if (!first || !second || !third) throw new Error('Nobody plays.');
  const { game } = first.client;
  game.change(() => {
    // `enter` puts the second player on the roll without the checks and the joining news of
    // `join`. The founder leads.
    takeIn(game, found(game, '渡口', first.id), second.id, Office.member);
    found(game, '灯塔', third.id);
  });
  const pass = (seconds: number) => letPass(first.client, seconds);
  /** He has just come, and nobody has hit him yet. */
  const waitForBoss = () => {
    // A second past the full minute, because `keepHours` lets the people strike only when `now() %
    // 60` is 0.
    vi.setSystemTime(new Date(2026, 5, 10, 20, 0, 1));
    pass(1);
  };
  return { game, first, second, third, pass, waitForBoss };
}

const join = (seat: Seat) => seat.ask(10300005, { id: boss });
const entryOf = (seat: Seat) => seat.ask(10300001, {})?.list?.find(({ boss_id }) => boss_id === boss);
const earned = ({ client }: Seat) => client.player.assets[contribution] ?? 0;

test('the boss comes at his hour, all guilds hunt him, and everybody who has fought gets his share', () => {
  const { game, first, second, third, pass, waitForBoss } = openEvening();
  expect(entryOf(first)).toMatchObject({ type: waiting, list: [] });
  // Before his hour the boss is away, which refuses a player just as a fall does.
  expect(() => join(first)).toThrow(String(ErrorCode.BOSS_FALLEN));
  waitForBoss();
  expect(first.heard(10300001)).toMatchObject({ list: [{ boss_id: boss, type: open }] });

  join(first);
  join(third);
  expect(first.heard(10300005)).toMatchObject({ role_info: [{ play_id: third.id }] });
  join(second);
  pass(20);
  expect(first.heard(10300001)).toMatchObject({
    list: [
      {
        type: open,
        list: [
          { name: '渡口', people_num: 2 },
          { name: '灯塔', people_num: 1 },
        ],
      },
    ],
  });
  // He leaves before the fall, but his share of the damage stays. That sends his reward down
  // another path than that of the two who remain.
  second.ask(10300006, { id: boss });
  expect(first.heard(10300006)).toEqual({ player_id: second.id });

  while (!first.heard(10300004)) pass(1);
  // The second player has fought too, but wasn't there at the end: his 130 lie in the letter
  // checked below.
  expect([first, second, third].map(earned)).toEqual([130, 0, 130]);
  expect(first.heard(10300004)).toMatchObject({
    contribution: 130,
    faction_gold: 800,
    rank: 1,
    self: { name: '渡口', people_num: 2 },
    killer_goods: [{}, {}],
  });
  expect(third.heard(10300004)).toMatchObject({ faction_gold: 600, rank: 2 });
  expect(lettersOf(second.client.player)).toMatchObject([
    { config_id: 7, content: ['播音员'], goods: { items: expect.arrayContaining([[contribution, 130]]) } },
  ]);
  // The guild gets its 800 for first place once, not for each fighter. `given` rises for both
  // members, also for the one paid by letter.
  expect(guildOf(game, first.id)).toMatchObject({ funds: 800, members: [{ given: 130 }, { given: 130 }] });
  // `payOut` tells those present first and the remaining members afterwards, so he hears of the
  // fall as well.
  expect(second.heard(10300001)).toMatchObject({ list: [{ type: killed, boss_hp: 0 }] });
  expect(entryOf(first)?.list).toHaveLength(2);

  // The clock alone changes the entry, without a second passing in the game: `entryOf` shows the
  // kept ranking only while `hasCome` holds.
  vi.setSystemTime(new Date(2026, 5, 11, 5, 1));
  expect(entryOf(first)).toMatchObject({ type: waiting, list: [] });
  vi.setSystemTime(new Date(2026, 5, 11, 20, 0, 1));
  pass(1);
  expect(entryOf(first)?.type).toBe(open);
});

test('a boss whom nobody has fought leaves when the next day begins, and all members hear of it', () => {
  const { first, pass, waitForBoss } = openEvening();
  waitForBoss();
  expect(first.heard(10300001)).toMatchObject({ list: [{ boss_id: boss, type: open }] });
  // `keepHours` now withdraws the boss. Had a player fought him, `isBegun` would keep him there.
  vi.setSystemTime(new Date(2026, 5, 11, 5));
  first.told.length = 0;
  pass(1);
  // Each boss is told of in a message of its own, so all of them are searched, not just the last.
  const news = first.told.flatMap(({ id, message }) => (id === 10300001 ? [message] : []));
  expect(news).toContainEqual({ list: [expect.objectContaining({ boss_id: boss, type: waiting })] });
});

test('a member cheers for his whole guild, as often as it counts, and only where he fights', () => {
  const { game, first, second, third, pass, waitForBoss } = openEvening();
  waitForBoss();
  game.change(() => Object.assign(first.client.player.assets, { [diamonds]: 1000 }));
  const cheer = (seat: Seat, id = 2) => seat.ask(10300003, { id, boss_id: boss });
  expect(() => cheer(first)).toThrow();
  join(first);
  for (let times = 1; times <= 5; times++)
    expect(cheer(first)).toEqual({ boss_id: boss, times, all_times: times });
  expect(() => cheer(first)).toThrow(String(ErrorCode.HIGHEST));
  // Five cheers cost 300 together, and the refused sixth costs nothing.
  expect(first.client.player.assets[diamonds]).toBe(700);
  // With id 1 he learns the counts without cheering or having joined: `times` is his own,
  // `all_times` that of his guild.
  expect(cheer(second, 1)).toMatchObject({ times: 0, all_times: 5 });
  expect(cheer(third, 1)).toMatchObject({ times: 0, all_times: 0 });
  join(second);
  // more would count for nobody
  game.change(() => Object.assign(second.client.player.assets, { [diamonds]: 1000 }));
  // He fights and has diamonds enough, so it is the five cheers of his guild that stop him.
  expect(() => cheer(second)).toThrow(String(ErrorCode.HIGHEST));
  join(third);
  pass(60);
  // Two squads at one and a half times their strength would make 3 to 1; the bound of 2.6 leaves
  // room for differences between them.
  const [own, other] = entryOf(first)?.list ?? [];
  // two squads with half as much again, against one
  expect((own?.hurt ?? 0) / (other?.hurt ?? 1)).toBeGreaterThan(2.6);
});

test('whoever loses his connection is led back to the fight, until the boss has fallen', () => {
  const { game, first, pass, waitForBoss } = openEvening();
  waitForBoss();
  join(first);
  pass(10);
  const leaveAndComeBack = () => {
    game.leave(first.client);
    pass(2);
    return comeBack(first.client);
  };
  const back = leaveAndComeBack();
  expect(back.heard(10300007)).toMatchObject({ boss: { boss_id: boss }, faction_name: '渡口' });
  join(back);
  // Leaving by request ends the hunt, unlike a broken connection: once `copy` is 0, `brokenOff`
  // finds no boss to lead him back to.
  back.ask(10300006, { id: boss });
  game.leave(back.client);
  expect(leaveAndComeBack().heard(10300007)).toBeUndefined();
});

test('until a player comes, the people wear him down to a third; then he falls, whoever is there', () => {
  const { first, pass } = openEvening(20, 0);
  vi.setSystemTime(new Date(2026, 5, 10, 20, 0));
  pass(1);
  const { init_hp = 1 } = entryOf(first) ?? {};
  // Sixty full minutes at 2% would be more than his whole life, but the people stop once a third
  // or less is left: 33 strikes leave 34%, the next leaves 32%.
  pass(3600);
  expect((entryOf(first)?.boss_hp ?? 0) / (init_hp ?? 1)).toBeCloseTo(1 / 3, 1);
  join(first);
  pass(1);
  // The second before gave him time to strike. `isBegun` looks at the shares, not at who is
  // present, so the fight goes on to its end without him.
  first.ask(10300006, { id: boss });
  pass(200);
  expect(entryOf(first)?.type).toBe(killed);
});
