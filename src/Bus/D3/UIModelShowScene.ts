import {
  Animator,
  type Camera3D,
  emptySprite,
  instantiate,
  RenderTexture,
  type Scene3D,
  type Sprite3D,
  Vector3,
} from '#d3';
import { type Image, loader, type Node, type PointerInfo, realClock, stage, type Texture2D } from '#engine';
import { gPromise } from '#src/Torv/TorvCore/utils/CommonUtil';
import { AnimModelCtrl } from './AnimModelCtrl';
import type { AnimEnd } from './ModelClips';
import { AnimType } from './modelNames';

/** Edge of the picture, in pixels. */
const pictureSize = 2048;
/** Degrees that the models turn for each stage unit and each millisecond of a frame. */
const turnSpeed = 0.025;

const poolOf = (url: string): string => `uiModel.${url}`;

/** The one stage on which the interface shows models. Images show what its camera draws. */
export class UIModelShowScene {
  private static instance?: UIModelShowScene;

  /** The picture of the models; null until the stage is loaded. */
  uiTexture: Texture2D | null = null;
  /** The models that show, in the order in which they were asked for. */
  readonly modelList: AnimModelCtrl[] = [];
  private readonly effectList: Sprite3D[] = [];
  /** Holds the models; a finger turns it. */
  private readonly modelRoot = emptySprite();
  private scene: Scene3D | null = null;
  private camera: Camera3D | null = null;
  private isInitialised = false;
  private isHidden = false;
  /** The last image that came too early for the picture. */
  private waitingImage: Image | null = null;
  /** Camera settings that came before the camera. */
  private cacheSet: ((camera: Camera3D) => void)[] = [];
  /** How often the stage was cleared: whatever was asked for before no longer counts. */
  private clearings = 0;
  private lastX = 0;

  static get ins(): UIModelShowScene {
    UIModelShowScene.instance ??= new UIModelShowScene();
    return UIModelShowScene.instance;
  }

  constructor() {
    this.modelRoot.name = 'GainHeroSphere3D';
  }

  /** The model that was asked for first. */
  get curModel(): AnimModelCtrl | undefined {
    return this.modelList[0];
  }

  /** Loads the stage; only the first call counts. */
  async init(url = 'd3Res/d3Scenes/character_gene.ls'): Promise<void> {
    if (this.isInitialised) return;
    this.isInitialised = true;
    if (url) await loader.load([url]);
    this.scene = url ? loader.get<Scene3D>(url) : m.yd3Mgr.createEmptyScene();
    if (!this.scene) return;
    this.scene.world.addChild(this.modelRoot);
    if (!this.isHidden) this.show();
    const [camera] = this.scene.cameras;
    if (!camera) return;
    camera.target = new RenderTexture(pictureSize, pictureSize, true);
    this.uiTexture = camera.target.image;
    this.setTexture(this.waitingImage);
    this.waitingImage = null;
    this.camera = camera;
    for (const set of this.cacheSet) set(camera);
    this.cacheSet = [];
  }

  /** Lets an image show the models. It must be square, or they are stretched. */
  setTexture(image: Image | null | undefined): void {
    if (image && this.uiTexture) image.texture = this.uiTexture;
    else if (image) this.waitingImage = image;
  }

  cameraPosition(position = new Vector3(0.1, 1, 7.5)): void {
    const place = position.clone();
    this.setCamera((camera) => {
      camera.position = place;
    });
  }

  cameraEuler(angles = new Vector3()): void {
    const turn = angles.clone();
    this.setCamera((camera) => {
      camera.rotation = turn;
    });
  }

  cameraField(angle?: number): void {
    this.setCamera((camera) => {
      camera.fieldOfView = angle || 35;
    });
  }

  /** Flies the camera along a clip and back to its place; a clip that is missing has ended at once. */
  playCameraAni(name: string, complete?: (how: AnimEnd) => void): void {
    const animator = this.cameraAnimator;
    const flight = animator?.states.get(name);
    if (!animator || !flight) {
      animator?.play();
      complete?.('ended');
      return;
    }
    flight.onExit = (how) => {
      animator.play(AnimType.idle);
      complete?.(how);
    };
    animator.play(name);
  }

