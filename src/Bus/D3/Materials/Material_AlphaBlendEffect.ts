import type { MaterialShader } from './GameMaterial';
import { laidOver, Material_AdditiveEffect } from './Material_AdditiveEffect';
import type { Vector } from './values';

/** A picture laid over what lies below, which may flow. */
export class Material_AlphaBlendEffect extends Material_AdditiveEffect {
  static override readonly shader: MaterialShader = {
    ...Material_AdditiveEffect.shader,
    name: 'AlphaBlendEffect',
    types: ['AlphaBlendEffect'],
    passes: [laidOver],
  };

  override get _FlowDir(): Vector {
    return super._FlowDir;
  }
  override set _FlowDir(value: Vector) {
    super._FlowDir = value;
    this.define('_USETIME', true);
  }
}
