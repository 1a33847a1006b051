import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';

const files = import.meta.glob<object>(['../../src/**/*.ts', '!**/*.test.ts']);

/** Opens a view by its key, or by its number in `cfg_uiview`. */
export async function openView(view: string): Promise<void> {
  const row = m.st.table.cfg_uiview?.rows.get(view);
  const module: unknown = row?.module && Reflect.get(m, row.module);
  if (row?.openfunc && module) {
    await Reflect.apply(Reflect.get(Object(module), row.openfunc), module, row.openParam ?? []);
  } else {
    const key = row?.view ?? view;
    const type = (await findClass(key)) ?? m.uiMgr.compClassMap.get(key);
    if (type) await m.uiMgr.showUI(type);
    else ELog.e('There is no view', key);
  }
}

/** Most classes only get registered when they are shown for the first time. */
async function findClass(key: string): Promise<ViewClass | undefined> {
  const path = Object.keys(files).find((path) => path.endsWith(`/${key}.ts`));
  const exports = Object.values((await files[path ?? '']?.()) ?? {});
  return exports.find((type): type is ViewClass => Reflect.get(Object(type), '_name') === key);
}
