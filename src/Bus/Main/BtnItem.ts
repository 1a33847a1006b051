import type { Node } from '#engine';
import type { MainViewState } from '#src/Const/MainViewState';
import type { IT_mainuibutton } from '#tables';
import { askDot, type DotQuery } from '../Common/opening/askDot';

/** A button of the main screen as it is now. */
export class BtnItem {
  readonly id: number;
  /** For the get-stronger button: it shows. */
  isLock = true;
  /** It is listed at its place. */
  isActive = false;
  /** What shows it. */
  node?: Node;
  /** It has been tapped: its highlight is over. */
  isFirst = false;
  /** Something waits behind it, as far as its feature has told. */
  hasDot = false;

  constructor(
    readonly cfg: IT_mainuibutton,
    readonly getRedDotNum?: DotQuery,
  ) {
    this.id = cfg.id;
  }

  /** Asks the feature for the red dot; `show` runs when it has changed, at once or later. */
  askDot(show: () => void): void {
    if (!this.getRedDotNum) return;
    askDot(this.getRedDotNum, (hasDot) => {
      if (hasDot === this.hasDot) return;
      this.hasDot = hasDot;
      show();
    });
  }
}

/** The buttons of a place: all in the city or the field, and those that stay when the place is folded. */
export interface BtnGroup {
  main?: BtnItem[];
  field?: BtnItem[];
  fixed_main?: BtnItem[];
  fixed_field?: BtnItem[];
}

/** The button that leads from the city to the field and back. */
export interface LeftBtnConfig {
  readonly btnMap: ReadonlyMap<MainViewState, BtnItem | undefined>;
  /** Where a tap leads. */
  curBtnState: MainViewState;
}
