import { afterEach, expect, it, vi } from 'vitest';
import { diamonds } from '../../content/tables/kit/goods';
import { startGame } from '../../test/testGame';
import { lettersOf } from '../common/letters';
import { readTables } from '../common/tables';
import { ErrorCode } from '../game/ErrorCode';

const st = readTables();

afterEach(() => void vi.useRealTimers());

const answers = [
  { id: 1, answer: ['B'], advise: '' },
  { id: 2, answer: ['A', 'C'], advise: '' },
  { id: 3, answer: ['C'], advise: '' },
  { id: 4, answer: [], advise: '晚饭多放点盐' },
  { id: 5, answer: ['A'], advise: '' },
];

function start(grade = 25) {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 1, 12) });
  const client = startGame({ heroes: [{ id: 1, hero_id: 1, grade }] }, { st });
  return {
    client,
    look: () => client.ask(10520001, { id: 1 }),
    send: (answer_list = answers) => client.ask(10520002, { questionnaire_id: 1, answer_list }),
  };
}

it('keeps whole answers, and thanks for them by letter, once', () => {
  const { client, look, send } = start();
  expect(look()?.question).toHaveLength(5);
  const wrong = [
    answers.slice(1),
    answers.with(0, { id: 1, answer: ['Z'], advise: '' }),
    answers.with(1, { id: 2, answer: ['A', 'B', 'C'], advise: '' }),
    answers.with(3, { id: 4, answer: [], advise: '盐'.repeat(71) }),
  ];
  for (const list of wrong) expect(() => send(list)).toThrow(`${ErrorCode.BAD_REQUEST}`);
  // the first answer may have got lost
  expect([send(), send()]).toEqual([{}, {}]);
  const kept = { 2: { chosen: ['A', 'C'] }, 4: { words: '晚饭多放点盐' } };
  expect(client.player).toMatchObject({ survey: { answers: kept } });
  expect(lettersOf(client.player).map(({ goods }) => goods.items?.[0])).toEqual([[diamonds, 50]]);
  expect(look).toThrow(`${ErrorCode.NO_SURVEY}`);
});

it('asks from level 25 on, for two weeks, and says when it is over', () => {
  expect(start(24).look).toThrow(`${ErrorCode.NO_SURVEY}`);
  const { client, send } = start();
  vi.setSystemTime(new Date(2026, 5, 15, 12));
  client.game.beat();
  expect(client.told.find(({ id }) => id === 10520001)?.message).toMatchObject({
    res: { result: ErrorCode.NO_SURVEY },
  });
  expect(send).toThrow(`${ErrorCode.NO_SURVEY}`);
});
