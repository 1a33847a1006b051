import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { ETabBtn } from './ETabBtn';
import type { TabBtn } from './ETabViewConfig';

/** All that a tab can have beside what stands for it. */
type Extras = Partial<Omit<TabBtn, 'type' | 'showName' | 'icon'>> & {
  /** The page is alone in its window: no tabs. */
  readonly isAlone?: boolean;
};

/** Hangs a page into its window. */
export function addTab(
  window: string,
  page: ViewClass<UIPanel>,
  name: string,
  icon: string,
  { isAlone, ...extras }: Extras = {},
): void {
  m.common_tab.registETabBtn(Object.assign(ETabBtn.create(window, page, name, icon), extras), isAlone);
}
