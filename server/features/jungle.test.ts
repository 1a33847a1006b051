import { expect, onTestFinished, test, vi } from 'vitest';
import { letPass } from '../../test/startSeveral';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';

// the server's own people would come too, at hours when they are awake
vi.mock('../people/rivals', () => ({ compete() {} }));

const st = readTables();
const [row] = st.table.cfg_instanceBossRadiation.rows.values();
const [city, jungle = 0, fuben_id = 0] = [401001, row?.map_safety_id, row?.id];

/** Somebody in the jungle who may just fight the first boss there, and is beaten by it. */
function enterJungle() {
  vi.useFakeTimers({ toFake: ['Date'] });
  onTestFinished(() => void vi.useRealTimers());
  const [count = 1, grade = 1] = row?.lvl_limit ?? [];
  const heroes = Array.from({ length: count }, (_, i) => ({ id: i + 1, hero_id: i + 1, grade }));
  const client = startGame({ heroes }, { st });
  vi.spyOn(client, 'mayUse').mockReturnValue(true);
  const go = (map_id: number) => client.ask(10130001, { map_id });
  go(jungle);
  return { client, go, entries: () => client.ask(10140002) };
}

test('an entry that has brought no fight still counts', () => {
  const { client, go, entries } = enterJungle();
  for (const map of [city, jungle, city]) go(map);
  expect(entries()).toEqual({ is_first: true, challenge_num: 0 });
  go(jungle);
  client.ask(10140005, { fuben_id });
  go(city);
  expect(entries()).toEqual({ is_first: false, challenge_num: 1 });
});

test('who falls with his fill of radiation is sent home before he is let out of the fight', () => {
  const { client } = enterJungle();
  vi.spyOn(st, 'getCopyRadLimit').mockReturnValue(0);
  client.ask(10140005, { fuben_id });
  const ways = () => client.told.map(({ id }) => id).filter((id) => id === 10140011 || id === 10140016);
  while (!ways().length) letPass(client, 1);
  expect(ways()).toEqual([10140016, 10140011]);
});