  /** A finger that moves sideways on a node turns the models. The node loses all other listeners. */
  initTouchRotate(node: Node): void {
    node.offAll();
    for (const kind of ['down', 'up', 'out'] as const) node.on(kind, this.onMouseEvent, this);
  }

  onMouseEvent({ kind, node, stageX }: PointerInfo): void {
    if (kind === 'move') {
      const turn = (stageX - this.lastX) * realClock.delta * turnSpeed;
      this.rotateEuler(this.modelRoot.localRotation.y + turn);
    } else if (kind === 'down') {
      node.on('move', this.onMouseEvent, this);
    } else {
      node.off('move', this.onMouseEvent, this);
    }
    this.lastX = stageX;
  }

  /** Turns the models to an angle in degrees. */
  rotateEuler(angle = 0): void {
    this.modelRoot.localRotation = this.modelRoot.localRotation.set(0, angle, 0);
  }

  /** A copy for the interface; nothing before its file was loaded for it. */
  getModel(url: string): AnimModelCtrl | undefined {
    const sign = poolOf(url);
    return m.gPoolMgr.getPoolBySign(sign) && m.gPoolMgr.get<AnimModelCtrl>(sign);
  }

  /**
   * Shows more models, each path once. They play the first animation, then the second. `loaded` comes before they are
   * placed, and never when the stage is cleared meanwhile.
   */
  async showModels(
    urls: readonly string[],
    animations: readonly string[] = [],
    loaded?: (models: readonly AnimModelCtrl[]) => void,
  ): Promise<void> {
    const { clearings } = this;
    for (const url of urls) {
      if (this.shows(url)) continue;
      let model = this.getModel(url);
      if (!model) {
        await gPromise((done) => m.yd3Mgr.loadD3(url, done));
        m.yd3Mgr.createSp3DPool(url, AnimModelCtrl, poolOf(url));
        if (clearings !== this.clearings) return;
        if (!this.shows(url)) model = this.getModel(url);
      }
      if (model) this.modelList.push(model);
    }
    loaded?.(this.modelList);
    const [first, second] = animations;
    for (const model of this.modelList) {
      this.addModelToScene(model);
      model.playAnim(first || AnimType.idle, () => model.playAnim(second || AnimType.idle));
    }
    this.scene?.world.addChild(this.modelRoot);
  }

  addModelToScene(model: AnimModelCtrl): void {
    this.modelRoot.addChild(model.sp);
    model.Scale = new Vector3(1, 1, 1);
    model.LRotationEuler = new Vector3();
    model.Pos = new Vector3();
  }

  /** Adds an effect that doesn't turn with the models. `loaded` gets null when there is no such effect. */
  async addEffect(url: string, loaded?: (effect: Sprite3D | null) => void): Promise<void> {
    const { clearings } = this;
    await loader.load([url]);
    if (!this.scene || clearings !== this.clearings) return;
    const original = loader.get<Sprite3D>(url);
    const effect = original && instantiate(original, this.scene.world);
    if (effect) this.effectList.push(effect);
    loaded?.(effect);
  }

  show(): void {
    this.isHidden = false;
    if (!this.scene) return;
    stage.addChild(this.scene, 0);
    this.scene.active = true;
  }

  /** Takes models and effects away, those too that are still loading. */
  clear(): void {
    this.clearings++;
    for (const model of this.modelList.splice(0).reverse()) m.gPoolMgr.free(model);
    for (const effect of this.effectList.splice(0)) effect.destroy();
  }

  /** Clears the stage and draws it no longer. */
  hide(): void {
    this.isHidden = true;
    this.clear();
    if (!this.scene) return;
    this.scene.active = false;
    this.scene.remove();
    this.modelRoot.remove();
    this.cameraAnimator?.play(AnimType.idle);
    this.cameraEuler();
  }

  private get cameraAnimator(): Animator | null {
    const [root] = this.scene?.world.children ?? [];
    return this.camera?.getScript(Animator) ?? root?.getScript(Animator) ?? null;
  }

  private shows(url: string): boolean {
    return this.modelList.some(({ poolSign }) => poolSign === poolOf(url));
  }

  private setCamera(set: (camera: Camera3D) => void): void {
    if (this.camera) set(this.camera);
    else this.cacheSet.push(set);
  }
}
