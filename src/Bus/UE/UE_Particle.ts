import {
  Animator,
  Camera3D,
  type DrawPlace,
  instantiate,
  type Renderer3D,
  Scene3D,
  type Sprite3D,
  Sprite3DNode,
  Vector3,
} from '#d3';
import { loader, type Node, type Point, stage } from '#engine';
import { Material_AdditiveEffect } from '#src/Bus/D3/Materials/Material_AdditiveEffect';
import { effectRow, type ParticleOptions, UIEffect } from '#src/Torv/TorvEngine/EngineUI/UIEffect';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';

/** Stage height at which the scene's camera sees 20 units from top to bottom. */
const designHeight = 1334;
const place = new Vector3();

/** An effect of the 3D side at its place among the 2D nodes. */
class ParticleNode extends Sprite3DNode {
  interval = 0;
  /** All that draws the effect, depth first. */
  renders: Renderer3D[] = [];
  _ue_proty: { position?: Point | null } = {};
  _ue_callback: (() => void) | null = null;
  /** The region that the materials were told last. */
  _clipInfoID = 0;
  /** Plays another part of the effect's animation. */
  play?: (options: ParticleOptions) => void;
  /** What is to be played; it may be asked for before the effect has loaded. */
  part: ParticleOptions['clip'];
  /** Size of the effect in a parent that isn't scaled; z turns stage units into those of the scene. */
  private readonly size = new Vector3();
  private drawnScale = 0;

  /** Called for each drawing. */
  constructor(private readonly onDraw: () => void) {
    super();
  }

  fill(instance: Sprite3D, [x, y = x]: readonly [x: number, y?: number] = [1]): void {
    this.instance = instance;
    this.renders = [];
    UE_Particle.getChildrenRender(instance, this.renders);
    this.size.copy(instance.localScale);
    this.size.x *= x;
    this.size.y *= y;
    this.drawnScale = 0;
  }

  override onPlace({ x, y, scale, clip }: DrawPlace): void {
    const { instance, size } = this;
    if (!instance) return;
    this.onDraw();
    if (clip && clip.id !== this._clipInfoID) {
      this._clipInfoID = clip.id;
      for (const { material } of this.renders) {
        if (material instanceof Material_AdditiveEffect) material.uiMask(clip);
      }
    }
    const { position } = this._ue_proty;
    const right = stage.width / 2 - x - (position?.x ?? 0) * scale;
    const up = stage.height / 2 - y - (position?.y ?? 0) * scale;
    instance.localPosition = place.set(right * size.z, up * size.z, 0);
    if (scale === this.drawnScale) return;
    this.drawnScale = scale;
    instance.localScale = place.copy(size).multiplyScalar(scale);
  }
}

/** Effects of the 3D side in the interface. All of them stand in one scene that is never on the stage itself. */
export class UE_Particle extends UIEffect<ParticleNode> {
  readonly ueName = 'ue_particle';
  readonly ueScene = new Scene3D();
  private readonly camera = new Camera3D();
  /** Something was drawn since the scene was updated. */
  private drawn = false;

  override get scene3d(): Scene3D {
    return this.ueScene;
  }

  override init(): void {
    const { camera, ueScene } = this;
    ueScene.name = 'scene_ue';
    camera.orthographic = true;
    camera.near = 0.3;
    camera.far = 100;
    camera.clear = 'depth';
    camera.position = new Vector3(0, 0, -50);
    camera.rotation = new Vector3(0, 180, 0);
    ueScene.world.addChild(camera);
    this.onResize();
    m.gEventMgr.on(TorvEventType.RESIZE_STAGE, this.onResize, this);
  }

  /** One unit of the stage stays one of the effects, however high the stage is. */
  onResize(): void {
    this.camera.verticalSize = (20 * stage.height) / designHeight;
  }

  /** `position` is the effect's place on its parent. It ends after one interval of its row, unless it loops. */
  create(
    id: number,
    parent: Node,
    position?: Point | null,
    callBack?: (() => void) | null,
    options?: ParticleOptions,
  ): ParticleNode | undefined {
    const row = effectRow(id);
    const node = row && this.addNode(id, parent, row);
    if (!node) return undefined;
    node.visible = true;
    node._ue_callback = callBack ?? null;
    const wanted = { position };
    node._ue_proty = wanted;
    if (options?.clip) {
      node.part = options.clip;
      node.play = ({ clip }) => {
        node.part = clip;
        playClip(node);
      };
    }
    const url = `d3Res/ue/${row.src}.lh`;
    const show = (): void => {
      // hidden while it loaded, or in use for another effect by now
      if (node._ue_proty !== wanted || !node.parent) return;
      const prefab = loader.get<Sprite3D>(url);
      if (!prefab) {
        ELog.e(id, '未找到资源!');
        return;
      }
      node.fill(instantiate(prefab, this.ueScene.world), options?.scale);
      playClip(node);
    };
    if (loader.get(url)) show();
    else void loader.load([url]).then(show);
    return node;
  }

  /** Its callback runs at the end of the effect, and also when it is hidden before. */
  override removeOne(node: ParticleNode): void {
    const { instance, _ue_callback: callBack } = node;
    instance?.destroy();
    Object.assign(node, { instance: null, renders: [], _ue_proty: {}, _ue_callback: null, _clipInfoID: 0 });
    node.part = undefined;
    node.play = undefined;
    super.removeOne(node);
    callBack?.();
  }

  override onLoop(ms: number): void {
    super.onLoop(ms);
    if (!this.drawn) return;
    this.drawn = false;
    this.ueScene.update(ms / 1000);
  }

  static getChildrenRender(sprite: Sprite3D, list: Renderer3D[]): void {
    list.push(...sprite.renderers());
  }

  protected makeNode(): ParticleNode {
    const node = new ParticleNode(() => {
      this.drawn = true;
    });
    node.scene = this.ueScene;
    return node;
  }

  protected override execute(node: ParticleNode): void {
    if (!node._ueLoop) this.removeOne(node);
  }

  protected override reset(node: ParticleNode): void {
    node.visible = false;
  }
}

function playClip({ instance, part: clip }: ParticleNode): void {
  const animator = clip && instance?.getScript(Animator);
  const state = clip?.name === undefined ? animator?.defaultState : animator?.states.get(clip.name);
  if (!animator || !state) return;
  state.clipStart = clip?.start ?? 0;
  state.clipEnd = Number.isFinite(clip?.end) ? Number(clip?.end) : 1;
  animator.play(state.name);
}
