import type { Texture3D } from '#d3';
import { each, fog, type MaterialShader } from './GameMaterial';
import { effectAttributes, laidOver, Material_AdditiveEffect } from './Material_AdditiveEffect';
import { flag, part, picture, type Vector, vector } from './values';

/** A picture laid over what lies below, which another one cuts; both may flow. */
export class Material_AlphaBlend_Mask extends Material_AdditiveEffect {
  static override readonly shader: MaterialShader = {
    name: 'AlphaBlend_Mask',
    types: ['AlphaBlend_Mask'],
    attributes: effectAttributes,
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...fog,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_MaskTex', 'u_MainTex_ST', 'u_MaskTex_ST', 'u_TimeFlow'),
      ...each('material', 'u_UIMask'),
    },
    passes: [laidOver],
  };

  @picture('MASKTEX') accessor _MaskTex: Texture3D | null = null;
  @vector() accessor _MaskTex_ST: Vector = [0, 0, 0, 0];
  @part('u_MaskTex_ST', 0) accessor _MaskTex_STX!: number;
  @part('u_MaskTex_ST', 1) accessor _MaskTex_STY!: number;
  @part('u_MaskTex_ST', 2) accessor _MaskTex_STZ!: number;
  @part('u_MaskTex_ST', 3) accessor _MaskTex_STW!: number;
  @flag('_USETIMEFLOW') accessor _Use_TimeFlow!: boolean;
  /** Where the picture flows to, then the mask, in their own lengths a second. */
  @vector() accessor _TimeFlow!: Vector;
}
