import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';

const files = import.meta.glob<object>(['../../src/{Bus,GlobalUI}/**/*.ts', '!**/*.test.ts'], {
  eager: true,
});

/** Opens a view by its key, or by its number in `cfg_uiview`. */
export async function openView(view: string): Promise<void> {
  const row = m.st.table.cfg_uiview?.rows.get(view);
  const module: unknown = row?.module && Reflect.get(m, row.module);
  if (row?.openfunc && module) {
    await Reflect.apply(Reflect.get(Object(module), row.openfunc), module, row.openParam ?? []);
    return;
  }
  const type = findClass(row?.view ?? view);
  if (!type) throw new Error(`There is no view "${view}".`);
  await m.uiMgr.showUI(type);
}

/** Most classes only get registered when they are shown for the first time. */
function findClass(key: string): ViewClass | undefined {
  const exports = Object.values(files).flatMap((file) => Object.values(file));
  return exports.find((type): type is ViewClass => Reflect.get(Object(type), '_name') === key);
}
