import type { ViewClass } from './LUIMgr';
import type { UIPanel } from './UIPanel';

/** Shows a view, then fills it. Nothing comes of it when the show fails or the view is hidden meanwhile. */
export async function openWith<V extends UIPanel>(
  type: ViewClass<V>,
  data: Parameters<V['onUpdateUI']>[0],
): Promise<void> {
  if (await m.uiMgr.showUI(type)) m.uiMgr.updateUI(type, data);
}
