import { beforeEach, expect, it, vi } from 'vitest';
import { manuals } from '../../../content/tables/kit/goods';
import { startGame, type TestClient } from '../../../test/testGame';
import { lettersOf } from '../../common/letters';
import { readTables } from '../../common/tables';
import { ErrorCode } from '../../game/ErrorCode';
import { scoreOf, standingOf } from './standing';

const hero = (id: number, grade: number) => ({ id, hero_id: 1, hero_name: '铁卫', grade });
const st = readTables();

let player: TestClient;
const send = (id: number, request: object = {}): object | undefined =>
  player.game.change(() => player.game.handle(id, request, player));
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

it('settles a fight once, when its report is read, and answers the same again', () => {
  send(10450002, { multi_flag: false });
  expect(told()).toEqual([]);
  pass(3);
  expect(told()).toContain(10450004);
  expect(info()).toMatchObject({ challenge_num: 5, arena_data: { rank_score: 1280 } });
  expect(() => send(10450006)).toThrow(`${ErrorCode.NO_OPPONENT}`);

  const report = send(10450005);
  expect(send(10450005)).toEqual(report);
  const result = { is_win: 1, total_score: 1300, level_score: 1399, config_id: 4, add_score: 20 };
  expect(send(10450006)).toMatchObject(result);
  expect(send(10450006)).toMatchObject(result);
  expect(info()).toMatchObject({ challenge_num: 4, race_data: { race_time: 1, race_vic_time: 1 } });
  expect(player.player.bag).toMatchObject([{ base_id: manuals, num: 2 }]);
});
