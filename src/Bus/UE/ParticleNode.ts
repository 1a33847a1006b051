import { type DrawPlace, type Renderer3D, type Sprite3D, Sprite3DNode, Vector3 } from '#d3';
import { type Point, stage } from '#engine';
import { Material_AdditiveEffect } from '#src/Bus/D3/Materials/Material_AdditiveEffect';
import type { ParticleOptions } from '#src/Torv/TorvEngine/EngineUI/UIEffect';

const place = new Vector3();

/** Shows a particle effect at its place among the 2D nodes. */
export class ParticleNode extends Sprite3DNode {
  interval = 0;
  /** All that draws the effect, depth first. */
  renders: Renderer3D[] = [];
  _ue_proty: { readonly position?: Point | null } = {};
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

  /** `onDraw` is called for each drawing. */
  constructor(private readonly onDraw: () => void) {
    super();
  }

  fill(instance: Sprite3D, [x, y = x]: readonly [x: number, y?: number] = [1]): void {
    this.instance = instance;
    this.size.copy(instance.localScale);
    this.size.x *= x;
    this.size.y *= y;
    this.drawnScale = 0;
  }

  /** Destroys the effect and is ready for the next one. */
  empty(): void {
    this.instance?.destroy();
    this.instance = null;
    this.renders = [];
    this._ue_proty = {};
    this._ue_callback = null;
    this._clipInfoID = 0;
    this.play = undefined;
    this.part = undefined;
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
