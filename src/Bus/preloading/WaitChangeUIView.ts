import { WaitChangeViewLayout } from '#layouts/Scenes/loading/WaitChangeView';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { takeSign } from './takeSign';

/** What the overlay says, and how dark it is; without an `alpha` as dark as the layout has it. */
interface Waiting {
  readonly content?: string;
  readonly alpha?: number;
}

/** Keeps touches away while the game waits for something. */
export class WaitChangeUIView extends UIPanel<WaitChangeViewLayout> {
  static readonly _name = 'WaitChangeUIView';
  static readonly layout = WaitChangeViewLayout;
  override layerType = LayerType.MaskUILayer;
  private originAlpha = 1;
  private originText = '';

  override onInit(): void {
    this.originAlpha = this.ui.bg.alpha;
    this.originText = this.ui.waiting_content.text;
  }

  override onShow(): void {
    const { main_box, width, height } = this.ui;
    m.ueMgr.show(UE.UE_LOADING, main_box, { x: Math.floor(width / 2), y: Math.floor(height / 2) });
    super.onShow();
  }

  /** Whoever shows it says afterwards what the player waits for. */
  override afterShow(): void {
    super.afterShow();
    takeSign(this.ui, 'LoadingUIViewV2');
    this.onUpdateUI({ content: this.originText });
  }

  override onUpdateUI(waiting?: Waiting): void {
    if (waiting?.content) this.ui.waiting_content.text = waiting.content;
    this.ui.bg.alpha = waiting?.alpha ?? this.originAlpha;
  }

  override onHide(): void {
    m.ueMgr.hide(UE.UE_LOADING, this.ui.main_box);
    super.onHide();
  }
}
