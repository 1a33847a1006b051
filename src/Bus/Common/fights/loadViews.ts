import type { ViewType } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { coverWhile } from '../touch/coverWhile';

/** Loads views for later, when the line may be gone. False when one can't be had: the player has read it. */
export async function loadViews(views: readonly ViewType[]): Promise<boolean> {
  const loaded = await coverWhile(Promise.all(views.map((view) => m.uiMgr.loadUIAsync(view, true))));
  const areThere = loaded.every(Boolean);
  if (!areThere) m.uiMgr.awaited.failed.dispatch();
  return areThere;
}
