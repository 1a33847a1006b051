import { expect, it, vi } from 'vitest';
import { strength } from '../../content/tables/kit/growth';
import { startGame } from '../../test/testGame';
import { characterOf } from '../common/characterOf';
import { lettersOf, post } from '../common/letters';
import { readTables } from '../common/tables';
import { Person } from './Person';

it('lets people live where a player has come to, awake in their hours and as strong as their level', () => {
  const at = (day: number, hour: number) => vi.setSystemTime(new Date(2026, 5, day, hour, 30));
  vi.useFakeTimers({ toFake: ['Date'] });
  at(10, 20);
  const { game } = startGame({ nickname: '新兵' }, { st: readTables() });
  const awake = () => [...game.clients].flatMap((client) => (client instanceof Person ? client.player : []));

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
