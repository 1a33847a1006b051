import type { Texture3D } from '#d3';
import { each, type MaterialShader } from './GameMaterial';
import { Material_Metal_NoMask } from './Material_Metal_NoMask';
import { number, picture } from './values';

/** Scenery whose highlight a mask cuts, and which can burn away. */
export class Material_Metal extends Material_Metal_NoMask {
  static override readonly shader: MaterialShader = {
    name: 'Metal',
    types: ['Metal', 'Metal_Distance'],
    attributes: Material_Metal_NoMask.shader.attributes,
    uniforms: {
      ...Material_Metal_NoMask.shader.uniforms,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_MaskTex', 'u_DisappearTex', 'u_DisolveRange', 'u_RampPower', 'u_RampTex'),
    },
    passes: [{}],
  };

  /** White where the highlight shows. */
  @picture('MASKTEX') accessor _MaskTex: Texture3D | null = null;
  /** The darkest parts go first. */
  @picture('DISAPPEARTEX') accessor _DisappearTex: Texture3D | null = null;
  /** Share that has burnt away, 0 to 1. */
  @number() accessor _DisolveRange = 0;
  /** Colours of the burning edge, from the hole on. */
  @picture() accessor _RampTex: Texture3D | null = null;
  @number() accessor _RampPower = 1;
}
