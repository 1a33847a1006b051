import { beforeEach, expect, test, vi } from 'vitest';
import { Box, type Node } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { smallStore } from '../../../test/smallStore';
import { frames, tap } from '../../../test/stage';
import { openViews } from '../../../test/views';
import { CommonTabModule } from './CommonTabModule';

const createNextRole = vi.fn();
const set_Er_CurRoleId = vi.fn();
const heroes = [1, 2, 3].map((id) => ({ h_id: id * 10, role_id: id, grade: id }));

beforeEach(async () => {
  await openViews();
  const st = smallStore({ cfg_herolvl: { 1: { rank: 1, rank_lvl: 1 }, 2: { rank: 2, rank_lvl: 5 } } });
  const role_m = { getRolesArr: () => heroes, createNextRole, set_Er_CurRoleId };
  Object.assign(m, { st, role_m, common_tab: new CommonTabModule(new TorvApp()) });
  vi.clearAllMocks();
});

function page(): Node {
  const root = Object.assign(new Box(), { width: 750, height: 1334 });
  m.gLayerMgr.addNodeToLayer(root, LayerType.PageLayer);
  return root;
}

/** What each place of the row shows. */
function shown(parent: Node): string[] {
  frames(2, 200);
  const [row] = parent.children;
  const cells = row?.children.flatMap(({ children }) => children) ?? [];
  return cells.map((cell) =>
    ['heroBox', 'selectFrame', 'add', 'lock', 'ready', 'dot']
      .filter((part) => isVisible(cell.findDeep(part)))
      .join(' '),
  );
}

const isVisible = (node: Node | null): boolean =>
  node?.visible === true && (node.name !== 'dot' || isVisible(node.parent));

const tapPlace = (place: number): Promise<void> => tap(86 + place * 144, 1136);

test('the row shows the squad, the way to the next hero and closed places, and follows the finger', async () => {
  const first = page();
  const [chosen, created] = [vi.fn(), vi.fn()];
  await m.common_tab.showRoleListIn(first, chosen, (hid) => hid === 20, created);
  expect(shown(first)).toEqual(['heroBox selectFrame', 'heroBox dot', 'heroBox', 'add', 'lock']);

  await tapPlace(1);
  expect([chosen.mock.lastCall, set_Er_CurRoleId.mock.lastCall]).toEqual([
    [20, 1],
    [20, 2],
  ]);
  expect(shown(first)[1]).toBe('heroBox selectFrame dot');
  await tapPlace(4);
  expect(created).not.toHaveBeenCalled();
  frames(2, 200);
  await tapPlace(3);
  expect([created, createNextRole, chosen].map(({ mock }) => mock.calls.length)).toEqual([1, 1, 1]);

  const second = page();
  await m.common_tab.showRoleListIn(second);
  expect(shown(second).slice(3)).toEqual(['lock', 'lock']);
  Object.assign(m.role_m, { canCreateNextRole: true });
  await m.common_tab.showRoleListIn(second);
  expect(shown(second).slice(3)).toEqual(['add ready', 'lock']);
});

test('two pages that ask while the row still loads both go on, and the later one has it', async () => {
  const [first, second] = [page(), page()];
  await Promise.all([m.common_tab.showRoleListIn(first), m.common_tab.showRoleListIn(second)]);
  expect([first.children.length, shown(second).length]).toEqual([0, 5]);
  m.common_tab.selectRoleByHid(30);
  m.common_tab.selectRoleByHid(99);
  expect(set_Er_CurRoleId.mock.calls).toEqual([[30, 3]]);
});
