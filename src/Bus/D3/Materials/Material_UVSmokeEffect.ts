import type { Texture3D } from '#d3';
import { each, fog, GameMaterial, type MaterialShader } from './GameMaterial';
import { effectAttributes, laidOver } from './Material_AdditiveEffect';
import { picture, type Vector, vector } from './values';

/** Smoke and clouds, where two flows of one picture meet; soft at the edge of its mesh. */
export class Material_UVSmokeEffect extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'UVSmokeEffect',
    types: ['UVSmokeEffect'],
    attributes: effectAttributes,
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...fog,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_MainTex_ST', 'u_FlowDir'),
    },
    passes: [laidOver],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  /** Its red is how dense the smoke is. */
  @picture() accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  /** The first flow, then the second, in lengths of the picture a second. */
  @vector() accessor _FlowDir: Vector = [0.03, 0.1, -0.05, 0.07];
}
