import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { CurrencyGain } from './Currencies';
import { AssetsAwardView } from './UI/AssetsAwardView';

/** Lets a gain rise over the screen. */
export const showAwardView = (gain: CurrencyGain): void => void openWith(AssetsAwardView, gain);

export function stopAssets(): void {
  if (m.uiMgr.isShowing(AssetsAwardView)) m.uiMgr.getUI(AssetsAwardView)?.deleteAllPop();
}
