import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';

const files = import.meta.glob<object>(['../../src/{Bus,GlobalUI}/**/*.ts', '!**/*.test.ts'], {
  eager: true,
});

/** Opens a view by its key, or by its number in `cfg_uiview`; in the way of the game, as far as it has one. */
export async function openView(view: string): Promise<void> {
  const rows = [...(m.st.table.cfg_uiview?.rows.values() ?? [])];
  const row = rows.find(({ id, view: key }) => key === view || String(id) === view);
  if (row && (await m.main_m.openViewById(row.id))) return;
  const key = row?.view ?? view;
  const windows = [...m.common_tab.tabViewConfigMap.values()];
  const window = windows.find(({ tabBtns }) => tabBtns.some(({ uiKey }) => uiKey === key));
  if (window) {
    await m.common_tab.showETabViewByType(window.type, key);
    return;
  }
  const type = findClass(key);
  if (!type) throw new Error(`There is no view "${view}".`);
  await m.uiMgr.showUI(type);
}

/** Most classes only get registered when they are shown for the first time. */
function findClass(key: string): ViewClass | undefined {
  const exports = Object.values(files).flatMap((file) => Object.values(file));
  return exports.find((type): type is ViewClass => Reflect.get(Object(type), '_name') === key);
}
