import { loader } from '#engine';
import { typeKeyOf } from '#src/Torv/TorvCore/UI/ViewClass';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { openView } from './openView';

const isView = (value: unknown): value is ViewClass => Reflect.has(Object(value), '_name');

/** Puts the present code of views in the place of the old one, and opens the page's view again. */
export async function renewViews(code: readonly unknown[]): Promise<void> {
  for (const type of code.filter(isView)) {
    for (const file of type.layout?.files ?? []) if (/\.(scene|prefab)$/.test(file)) loader.drop(file);
    if (m.uiMgr.sigUICache.has(typeKeyOf(type) ?? '')) m.uiMgr.destroyUI(type, true);
    m.uiMgr.registUI(type);
  }
  const view = new URLSearchParams(location.search).get('view');
  if (view) await openView(view);
}

import.meta.hot?.on('layout', (path: string) =>
  renewViews([...m.uiMgr.compClassMap.values()].filter(({ layout }) => layout?.files.includes(path))),
);
