import { expect, it } from 'vitest';
import { gearPlaces } from '../../content/tables/kit/gearParts';
import { gearItem } from '../../content/tables/kit/growth';
import { stronger } from '../../content/tables/kit/stronger';
import { startGame } from '../../test/testGame';
import { readTables } from '../common/tables';
import type { PlayerData } from '../game/Players';

const st = readTables();

/** What is advised to a hero of level 20. */
function adviceFor(data: PlayerData) {
  const heroes = [{ id: 7, hero_id: 1, hero_name: '', grade: 20 }];
  const client = startGame({ heroes, ...data }, { st });
  const advice = client.ask(10430002)?.guide_info ?? [];
  return advice.map(({ function_id = 0 }) => stronger[function_id - 1]?.about);
}

it('advice names what the squad lacks, and nothing that is closed or done', () => {
  const bare = adviceFor({});
  expect(bare).toEqual(expect.arrayContaining(['talents', 'strengthen', 'gear', 'level']));
  expect(bare).not.toContain('tactics');
  expect(bare).not.toContain('melting');

  const worn = gearPlaces.map((pos) => ({ hid: 7, pos, base_id: gearItem(3, 6, pos) }));
  const strengthened = gearPlaces.map((pos) => ({ hid: 7, pos, row: 10 }));
  const dressed = adviceFor({ worn, strengthened, bag: [{ base_id: gearItem(1, 1, 4), num: 1 }] });
  expect(dressed).toContain('melting');
  expect(dressed).not.toContain('gear');
  expect(dressed).not.toContain('strengthen');
  expect(adviceFor({ talents: [{ hid: 7, id: 1, level: 8 }] })).not.toContain('talents');
});
