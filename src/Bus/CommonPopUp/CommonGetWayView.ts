import { CommonGetWayViewLayout } from '#layouts/Scenes/CommonPopUp/CommonGetWayView';
import { PopupView } from '../Common/pages/PopupView';
import { showWays } from '../Common/prices/showWays';
import { manyTaps } from '../Common/touch/busy';

export interface GetWays {
  /** Ids in `cfg_uiview`. */
  readonly views: readonly number[];
  readonly title?: string | undefined;
  /** Closes what the player comes from, once he leaves for one of them. */
  readonly onLeave?: (() => void) | undefined;
}

/** Where the player can get something. */
export class CommonGetWayView extends PopupView<CommonGetWayViewLayout> {
  static readonly _name = 'CommonGetWayView';
  static readonly layout = CommonGetWayViewLayout;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    // it also comes up under a finger that has paid until nothing was left
    if (this.popup) this.popup.shieldTime = manyTaps;
  }

  override onUpdateUI({ views, title, onLeave }: GetWays): void {
    const { ui } = this;
    ui.title.text = title || '获取途径';
    showWays(ui.list, views, () => {
      if (!this.isShow()) return;
      this.onHide();
      onLeave?.();
    });
    ui.contentBg.height = ui.list.y + ui.list.height + 40;
  }
}
