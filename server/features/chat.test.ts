import { expect, it, vi } from 'vitest';
import type { Requests } from '#messages';
import { startGame, type TestClient } from '../../test/testGame';
import { readTables } from '../common/tables';
import { ErrorCode, Refusal } from '../game/ErrorCode';

const st = readTables();
const speaker = { nickname: '老兵', heroes: [{ id: 1, hero_id: 5, grade: 20 }] };

function say(client: TestClient, line: Partial<Requests[10070001]>): void {
  const whole = { chat_type: 1, type: 1, msg: '', goods_id: [], fun_id: 0, ...line };
  client.ask(10070001, whole);
}

const linesTo = ({ told }: TestClient) =>
  told.flatMap(({ message }) =>
    Object.entries(message).flatMap(([name, txt]) => (name === 'chat_txt' ? [txt] : [])),
  );

it('gives a line to everybody as it was typed, and a shown item by its own name', () => {
  const client = startGame(speaker, { st });
  say(client, { msg: ' <b>[color=red]\u202e$1\\\u200bn\\\\n\u200b ' });
  say(client, { type: 2, msg: '假货', goods_id: [20001] });
  expect(linesTo(client)).toMatchObject([
    { nickname: '老兵', headicon_id: 5, msg_txt: '<b>[color=red]$1nn', goods_id: [] },
    { msg_txt: st.GetItemData(20001)?.name, goods_id: [20001] },
  ]);
});

it.each([
  ['an empty line', speaker, { msg: ' \u200b' }, ErrorCode.BAD_REQUEST],
  ['an unknown item', speaker, { type: 2, goods_id: [7] }, ErrorCode.BAD_REQUEST],
  ['a guild without one', speaker, { chat_type: 2, msg: '好' }, ErrorCode.NOT_IN_CHANNEL],
  ['a recruit', { heroes: [{ id: 1, hero_id: 5, grade: 8 }] }, { msg: '好' }, ErrorCode.MAY_NOT_SPEAK],
])('refuses %s', (_, player, line, code) => {
  const client = startGame(player, { st });
  expect(() => say(client, line)).toThrow(new Refusal(code));
});

it('has the people talk in the evening: no line twice, nobody twice in a row, and a question is answered', () => {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 20) });
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const client = startGame(speaker, { st });
  const pass = (seconds: number) => {
    for (let second = 0; second < seconds; second += 5) {
      vi.setSystemTime(Date.now() + 5000);
      client.game.beat();
    }
  };
  pass(3600);
  const lines = linesTo(client);
  expect(lines.length).toBeGreaterThan(8);
  expect(new Set(lines.map(({ msg_txt }) => msg_txt)).size).toBe(lines.length);
  for (const [i, { nickname }] of lines.entries()) expect(nickname).not.toBe(lines[i - 1]?.nickname);

  client.told.length = 0;
  say(client, { msg: '基因怎么升？' });
  pass(25);
  expect(linesTo(client).length).toBeGreaterThan(1);
});
