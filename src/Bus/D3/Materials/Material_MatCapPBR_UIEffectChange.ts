import type { Texture3D } from '#d3';
import { each, type MaterialShader } from './GameMaterial';
import { figureQueue, Material_PBR } from './Material_PBR';
import { number, picture, type Vector, vector } from './values';

/** A figure that takes on its second picture from the feet up. */
export class Material_MatCapPBR_UIEffectChange extends Material_PBR {
  static override readonly shader: MaterialShader = {
    name: 'MatCapPBR_UIEffectChange',
    types: ['MatCapPBR_UIEffectChange'],
    attributes: Material_PBR.shader.attributes,
    uniforms: {
      ...Material_PBR.shader.uniforms,
      ...each('material', 'u_SecondTex', 'u_MetalRough2', 'u_LineColor', 'u_EffectAnim', 'u_LineRange'),
    },
    passes: [{ queue: figureQueue }],
  };

  @picture('SECONDTEX') accessor _SecondTex: Texture3D | null = null;
  /** What `_MetalRough` is for the second picture. */
  @vector('METALROUGH2') accessor _MetalRough2: Vector = [0, 0, 0, 0];
  /** 0: the first picture, 1: the second, and between them the border at that share of the height. */
  @number() accessor _EffectAnim = 0;
  /** The bright line at the border and how high it is. */
  @vector() accessor _LineColor: Vector = [1, 1, 1, 1];
  @number() accessor _LineRange = 0.06;
}
