import { designHeight, realClock } from '#engine';
import { LoadingViewLayout } from '#layouts/Scenes/loading/LoadingView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { type LoadingView, LResMgr } from '#src/Torv/TorvEngine/ResMgr/LResMgr';
import { takeSign } from './takeSign';

/** Covers the screen while files load; its bar follows the progress at its own pace. */
export class LoadingUIViewV2 extends UIPanel<LoadingViewLayout> implements LoadingView {
  static readonly _name = 'LoadingUIViewV2';
  static readonly layout = LoadingViewLayout;
  override layerType = LayerType.MaskUILayer;

  /** Where the bar moves to, 0 to 1. */
  progress = 0;
  /** Where it stands. */
  temp = 0;
  /** Share of the bar that it goes in a ms. */
  readonly speed = 0.001;

  override onShow(): void {
    super.onShow();
    this.resetProcess(0.3);
    this.ui.loading_content.text = '';
    this.ui.loading_track.visible = this.ui.loading_tip.visible = takeSign(this.ui, 'WaitChangeUIView');
    realClock.everyFrame(this, this.onFrame);
  }

  override onHide(): void {
    super.onHide();
    realClock.clear(this, this.onFrame);
  }

  /** The bar never goes back. */
  override onUpdateUI({ progress = 0 }: Parameters<LoadingView['onUpdateUI']>[0]): void {
    this.progress = Math.max(this.progress, progress);
  }

  /** Begins anew from 0. */
  resetProcess(progress: number): void {
    this.progress = progress;
    this.temp = 0;
    this.draw();
  }

  override onResize(): void {
    this.ui.main_box.scaleY = this.ui.height / designHeight;
  }

  private onFrame(ms: number): void {
    if (this.temp >= 1) {
      realClock.clear(this, this.onFrame);
      LResMgr.onLoadingAnimEnd.dispatch(this);
      // one frame later, when what has waited for it is there
      realClock.once(1, this, this.onHide);
    } else if (this.temp < this.progress) {
      const speed = this.progress >= 1 ? this.speed * 2 : this.speed;
      this.temp = Math.min(this.progress, this.temp + ms * speed);
      this.draw();
    }
  }

  private draw(): void {
    const { loading_img, loading_head, loading_tip } = this.ui;
    const length = loading_img.width * this.temp;
    loading_img.clip = { x: 0, y: 0, width: length, height: loading_img.height };
    loading_head.x = loading_img.x + length;
    loading_tip.text = `loading... ${Math.floor(this.temp * 100)}%`;
  }
}
