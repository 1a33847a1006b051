import { Animator, Camera3D, instantiate, type Renderer3D, Scene3D, type Sprite3D, Vector3 } from '#d3';
import { designHeight, loader, type Node, type Point, stage } from '#engine';
import { effectRow, type ParticleOptions, UIEffect } from '#src/Torv/TorvEngine/EngineUI/UIEffect';
import { TorvEventType } from '#src/Torv/TorvEngine/Event/TorvEventType';
import { ParticleNode } from './ParticleNode';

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

  /** An effect keeps its size, however high the stage is: the camera sees 20 units over the design's height. */
  onResize(): void {
    this.camera.verticalSize = (20 * stage.height) / designHeight;
  }

  /** `position` is the effect's place on its parent. It ends after one interval of its row, unless it loops. */
  create(
    id: number,
    parent: Node,
    position?: Point | null,
    callBack?: (() => void) | null,
    options: ParticleOptions = {},
  ): ParticleNode | undefined {
    const row = effectRow(id);
    const node = row && this.addNode(id, parent, row);
    if (!node) return undefined;
    node.visible = true;
    node._ue_proty = { position };
    node._ue_callback = callBack ?? null;
    if (options.clip) {
      node.part = options.clip;
      node.play = ({ clip }) => {
        node.part = clip;
        playPart(node);
      };
    }
    void this.load(node, id, `d3Res/ue/${row.src}.lh`, options);
    return node;
  }

  /** Its callback runs at the end of the effect, and also when it is hidden before. */
  override removeOne(node: ParticleNode): void {
    const { _ue_callback: callBack } = node;
    node.empty();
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

  /** Shows the effect, at once when its file is there. */
  private async load(node: ParticleNode, id: number, url: string, { scale }: ParticleOptions): Promise<void> {
    const { _ue_proty } = node;
    if (!loader.get(url)) await loader.load([url]);
    // hidden while it loaded, or in use for another effect by now
    if (node._ue_proty !== _ue_proty || !node.parent) return;
    const prefab = loader.get<Sprite3D>(url);
    if (!prefab) {
      ELog.e(id, '未找到资源!');
      return;
    }
    const instance = instantiate(prefab, this.ueScene.world);
    UE_Particle.getChildrenRender(instance, node.renders);
    node.fill(instance, scale);
    playPart(node);
  }
}

function playPart({ instance, part }: ParticleNode): void {
  const animator = instance?.getScript(Animator);
  if (!animator || !part) return;
  const { name, start = 0, end = 1 } = part;
  const state = name === undefined ? animator.defaultState : animator.states.get(name);
  if (!state) return;
  state.clipStart = start;
  state.clipEnd = Number.isNaN(end) ? 1 : end;
  animator.play(state.name);
}
