import { type Sprite3D, Vector3 } from '#d3';
import { type Image, Script } from '#engine';
import type { AnimModelCtrl } from '../D3/AnimModelCtrl';
import { dress } from '../D3/dress';
import { UIModelShowScene } from '../D3/UIModelShowScene';

/**
 * Shows 3D models in a page. There is one stage for them all, so that the page which asked last has it: `show` when the
 * page shows, `hide` when it hides.
 */
export class UID3ModelShowComp extends Script {
  /** Shows what the camera sees. */
  renderTarget: Image | null = null;
  /** A finger on the node turns the models. */
  enableCtrlModel = false;
  /** Three numbers each; what isn't set stays as the page before has left it. */
  cameraPos: readonly number[] | null = null;
  /** Degrees. */
  cameraRot: readonly number[] | null = null;
  cameraField = 0;

  override onAwake(): void {
    void UIModelShowScene.ins.init();
  }

  override onEnable(): void {
    const scene = UIModelShowScene.ins;
    const [position, angles] = [toVector(this.cameraPos), toVector(this.cameraRot)];
    if (position) scene.cameraPosition(position);
    if (angles) scene.cameraEuler(angles);
    if (this.cameraField) scene.cameraField(this.cameraField);
    if (this.renderTarget) scene.setTexture(this.renderTarget);
    else ELog.e('renderTarget is Null');
  }

  show(): void {
    UIModelShowScene.ins.show();
    if (this.enableCtrlModel) UIModelShowScene.ins.initTouchRotate(this.owner);
  }

  /** Shows these models in place of the others; each plays the first animation once, then the second. */
  showModel(
    urls: string | readonly string[],
    showAnim: string | readonly string[] = [],
    cb?: (models: readonly AnimModelCtrl[]) => void,
  ): void {
    const scene = UIModelShowScene.ins;
    this.glow('');
    scene.clear();
    void scene.showModels([urls].flat(), [showAnim].flat(), cb);
    scene.rotateEuler(0);
  }

  /** Lets the first model glow as the hero's genes do; `isDouble` adds what only their unlocking has. */
  showGeneEffect(roleuid: number, isDouble = false): void {
    const genes = m.gene_m.getRoleGeneUnlockID(roleuid);
    this.glow(String(genes ?? ''), isDouble);
  }

  /** What glows behind the hero, if his genes have such a thing. */
  showBgEffect(roleuid: number, done: () => void): void {
    const genes = m.gene_m.getRoleGeneUnlockID(roleuid);
    const name = m.st.table.cfg_geneinjection?.rows.get(String(genes))?.background_ef;
    if (name) this.showEffect(m.yd3Mgr.getEffectUrl(name), done);
    else done();
  }

  /** Adds an effect that doesn't belong to a model. */
  showEffect(url: string, done?: (effect: Sprite3D | null) => void): void {
    void UIModelShowScene.ins.addEffect(url, done);
  }

  /** Flies the camera; one that can't has come to the end at once. */
  playCameraAnimation(clipName: string, complete?: () => void): void {
    UIModelShowScene.ins.playCameraAni(clipName, complete);
  }

  hide(): void {
    if (this.renderTarget) this.renderTarget.texture = null;
    this.glow('');
    UIModelShowScene.ins.hide();
  }

  private glow(geneUnlockId: string, isDouble = false): void {
    const { curModel } = UIModelShowScene.ins;
    if (curModel) dress(curModel, { geneUnlockId }, isDouble);
  }
}

function toVector(numbers: readonly number[] | null): Vector3 | null {
  return numbers?.length === 3 ? new Vector3(...numbers) : null;
}
