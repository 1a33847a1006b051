import type { Texture3D } from '#d3';
import { each, type MaterialShader, seenThrough } from './GameMaterial';
import { Material_Metal } from './Material_Metal';
import { sceneLight } from './Material_Metal_NoMask';
import { picture } from './values';

/** The same for large panes, with less to compute. */
export class Material_MetalTransparent_Low extends Material_Metal {
  static override readonly shader: MaterialShader = {
    name: 'Metal_Transparent_Low',
    types: ['Metal_Transparent_Low'],
    attributes: Material_Metal.shader.attributes,
    uniforms: {
      ...sceneLight,
      ...each('camera', 'u_Projection'),
      ...each('material', 'u_Color', 'u_Cutoff', 'u_MainTex', 'u_DisappearTex', 'u_MainTex_ST'),
      ...each('material', 'u_MaskTex', 'u_HLightDir', 'u_HLightColor', 'u_Gloss'),
    },
    passes: [seenThrough],
  };

  @picture('MAINTEX', 'TRANSPARENT') override accessor _MainTex: Texture3D | null = null;
}
