import type { Texture3D } from '#d3';
import { each, type MaterialShader, seenThrough } from './GameMaterial';
import { Material_Metal } from './Material_Metal';
import { sceneLight } from './Material_Metal_NoMask';
import { picture } from './values';

/** Scenery that one sees through: glass, force fields. */
export class Material_MetalTransparent extends Material_Metal {
  static override readonly shader: MaterialShader = {
    name: 'MetalTransparent',
    types: ['Metal_Transparent'],
    attributes: Material_Metal.shader.attributes,
    uniforms: {
      ...sceneLight,
      ...each('camera', 'u_Projection'),
      ...each('material', 'u_Color', 'u_Cutoff', 'u_MainTex', 'u_DisappearTex', 'u_MainTex_ST', 'u_BumpTex'),
      ...each('material', 'u_MaskTex', 'u_HLightDir', 'u_HLightColor', 'u_Gloss'),
    },
    passes: [seenThrough],
  };

  @picture('MAINTEX', 'TRANSPARENT') override accessor _MainTex: Texture3D | null = null;
}
