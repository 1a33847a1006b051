import { beforeEach, expect, it, vi } from 'vitest';
import { strength } from '../../content/tables/kit/growth';
import { startGame } from '../../test/testGame';
import { characterOf } from '../common/characterOf';
import { lettersOf, post } from '../common/letters';
import { serverDays } from '../common/serverDays';
import { topLevel } from '../common/standing';
import { readTables } from '../common/tables';
import type { Game } from '../game/Game';
import { Person } from './Person';

const at = (day: number, hour: number) => vi.setSystemTime(new Date(2026, 5, day, hour, 30));
const awakeIn = (game: Game) => [...game.clients].filter((client) => client instanceof Person);

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  at(10, 20);
});

it('lets people live where a player has come to, awake in their hours and as strong as their level', () => {
  const { game } = startGame({ nickname: '新兵' }, { st: readTables() });
  const awake = () => awakeIn(game).map(({ player }) => player);

  for (let i = 0; i < 20; i++) game.beat();
  const evening = awake();
  expect(evening.length).toBeGreaterThan(8);
  const strong = evening.filter(({ heroes }) => heroes.length > 3);
  for (const { nickname, heroes, fighting } of strong) {
    const level = heroes[0]?.grade ?? 0;
    expect(fighting / heroes.length / strength(level), nickname).toBeCloseTo(0.94, 1);
  }

  // who hasn't been awake yet is as strong, for the rolls of guilds
  const people = game.players.ofServer(1).filter(characterOf);
  expect(people.filter(({ fighting }) => fighting > 0)).toHaveLength(40);

  game.change(() => {
    for (const { role_id } of people) post(game, role_id, {});
  });
  at(11, 3);
  game.beat();
  expect(awake()).toEqual([]);
  expect(game.players.ofServer(1)).toHaveLength(41);

  at(11, 20);
  for (let i = 0; i < 20; i++) game.beat();
  expect(awake().length).toBeGreaterThan(8);
  expect(awake().flatMap(lettersOf)).toEqual([]);
});

it('has people train only on days on which somebody plays, and leaves company for each level', () => {
  const client = startGame({}, { st: readTables() });
  const { game } = client;
  const levels = () => game.players.ofServer(1).filter(characterOf).map(topLevel);
  const passEvening = () => {
    for (let i = 0; i < 40; i++) game.beat();
  };
  passEvening();
  const first = levels();

  game.clients.delete(client);
  at(100, 20);
  passEvening();
  expect(levels()).toEqual(first);

  game.clients.add(client);
  game.beat();
  expect(serverDays(game).get(1)).toMatchObject({ days: 2 });
  game.change(() => Object.assign(serverDays(game).get(1) ?? {}, { days: 200 }));
  for (const hour of [8, 13, 20, 23]) {
    at(101, hour);
    passEvening();
  }
  for (const level of [30, 60, 90, 120]) {
    expect(levels().filter((one) => Math.abs(one - level) <= 15).length, `near ${level}`).toBeGreaterThan(3);
  }
});

it('lets people get up anew whose login could not be saved', () => {
  const { game } = startGame({}, { st: readTables() });
  game.beat();
  const failed = () => {
    game.beat();
    throw new Error('The disk is full.');
  };
  expect(() => game.change(failed)).toThrow('full');
  at(10, 21);
  for (let i = 0; i < 20; i++) game.beat();
  expect(awakeIn(game).length).toBeGreaterThan(8);
  expect(awakeIn(game).filter(({ role_id }) => role_id === undefined)).toEqual([]);
});
