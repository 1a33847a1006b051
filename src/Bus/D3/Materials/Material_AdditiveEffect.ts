import type { ClipRect, Texture3D } from '#d3';
import { stage } from '#engine';
import { each, fog, GameMaterial, type MaterialShader, seenThrough } from './GameMaterial';
import { flag, part, picture, type Vector, vector } from './values';

export const effectAttributes = { a_Position: 'position', a_Texcoord0: 'uv0', a_Color: 'color' } as const;

/** Glow that is added to what lies below. */
export const added = { blend: ['srcAlpha', 'one'], cull: 'none', depthWrite: false } as const;
/** A picture that is laid over what lies below. */
export const laidOver = { ...seenThrough, cull: 'none' } as const;

/** Glow of one picture, which may flow. */
export class Material_AdditiveEffect extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'AdditiveEffect',
    types: ['AdditiveEffect'],
    attributes: effectAttributes,
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...fog,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_FlowDir', 'u_Color', 'u_MainTex', 'u_MainTex_ST', 'u_UIMask'),
    },
    passes: [added],
  };

  @vector() accessor _Color: Vector = [0, 0, 0, 0];
  @part('u_Color', 0) accessor _ColorR!: number;
  @part('u_Color', 1) accessor _ColorG!: number;
  @part('u_Color', 2) accessor _ColorB!: number;
  @part('u_Color', 3) accessor _ColorA!: number;
  @picture() accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [0, 0, 0, 0];
  @part('u_MainTex_ST', 0) accessor _MainTex_STX!: number;
  @part('u_MainTex_ST', 1) accessor _MainTex_STY!: number;
  @part('u_MainTex_ST', 2) accessor _MainTex_STZ!: number;
  @part('u_MainTex_ST', 3) accessor _MainTex_STW!: number;
  @flag('_VERTEXCOLOR') accessor _Use_VertexColor!: boolean;
  /** Where the picture flows to, in its own lengths a second. */
  @vector() accessor _FlowDir!: Vector;

  /** Tells the region that is left of an effect in the interface; what draws it does the cutting. */
  uiMask(region: Pick<ClipRect, 'x' | 'y' | 'width' | 'height'> | null): void {
    this.define('_UIMASK', region !== null);
    if (!region) return;
    const { x, y, width, height } = region;
    this.setVector('u_UIMask', [
      x / stage.width,
      y / stage.height,
      (x + width) / stage.width,
      (y + height) / stage.height,
    ]);
  }
}
