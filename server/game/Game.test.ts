import { afterEach, expect, it, vi } from 'vitest';
import { smallStore } from '../../test/smallStore';
import { startGame } from '../../test/testGame';
import { rowOf } from '../common/rowOf';
import { whole } from '../common/whole';
import { ErrorCode } from './ErrorCode';
import type { Feature } from './Feature';
import type { Game } from './Game';

const st = smallStore({ cfg_reagent: { 7: {} }, cfg_functionopen: { 8: { lvl_num: [1, 9] } } });

afterEach(() => vi.restoreAllMocks());

/** Fills everybody's pool. */
const fill = (more: number) => (game: Game) => {
  for (const client of game.clients) {
    client.player.exper_pool += more;
    client.push(10020003, { exper_pool: client.player.exper_pool });
  }
};

it('lets features act by themselves each second, and takes back only what fails', () => {
  const broken: Feature = {
    everySecond(game) {
      fill(100)(game);
      throw new Error('broken');
    },
  };
  const client = startGame({}, { features: [{ everySecond: fill(1) }, broken, { everySecond: fill(10) }] });
  const log = vi.spyOn(console, 'error').mockReturnValue();
  client.game.beat();
  client.game.beat();
  expect(log).toHaveBeenCalledTimes(2);
  expect(client.told.map(({ message }) => message)).toEqual(
    [1, 11, 12, 22].map((exper_pool) => ({ exper_pool })),
  );
  expect(() => client.push(10020003, { exper_pool: 5 })).toThrow('within');
});

it('goes on when nothing can be saved', async () => {
  const client = startGame({}, { features: [{ everySecond: fill(1) }] });
  const { game, player, told } = client;
  const log = vi.spyOn(console, 'error').mockReturnValue();
  await game.store.close();
  game.beat();
  game.leave(client);
  expect(log).toHaveBeenCalledTimes(2);
  expect([player.exper_pool, player.last_seen, told]).toEqual([0, 0, []]);
});

it('answers only who is logged in, unless told otherwise, and only what is open to him and keeps the rules', () => {
  const feature: Feature = {
    opens: { 8: [10060008] },
    openHandlers: { 10000005: () => ({ time: 1 }) },
    handlers: {
      10060008: () => ({}),
      10030003: ({ num }) => {
        whole(num);
        return {};
      },
      10280002: ({ reagent_id }, client) => ({ reagent_id: rowOf(client, 'cfg_reagent', reagent_id).id }),
    },
  };
  const client = startGame({ heroes: [{ grade: 8 }] }, { features: [feature], st });
  const ask = (id: number, request: object) => client.ask(id, request);
  const refusal = (code: ErrorCode) => expect.objectContaining({ code });
  expect(ask(10280002, { reagent_id: 7 })).toEqual({ reagent_id: 7 });
  expect(() => ask(10280002, { reagent_id: 8 })).toThrow(refusal(ErrorCode.BAD_REQUEST));
  for (const num of [0, -5, 1.5, Number.NaN]) {
    expect(() => ask(10030003, { id: 1, num })).toThrow(refusal(ErrorCode.BAD_REQUEST));
  }
  expect(() => ask(10060008, {})).toThrow(refusal(ErrorCode.LEVEL_TOO_LOW));
  client.game.change(() => Object.assign(client.player.heroes[0] ?? {}, { grade: 9 }));
  expect(ask(10060008, {})).toEqual({});
  client.role_id = undefined;
  expect(ask(10000005, {})).toEqual({ time: 1 });
  expect(() => ask(10280002, { reagent_id: 7 })).toThrow(refusal(ErrorCode.NOT_LOGGED_IN));
  expect(() => startGame({}, { features: [feature, feature] })).toThrow('Two features');
});
