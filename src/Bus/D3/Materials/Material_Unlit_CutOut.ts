import type { Texture3D } from '#d3';
import { each, fog, GameMaterial, type MaterialShader } from './GameMaterial';
import { figureQueue } from './Material_PBR';
import { number, picture, type Vector, vector } from './values';

/** Fences and nets: seen from both sides, with hard holes. */
export class Material_Unlit_CutOut extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'Unlit_CutOut',
    types: ['Unlit_CutOut'],
    attributes: { a_Position: 'position', a_Texcoord0: 'uv0' },
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...fog,
      ...each('material', 'u_Color', 'u_MainTex', 'u_MainTex_ST', 'u_Cutoff'),
    },
    // after the figures: they would glow through each wire
    passes: [{ cull: 'none', queue: figureQueue + 10 }],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  @picture() accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  @number() accessor _Cutoff = 0.5;
}
