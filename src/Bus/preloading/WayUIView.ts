import { set } from '#engine';
import { LoadingViewLayout } from '#layouts/Scenes/loading/LoadingView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { manyTaps } from '../Common/touch/busy';
import { outlastTap } from '../Common/touch/outlastTap';

/**
 * Keeps touches away from the first step into another scene on. Once the page has gone it shows the loading picture, below
 * whatever tells of a wait: nobody sees how the scenes change.
 */
export class WayUIView extends UIPanel<LoadingViewLayout> {
  static readonly _name = 'WayUIView';
  static readonly layout = LoadingViewLayout;
  override layerType = LayerType.MaskUILayer;

  override afterInit(): void {
    set(this.ui, { hit: 'area', zOrder: -2 });
    this.ui.main_box.visible = false;
  }

  override afterShow(): void {
    super.afterShow();
    this.onUpdateUI(false);
  }

  override afterHide(): void {
    super.afterHide();
    // what has come lies under the finger that has led here
    outlastTap(manyTaps);
  }

  override onUpdateUI(hasPicture: boolean): void {
    this.ui.alpha = Number(hasPicture);
  }
}

declare global {
  interface Views {
    WayUIView: WayUIView;
  }
}
