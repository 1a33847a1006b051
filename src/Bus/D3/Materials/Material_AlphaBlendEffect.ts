import type { MaterialShader } from './GameMaterial';
import { laidOver, Material_AdditiveEffect } from './Material_AdditiveEffect';
import { type Vector, vector } from './values';

/** A picture laid over what lies below, which may flow. */
export class Material_AlphaBlendEffect extends Material_AdditiveEffect {
  static override readonly shader: MaterialShader = {
    ...Material_AdditiveEffect.shader,
    name: 'AlphaBlendEffect',
    types: ['AlphaBlendEffect'],
    passes: [laidOver],
  };

  @vector('_USETIME') override accessor _FlowDir: Vector = [0, 0, 0, 0];
}
