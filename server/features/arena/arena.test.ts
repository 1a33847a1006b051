import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { honour, manuals } from '../../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../../test/testGame';
import { lettersOf } from '../../common/letters';
import { topLevel } from '../../common/standing';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';
import { Person } from '../../people/Person';
import { standingOf } from './standing';

const hero = (id: number, grade: number) => ({ id, hero_id: 1, hero_name: '铁卫', grade });
const st = readTables();

let player: TestClient;
const send = (id: number, request: object = {}): object | undefined => player.ask(id, request);
const info = () => send(10450001);
/** Lets seconds pass; the forty stay away. */
const pass = (seconds: number) => {
  vi.setSystemTime(Date.now() + seconds * 1000);
  player.game.beat();
};
const told = () => player.told.splice(0).map(({ id }) => id);

/** A strong player on a Wednesday, with a weak one and somebody who is asleep. */
beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime(new Date(2026, 5, 10, 12));
  player = startGame({ nickname: '甲', heroes: [hero(1, 40)] }, { st });
  const { game } = player;
  game.change(() => {
    for (const id of [2, 3]) {
      game.players.add({ account_id: id, server_id: 1, nickname: `乙${id}`, heroes: [hero(id, 5)] });
    }
  });
});

afterEach(() => vi.restoreAllMocks());

/** Looks for somebody, and fights him. */
const fight = () => {
  send(10450002, { multi_flag: false });
  pass(3);
  send(10450005);
};

it('settles a fight once, when its report is read, and answers the same again', () => {
  send(10450002, { multi_flag: false });
  expect(told()).toEqual([]);
  pass(3);
  expect(told()).toContain(10450004);
  expect(info()).toMatchObject({ challenge_num: 5, arena_data: { rank_score: 1280 } });
  expect(() => send(10450006)).toThrow(`${ErrorCode.NO_OPPONENT}`);

  const report = send(10450005);
  expect(send(10450005)).toEqual(report);
  // he still watches
  expect(player.player.bag).toEqual([]);
  const result = { is_win: 1, total_score: 1300, level_score: 1399, config_id: 4, add_score: 20 };
  expect(send(10450006)).toMatchObject(result);
  expect(send(10450006)).toMatchObject(result);
  expect(info()).toMatchObject({ challenge_num: 4, race_data: { race_time: 1, race_vic_time: 1 } });
  expect(player.player.bag).toMatchObject([{ base_id: manuals, num: 2 }]);
});

it.each([
  { grade: 0, several: 1, left: [4, 3] },
  { grade: 5, several: 2, left: [3, 1] },
  { grade: 10, several: 3, left: [2, 0] },
])('a fight for several entries counts $several times at grade $grade', ({ grade, several, left }) => {
  player.game.change(() => Object.assign(player.player, { vip_grade: grade }));
  const fightFor = () => {
    send(10450002, { multi_flag: true });
    pass(3);
    send(10450005);
    return info();
  };
  expect(fightFor()).toMatchObject({ challenge_num: left[0], race_data: { race_vic_time: several } });
  expect(send(10450006)).toMatchObject({ add_score: 20 * several });
  expect(player.player.bag).toMatchObject([{ base_id: manuals, num: 2 * several }]);
  // never more than there are
  expect(fightFor()).toMatchObject({ challenge_num: left[1], race_data: { race_time: 5 - (left[1] ?? 0) } });
});

it('pays for a fight whose end the player has not seen when he comes back, once', () => {
  fight();
  const { game } = player;
  const comeBack = () => game.change(() => game.features.forEach(({ arrived }) => void arrived?.(player)));
  comeBack();
  comeBack();
  expect(player.player.bag).toMatchObject([{ base_id: manuals, num: 2 }]);
});

it('ends a fight that takes too long without a winner, and gives a little for it', () => {
  send(10450002, { multi_flag: false });
  player.game.change(() => Object.assign(player.player.heroes[0] ?? {}, { grade: 5 }));
  pass(3);
  send(10450005);
  expect(send(10450006)).toMatchObject({ is_win: 2, total_score: 1040, add_score: 5 });
});

it('takes nothing for an opponent whom the player has turned away from', () => {
  send(10450002, { multi_flag: false });
  pass(3);
  send(10450003);
  expect(() => send(10450005)).toThrow(`${ErrorCode.NO_OPPONENT}`);
  expect(info()).toMatchObject({ challenge_num: 5, race_data: { race_time: 0 } });
});

it('pays yesterday to whoever comes, once, and the days before by letter', () => {
  const letters = () => lettersOf(player.player).map(({ goods }) => goods);
  const day = 86_400;
  fight();
  pass(day);
  expect(info()).toMatchObject({ arena_data: { yesterday_award: 80, rank_award_flag: false } });
  send(10450007);
  send(10450007);
  expect([player.player.assets[honour], letters()]).toEqual([80, []]);
  pass(day);
  expect(send(10450013)).toEqual({ num: 80 });
  pass(2 * day);
  expect(send(10450013)).toEqual({ num: 80 });
  expect(letters()).toEqual([{ items: [[honour, 160]] }]);
});

it('ends the season on Monday at 05:00, with a prize for those who have fought', () => {
  fight();
  const before = send(10450008);
  vi.setSystemTime(new Date(2026, 5, 15, 4, 59, 58));
  pass(1);
  expect(send(10450009)).toMatchObject({ rank_data: [], end_time: 0 });
  pass(2);
  expect(send(10450009)).toMatchObject({ ...before, end_time: Date.now() / 1000 - 1 });
  expect(info()).toMatchObject({ race_data: { race_time: 0 }, arena_data: { rank_score: 1280 } });
  expect(lettersOf(player.player).map(({ config_id }) => config_id)).toEqual([4, 3]);
});

it('fills with the fights of the people, each by his pace', () => {
  // luck that is spread evenly
  let draws = 0;
  vi.spyOn(Math, 'random').mockImplementation(() => (draws++ * 0.618_033_988_75) % 1);
  vi.setSystemTime(new Date(2026, 5, 14, 20));
  player.game.beat();
  for (let minute = 0; minute < 60; minute++) pass(60);
  const fought = [...player.game.clients].flatMap((client) => {
    if (!(client instanceof Person)) return [];
    const { score, fights } = standingOf(client.player);
    return { fights, gain: score - 1000 - 7 * topLevel(client.player), pace: client.character.pace };
  });
  expect(fought.length).toBeGreaterThan(5);
  for (const { fights, gain, pace } of fought) {
    expect(Math.abs(fights - (6.65 * 5 * pace) / 100)).toBeLessThan(1.5);
    expect(Math.abs(gain - 5 * fights)).toBeLessThan(80);
  }
});
