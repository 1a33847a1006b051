import type { Checked, DataOf, ViewType } from './LUIMgr';

/** Shows a view, then fills it. Nothing comes of it when the show fails or the view is hidden meanwhile. */
export async function openWith<T extends ViewType>(type: T & Checked<T>, ...data: DataOf<T>): Promise<void> {
  if (await m.uiMgr.showUI<ViewType>(type)) m.uiMgr.updateUI(type, ...data);
}
