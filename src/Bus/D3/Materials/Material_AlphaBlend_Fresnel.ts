import type { Texture3D } from '#d3';
import { each, fog, GameMaterial, type MaterialShader, seenThrough } from './GameMaterial';
import { number, picture, type Vector, vector } from './values';

/** Shields: glows only where the surface turns away from the viewer. */
export class Material_AlphaBlend_Fresnel extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'AlphaBlend_Fresnel',
    types: ['AlphaBlend_Fresnel'],
    attributes: { a_Position: 'position', a_Normal: 'normal', a_Texcoord0: 'uv0' },
    uniforms: {
      ...each('object', 'u_MvpMatrix', 'u_WorldMat'),
      ...each('camera', 'u_CameraPos'),
      ...fog,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_MainTex_ST', 'u_FlowDir', 'u_RimPower'),
    },
    passes: [seenThrough],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  /** Its pattern shows faintly on the whole surface. */
  @picture('MAINTEX') accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  /** Where the pattern flows to, in its own lengths a second. */
  @vector() accessor _FlowDir: Vector = [0, 0, 0, 0];
  /** The higher, the narrower is the rim. */
  @number() accessor _RimPower = 2.5;
}
