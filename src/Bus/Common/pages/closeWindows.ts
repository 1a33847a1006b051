import { LayerType } from '#src/Const/LayerType';

/** Closes what the player has opened over a fight; not a question, which may say that the connection is gone. */
export function closeWindows(): void {
  m.common_tab.hideETabView();
  const { UseCommonTabViewLayer, TipsUILayer } = LayerType;
  for (const view of m.uiMgr.sigUICache.values()) {
    if (view.layerType >= UseCommonTabViewLayer && view.layerType <= TipsUILayer) view.onHide();
  }
}
