import type { TopCoinType } from '#src/Const/coins';
import type { DotQuery } from '../Common/opening/askDot';

/** A window with tabs, as its feature describes it. The feature may change the record: the next show uses it. */
export interface ETabViewConfig {
  readonly type: string;
  /** In the order in which they stand. */
  tabBtns: TabBtn[];
  /** The bar at the foot shows only when this is true. */
  isShowTabBar?: boolean;
  /** The bar holds only the way back. */
  onlyShowBackBtn?: boolean;
  /** For tabs without a title of their own. */
  defaultTitle?: string;
  /** For tabs that name no currencies. */
  defaultCoinTypes?: readonly TopCoinType[];
  /** The window closes; before the same of the open tab. */
  onClickBackBtn?(): void;
  /** A tab is selected; before anything else happens to the two pages. */
  onClickTabBtn?(previousKey: string | undefined, key: string | undefined, index: number): void;
}

/** A tab, which stands for one page of a window. The frame knows nothing of the page: the callbacks show and hide it. */
export interface TabBtn {
  /** The window that it belongs to. */
  readonly type: string;
  showName: string;
  viewTitle?: string;
  icon?: string;
  /** By which the tab is opened; the key of its page, if nothing speaks for another. */
  uiKey?: string;
  coinTypes?: readonly TopCoinType[];
  /** A line below the title. */
  viewDesText?: string;
  viewDesTextConfig?: HelpLine;
  /** Tabs of a low number stand first. */
  sortPriority?: number;
  isShowDot?: DotQuery;
  /** Shows the page. An error or false leaves no tab selected, so that the player can try again. */
  onSelect?(): unknown;
  /** Another tab of the window was selected. */
  onUnSelect?(): unknown;
  /** The window closes while this tab is open. */
  onClickBackBtn?(): unknown;
}

/** Where the line below the title stands, and what a tap on it explains. */
export interface HelpLine {
  /** 0 leaves it where it is. */
  readonly x?: number;
  readonly y?: number;
  readonly params?: readonly (readonly [title: string, text: string])[];
}
