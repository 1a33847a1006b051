import { type Sprite3D, Vector3 } from '#d3';
import { type Image, Script } from '#engine';
import { dress } from '../Battle/ECS/Systems/dress';
import type { AnimModelCtrl } from '../D3/AnimModelCtrl';
import { UIModelShowScene } from '../D3/UIModelShowScene';

/** Previews on the screen. The last one has the stage. */
const shown: UID3ModelShowComp[] = [];

/**
 * Shows 3D models in a page: `show` when the page shows, `showModel` whenever it chooses something else. There is one
 * stage for them all, and the page that has shown last has it; when it goes, the one below finds its models again. Pages
 * that aren't on the screen ask in vain.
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
  /** Degrees by which new models are turned. */
  turn = 0;
  /** Puts what the page has asked for on the stage. */
  private setUp: readonly (() => void)[] = [];

  override onAwake(): void {
    void UIModelShowScene.ins.init();
  }

  override onDisable(): void {
    this.hide();
  }

  show(): void {
    if (!this.owner.onStage) return;
    if (this.hasStage) {
      this.place();
      return;
    }
    const before = shown.at(-1);
    if (before) before.leave();
    shown.splice(0, shown.length, ...shown.filter((other) => other !== this), this);
    this.enter();
  }

  /** Shows these models in place of the others; each plays the first animation once, then the second. */
  showModel(
    urls: string | readonly string[],
    showAnim: string | readonly string[] = [],
    cb?: (models: readonly AnimModelCtrl[]) => void,
  ): void {
    this.setUp = [];
    this.add(() => {
      const scene = UIModelShowScene.ins;
      this.undress();
      scene.clear();
      void scene.showModels([urls].flat(), [showAnim].flat(), cb);
      scene.rotateEuler(this.turn);
    });
  }

  /** Lets the first model glow as the hero's genes do; `isDouble` adds what only their unlocking has. */
  showGeneEffect(roleuid: number, isDouble = false): void {
    const genes = m.gene_m.getRoleGeneUnlockID(roleuid);
    if (this.hasStage) this.glow(String(genes ?? ''), isDouble);
  }

  /** Has the first model wear a piece of gear that shows on the body; 0 takes it off. */
  showArmour(wingId: number): void {
    const { curModel } = UIModelShowScene.ins;
    if (this.hasStage && curModel) dress(curModel, { wingId });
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
    this.add(() => void UIModelShowScene.ins.addEffect(url, done));
  }

  /** Flies the camera; one that can't has come to the end at once. */
  playCameraAnimation(clipName: string, complete?: () => void): void {
    if (this.hasStage) UIModelShowScene.ins.playCameraAni(clipName, complete);
    else complete?.();
  }

  /** Happens by itself when the page leaves the screen. */
  hide(): void {
    this.setUp = [];
    const { hasStage } = this;
    const place = shown.indexOf(this);
    if (place >= 0) shown.splice(place, 1);
    if (!hasStage) return;
    this.leave();
    shown.at(-1)?.enter();
  }

  private get hasStage(): boolean {
    return shown.at(-1) === this;
  }

  private add(step: () => void): void {
    if (!this.owner.onStage) return;
    this.setUp = [...this.setUp, step];
    if (this.hasStage) step();
  }

  private enter(): void {
    this.place();
    for (const step of this.setUp) step();
  }

  private leave(): void {
    if (this.renderTarget) this.renderTarget.texture = null;
    this.undress();
    UIModelShowScene.ins.hide();
  }

  /** Has the camera look as this page wants it. */
  private place(): void {
    const scene = UIModelShowScene.ins;
    const [position, angles] = [toVector(this.cameraPos), toVector(this.cameraRot)];
    if (position) scene.cameraPosition(position);
    if (angles) scene.cameraEuler(angles);
    if (this.cameraField) scene.cameraField(this.cameraField);
    if (this.renderTarget) scene.setTexture(this.renderTarget);
    else ELog.e('renderTarget is Null');
    scene.show();
    if (this.enableCtrlModel) scene.initTouchRotate(this.owner);
  }

  /** Models are used again by others. */
  private undress(): void {
    const { curModel } = UIModelShowScene.ins;
    if (curModel) dress(curModel, { geneUnlockId: '', wingId: 0 });
  }

  private glow(geneUnlockId: string, isDouble = false): void {
    const { curModel } = UIModelShowScene.ins;
    if (curModel) dress(curModel, { geneUnlockId }, isDouble);
  }
}

function toVector(numbers: readonly number[] | null): Vector3 | null {
  return numbers?.length === 3 ? new Vector3(...numbers) : null;
}
