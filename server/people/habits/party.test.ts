import { expect, onTestFinished, test, vi } from 'vitest';
import { letPass, seat, takePrepared } from '../../../test/startSeveral';
import { startGame } from '../../../test/testGame';
import { readTables } from '../../common/tables';

/** A player of the people's levels, in the evening. */
function openEvening() {
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 5, 10, 20) });
  onTestFinished(() => void vi.useRealTimers());
  const { game } = startGame({}, { st: readTables() });
  const client = takePrepared(game, 'rich');
  const until = (isSo: () => unknown, seconds = 600) => {
    for (let second = 0; !isSo(); second++) {
      if (second > seconds) throw new Error('Nothing comes of it.');
      letPass(client, 1);
    }
  };
  return { one: seat(client), until };
}

test('people join whoever waits for others, are ready, say a word, and do an exam with him', () => {
  const { one, until } = openEvening();
  const members = () => one.ask(10350007)?.members ?? [];
  one.ask(10350004, { instance_id: 11 });
  one.ask(10350018, { is_enable: true, power: 0 });
  until(() => members().length === 4);
  until(() => one.told.some(({ message }) => JSON.stringify(message).includes('"chat_type":3')));

  one.ask(10350012);
  until(() => one.heard(10350022));
  expect(one.heard(10350022)).toEqual({});
  const { layer_id } = one.ask(10220002, { enter_type: 2 }) ?? {};
  one.ask(10130001, { map_id: 405100 + (layer_id ?? 0) });
  one.ask(10220003);
  until(() => one.heard(10220007));
  expect(one.heard(10220007)).toMatchObject({ drop_item: [expect.anything()] });
  expect(one.told.filter(({ id }) => id === 10220007)).toHaveLength(1);

  // without him nothing keeps them there
  one.ask(10220009);
  until(() => members().length === 1, 3600);
});

test('where players look for a party, somebody has founded one, and takes in who is near his level', () => {
  const { one, until } = openEvening();
  const teams = () => one.ask(10350002)?.teams ?? [];
  until(() => teams().length > 0);
  one.ask(10350003, { t_id: teams()[0]?.base_info?.t_id ?? 0 });
  until(() => one.heard(10350001));
  expect(one.heard(10350001)).toEqual({ nick_name: '' });
  // he sets out once he has waited
  until(() => one.heard(10350021));
  one.ask(10350023, { is_sure: 1 });
  until(() => one.heard(10350022));
});
