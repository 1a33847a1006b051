import type { Rows, Written } from '#src/Its/tables';
import { buttonIcon } from './kit/icons';
import { allScreens } from './kit/screens/all';
import { place, type Screen } from './kit/screens/Screen';

const screens = Object.entries(allScreens).map(([id, screen]): [number, Screen] => [Number(id), screen]);

/** Buttons of the left column that stay when it is folded. */
const keptOpen = 7;

const functionOf = ([id, { level, switched, func = id }]: [number, Screen]) =>
  level && !switched ? func : undefined;

const view = ([id, screen]: [number, Screen]): Written<'cfg_uiview'> => ({
  name: screen.name,
  func_id: functionOf([id, screen]),
  module: screen.module,
  openfunc: screen.opens,
  openParam: screen.with && [...screen.with],
  dotfunc: screen.dot,
  bugfunc: screen.buys,
  btnpath: buttonIcon(screen.icon),
  btnId: screen.button?.[0],
  switched: screen.switched,
});

/** The screen whose id the function has speaks for it, or else the first one. */
const openings = new Map<number, Written<'cfg_functionopen'>>();
for (const [id, screen] of screens) {
  const func = functionOf([id, screen]);
  if (!func || (openings.has(func) && func !== id)) continue;
  const { level = 1 } = screen;
  openings.set(func, {
    name: screen.name,
    type: 1,
    lvl_num: [1, level],
    ...(screen.says && {
      open_type: screen.model ? 3 : 2,
      open_state: '已开启',
      open_des: screen.says,
      open_icon: buttonIcon(screen.icon),
      open_model: screen.model && `d3Res/d3Models/${screen.model}.lh`,
    }),
  });
}

/** What comes and goes stands behind all others. */
const rankOf = ({ level = 0, isOnCall }: Screen) => (isOnCall ? Number.MAX_SAFE_INTEGER : level);

/** Buttons of a place stand in the order in which they open, so none moves under the thumb. */
function buttons(): { [id: number]: Written<'cfg_mainuibutton'> } {
  const rows: { [id: number]: Written<'cfg_mainuibutton'> } = {};
  const taken = new Map<number, number>();
  for (const [view_id, screen] of screens.sort(([, a], [, b]) => rankOf(a) - rankOf(b))) {
    if (!screen.button) continue;
    const [id, local] = screen.button;
    if (rows[id]) throw new Error(`Two screens have the button ${id}: ${rows[id].name} and ${screen.name}.`);
    const sort = (taken.get(local) ?? 0) + 1;
    taken.set(local, sort);
    rows[id] = {
      name: screen.name,
      icon: buttonIcon(screen.plate ?? screen.icon),
      local,
      show: 2,
      fixed: local === place.left && sort > keptOpen && !screen.isOnCall ? undefined : 1,
      sort,
      view_id,
      effect: screen.switched && local === place.right ? 1 : undefined,
      onCall: screen.isOnCall ? 1 : undefined,
    };
  }
  return rows;
}

export default {
  cfg_uiview: Object.fromEntries(screens.map((screen) => [screen[0], view(screen)])),
  cfg_functionopen: Object.fromEntries(openings),
  cfg_mainuibutton: buttons(),
} satisfies Rows;
