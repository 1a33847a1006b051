import type { Checked, DataOf, ViewType } from './LUIMgr';

/** Shows a view, then fills it. Nothing comes of it when the show fails or the view is hidden meanwhile. */
export async function openWith<T extends ViewType>(type: T & Checked<T>, ...data: DataOf<T>): Promise<void> {
  const shown = m.uiMgr.showUI<ViewType>(type);
  // with its files there it has come up within the call: no frame shows it empty
  if (m.uiMgr.isShowing(type) || (await shown)) m.uiMgr.updateUI(type, ...data);
}
