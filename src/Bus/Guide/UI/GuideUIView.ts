import { backIn, backOut, gameClock, type Node, set, tween } from '#engine';
import { GuideViewLayout } from '#layouts/Scenes/login/GuideView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { GuideMask, type Rectangle } from './GuideMask';

/** Between the target and what is said about it. */
const gap = 90;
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
    ui.addChild(set(mask, { left: 0, right: 0, top: 0, bottom: 0, zOrder: -1, visible: false }));
    mask.on('click', () => this.tweenKaleidoCircle(ui.focusFrame_big_circle), this);
    ui.img_text.visible = false;
    ui.shipBtn.visible = false;
  }

  override afterHide(): void {
    this.hideHitArea();
    this.hideGuildText();
    this.hideShipBtn();
    this.mask.visible = false;
  }

  /** Darkens all but a control, which may still move. */
  showHitArea(target: Node): void {
    const { focusFrame_small_circle: small, focusFrame_big_circle: big } = this.ui;
    this.target = target;
    this.mask.visible = true;
    this.follow();
    gameClock.everyFrame(this, this.follow);
    small.visible = true;
    this.tweenSmall(small);
    this.tweenKaleidoCircle(big);
  }

  /** The screen stays dark until the next target, and closed. */
  hideHitArea(): void {
    const { focusFrame_small_circle: small, focusFrame_big_circle: big } = this.ui;
    gameClock.clear(this, this.follow);
    this.target = undefined;
    this.mask.close();
    for (const circle of [small, big]) {
      tween.stop(circle);
      circle.visible = false;
    }
  }

  /** Says something above or below a control; nothing without a text. */
  showGuideText(text: string, target: Node): void {
    const { img_text, _txt } = this.ui;
    img_text.visible = text !== '';
    if (!text) return;
    _txt.text = text;
    const { y, height } = this.placeOf(target);
    const isLow = y + height / 2 > this.ui.height / 2;
    img_text.y = isLow ? y - gap - img_text.height : y + height + gap;
  }

  hideGuildText(): void {
    this.ui.img_text.visible = false;
  }

  /** `onSkip` runs once; the tap reaches nothing else. */
  showSkipBtn(onSkip: () => void): void {
    const { shipBtn } = this.ui;
    shipBtn.visible = true;
    shipBtn.once('click', () => onSkip(), this);
  }

  hideShipBtn(): void {
    this.ui.shipBtn.visible = false;
    this.ui.shipBtn.offAll();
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

  private follow(): void {
    const { target, ui } = this;
    if (!target) return;
    const hole = this.placeOf(target);
    this.mask.open(hole);
    const middle = { x: hole.x + hole.width / 2, y: hole.y + hole.height / 2 };
    for (const circle of [ui.focusFrame_small_circle, ui.focusFrame_big_circle]) set(circle, middle);
  }

  /** Where a node is on this view. A bare rectangle counts from its upper left corner. */
  private placeOf(target: Node): Rectangle {
    const { x, y, width, height } = target;
    if (!target.parent) return { x, y, width, height };
    const [from, to] = [target.toStage(0, 0), target.toStage(width, height)];
    const [begin, end] = [this.ui.fromStage(from.x, from.y), this.ui.fromStage(to.x, to.y)];
    return { x: begin.x, y: begin.y, width: end.x - begin.x, height: end.y - begin.y };
  }
}
