import { circularIn, type Image, set, Timeline } from '#engine';
import { CountDownViewLayout } from '#layouts/Scenes/CommonPopUp/CountDownView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** ms that something comes in, and that it then stands. */
const slideTime = 500;
const restTime = 500;
/** Where the digit stands. */
const middle = 330;

/** Counts down to a fight. */
export class CountDownView extends UIPanel<CountDownViewLayout> {
  static readonly _name = 'CountDownView';
  static readonly layout = CountDownViewLayout;
  override layerType = LayerType.MaskUILayer;
  private overCb: (() => void) | undefined;
  private timeline = new Timeline();

  override afterShow(): void {
    super.afterShow();
    this.count(3);
  }

  /** Another start of the fight takes the place of the earlier one; the count goes on. */
  override onUpdateUI(overCb: (() => void) | undefined): void {
    this.overCb = overCb;
  }

  /** Whoever takes the count away doesn't want the fight. */
  override afterHide(): void {
    super.afterHide();
    this.timeline.stop();
    this.overCb = undefined;
  }

  private count(digit: number): void {
    const { num_top, num_bottom, img_left, img_right, img_left_bg, img_right_bg } = this.ui;
    const isOver = digit === 0;
    for (const half of [num_top, num_bottom]) half.visible = !isOver;
    for (const word of [img_left, img_right, img_left_bg, img_right_bg]) word.visible = isOver;
    if (isOver) {
      this.slideIn(
        [
          [img_left_bg, 185],
          [img_left, 208],
        ],
        [
          [img_right_bg, 365],
          [img_right, 388],
        ],
        () => this.end(),
      );
      return;
    }
    set(num_top, { skin: `uiRes/common2/${digit}_top.png` });
    set(num_bottom, { skin: `uiRes/common2/${digit}_bottom.png` });
    this.slideIn([[num_top, middle]], [[num_bottom, middle]], () => this.count(digit - 1));
  }

  /** Lets pictures come from either edge of the screen to their places. */
  private slideIn(fromLeft: readonly Slide[], fromRight: readonly Slide[], onEnd: () => void): void {
    for (const [image] of fromLeft) image.x = -image.width;
    for (const [image] of fromRight) image.x = this.ui.width;
    this.timeline = new Timeline().wait(slideTime);
    for (const [image, x] of [...fromLeft, ...fromRight]) {
      this.timeline.to(image, { x }, slideTime, { ease: circularIn, offset: -slideTime });
    }
    this.timeline.wait(restTime).play(onEnd);
  }

  private end(): void {
    const { overCb } = this;
    this.onHide();
    overCb?.();
  }
}

type Slide = readonly [image: Image, x: number];

declare global {
  interface Views {
    CountDownView: CountDownView;
  }
}
