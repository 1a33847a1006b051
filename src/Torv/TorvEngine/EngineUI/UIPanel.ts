import { Image, Label, type Node, set } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { isString } from '#src/Torv/TorvCore/utils/TypeUtil';
import type { IPoolObj } from '../ObjPool/LPoolMgr';
import { LUIBaseComp } from './LUIBaseComp';
import { UI_HIDED_EVENT_KEY, UI_SHOWED_EVENT_KEY } from './UIEvents';

/**
 * Base of every view. It is built once, in `onInit`; being shown means that its root is on its layer. Children of
 * the root called "UImask", "bg" and "main_box" are bound and placed by their names.
 */
export class UIPanel<L extends Node = Node> extends LUIBaseComp<L> implements IPoolObj {
  layerType = LayerType.UnknowLayer;
  /** Only views that come from a pool have one. */
  poolSign?: string;

  /** Builds the root; called once. */
  onInit(...args: unknown[]): void {
    if (this.isLoaded) return;
    this.isLoaded = true;
    this.afterInit(args);
    this.onLanguage();
  }

  afterInit(_args: readonly unknown[]): void {}

  /** Writes texts that depend on the language. */
  onLanguage(): void {}

  override onShow(): void {
    if (this.isShow()) return;
    m.gLayerMgr.addNodeToLayer(this.ui, this.layerType);
    this.tell(UI_SHOWED_EVENT_KEY);
    this.afterShow();
    this.resizeUI();
  }

  afterShow(): void {
    this.ui.getChildByName('UImask')?.on('click', this.onClickMask, this);
  }

  override onHide(): void {
    if (!this.isShow()) return;
    this.ui.remove();
    this.tell(UI_HIDED_EVENT_KEY);
    this.afterHide();
  }

  afterHide(): void {}

  /** A tap beside the content. */
  onClickMask(): void {}

  /** Takes what the view shows: an override says what that is, and `openWith` is held to it. */
  onUpdateUI(..._data: never[]): void {}

  onDestroyUI(): void {
    if (!this.ui || this.ui.destroyed) return;
    this.onHide();
    this.ui.destroy();
  }

  /** The view goes back to its pool. */
  onFree(): void {
    this.onHide();
  }

  isShow(): boolean {
    return Boolean(this.ui?.parent);
  }

  /** Whether nothing below it can be seen: its ground is, or begins with, a photo that fills the stage. */
  get fillsStage(): boolean {
    const { ui } = this;
    const bg = ui.getChildByName('bg');
    const photo = bg instanceof Image ? bg : bg?.children[0];
    if (!bg || !(photo instanceof Image) || !photo.skin.endsWith('.jpg')) return false;
    if (photo.width < ui.width || photo.height < ui.height) return false;
    return [ui, bg, photo].every(({ visible, alpha }) => visible && alpha === 1);
  }

  getUIFace(): this {
    return this;
  }

  /** Writes the label of a box that serves as a button; takes a text or its id. */
  setBtnTxt(box: Node, language: number | string): Label | undefined {
    const label = box.getChildByName('_txt');
    if (!(label instanceof Label)) return undefined;
    const text = isString(language) ? language : m.st.getLanguage(language);
    if (text) label.text = text;
    return label;
  }

  /** Fits the view to the stage. */
  resizeUI(): void {
    if (!this.ui) return;
    this.layout();
    const { stageWidth, stageHeight } = m.uiMgr;
    if (this.ui.width === stageWidth && this.ui.height === stageHeight) return;
    this.scale();
    this.onResize();
  }

  /** The root got another size. */
  onResize(): void {}

  scale(): void {
    const { disWidth, disHeight, viewScale } = m.uiMgr;
    this.ui.width = disWidth;
    this.ui.height = disHeight;
    this.ui.scaleX = this.ui.scaleY = viewScale;
  }

  layout(): void {
    this.layoutCenter();
  }

  /**
   * The mask fills the root, the background its height; the content stands in the middle. Touches beside things
   * in the content reach the mask, unless the content is a window with a picture of its own.
   */
  layoutCenter(): void {
    const [bg, box, mask] = ['bg', 'main_box', 'UImask'].map((name) => this.ui.getChildByName(name));
    if (mask) set(mask, { top: 0, bottom: 0, left: 0, right: 0 });
    if (bg) {
      set(bg, { top: 0, bottom: 0, hit: 'area' });
      centerAcross(bg);
    }
    if (box) {
      box.hit = box instanceof Image ? 'area' : 'through';
      centerAcross(box);
      if (box.top === null && box.bottom === null) box.centerY = box.centerY ?? 0;
    }
  }

  private tell(event: typeof UI_SHOWED_EVENT_KEY | typeof UI_HIDED_EVENT_KEY): void {
    m.gEventMgr.event(event, { typeKey: Reflect.get(this.constructor, 'typeKey') });
  }
}

/** Also puts back what was moved. A node whose layout gives its edges keeps to these. */
function centerAcross(node: Node): void {
  if (node.left === null && node.right === null) node.centerX = node.centerX ?? 0;
}
