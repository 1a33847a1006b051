import { backIn, backOut, gameClock, type Node, set, stage, tween } from '#engine';
import { GuideViewLayout } from '#layouts/Scenes/login/GuideView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { GuideMask, type Rectangle } from './GuideMask';

/** Between the target and what is said about it. */
const gap = 40;
/** Around the words, and between them and the edge of the screen. */
const [room, edge] = [36, 16];
const halfPulse = 500;

/** Over everything: darkness with a hole, two circles on the target, a few words, and the way out. */
export class GuideUIView extends UIPanel<GuideViewLayout> {
  static readonly _name = 'GuideUIView';
  static readonly layout = GuideViewLayout;
  static readonly ress = ['res/atlas/uiRes/guide.atlas'];
  override layerType = LayerType.GuideUILayer;
  private readonly mask = new GuideMask();
  private target: Node | undefined;

  override afterInit(): void {
    const { ui, mask } = this;
    ui.addChild(set(mask, { left: 0, right: 0, top: 0, bottom: 0 }), 0);
    mask.on('click', () => this.tweenKaleidoCircle(ui.focusFrame_big_circle), this);
    this.clear();
  }

  override afterHide(): void {
    this.clear();
  }

  /** Darkens all but a control, which may still move, and says something beside it. */
  showHitArea(target: Node, text: string): void {
    const { focusFrame_small_circle: small, focusFrame_big_circle: big, img_text, _txt } = this.ui;
    this.target = target;
    this.mask.visible = small.visible = true;
    img_text.visible = text !== '';
    _txt.text = text;
    this.follow();
    gameClock.everyFrame(this, this.follow);
    this.tweenSmall(small);
    this.tweenKaleidoCircle(big);
  }

  /** The screen stays dark until the next target, and closed. */
  hideHitArea(): void {
    const { focusFrame_small_circle: small, focusFrame_big_circle: big, img_text } = this.ui;
    gameClock.clear(this, this.follow);
    this.target = undefined;
    this.mask.close();
    for (const circle of [small, big]) tween.stop(circle);
    for (const part of [small, big, img_text]) part.visible = false;
  }

  /** Gives the screen back until the next target. */
  free(): void {
    this.hideHitArea();
    this.mask.visible = false;
  }

  /** `onSkip` runs once; the tap reaches nothing else. */
  showSkipBtn(onSkip: () => void): void {
    const { shipBtn } = this.ui;
    shipBtn.visible = true;
    shipBtn.once('click', () => onSkip(), this);
  }

  hideShipBtn(): void {
    this.ui.shipBtn.visible = false;
    this.ui.shipBtn.offAll('click');
  }

  /** Once around, while it gets smaller. */
  tweenKaleidoCircle(circle: Node): void {
    tween.stop(circle);
    set(circle, { rotation: 0, scaleX: 1, scaleY: 1, visible: true });
    tween.to(circle, { scaleX: 0, scaleY: 0, rotation: 360 }, 2 * halfPulse, {
      onEnd: () => set(circle, { visible: false }),
    });
  }

  private tweenSmall(circle: Node): void {
    const smaller = { ease: backIn, onEnd: () => this.tweenBig(circle) };
    tween.to(circle, { scaleX: 0.5, scaleY: 0.5 }, halfPulse, smaller);
  }

  private tweenBig(circle: Node): void {
    const larger = { ease: backOut, onEnd: () => this.tweenSmall(circle) };
    tween.to(circle, { scaleX: 1, scaleY: 1 }, halfPulse, larger);
  }

  private clear(): void {
    this.free();
    this.hideShipBtn();
    this.ui.visible = true;
  }

  /** Steps aside while something lies over the target: a message, a fight. */
  private follow(): void {
    const { target, ui, mask } = this;
    if (!target) return;
    const hole = this.placeOf(target);
    const { x, y, width, height } = hole;
    const middle = { x: x + width / 2, y: y + height / 2 };
    mask.open(hole);
    ui.visible = !target.parent || stage.reaches(target, middle.x, middle.y);
    for (const circle of [ui.focusFrame_small_circle, ui.focusFrame_big_circle]) set(circle, middle);
    this.placeText(hole, middle.x);
  }

  /** Above a control in the lower half, or below it; the arrow points at its middle. */
  private placeText({ y, height }: Rectangle, middle: number): void {
    const { img_text, _txt, arrow, width: most, height: full } = this.ui;
    const isLow = y + height / 2 > full / 2;
    const width = _txt.width + 2 * room;
    const x = Math.max(edge, Math.min(middle - width / 2, most - edge - width));
    set(img_text, { width, x, y: isLow ? y - gap - img_text.height : y + height + gap });
    const ends = isLow ? { y: img_text.height, scaleY: 1 } : { y: 0, scaleY: -1 };
    set(arrow, { x: Math.max(room, Math.min(middle - x, width - room)), ...ends });
  }

  /** Where a node is on this view. A bare rectangle counts from the corner of the design in the middle. */
  private placeOf(target: Node): Rectangle {
    const { x, y, width, height } = target;
    if (!target.parent) {
      const { main_box } = this.ui;
      return { x: main_box.x + x, y: main_box.y + y, width, height };
    }
    const [from, to] = [target.toStage(0, 0), target.toStage(width, height)];
    return { x: from.x, y: from.y, width: to.x - from.x, height: to.y - from.y };
  }
}
