/*
 * Draws a tinted picture with the depth test off, so nearer things drawn before it don't hide it.
 * Its uniforms replace the parent's list rather than extend it, without fog or time.
 */
import { each, type MaterialShader } from './GameMaterial';
import { effectAttributes, laidOver, Material_AdditiveEffect } from './Material_AdditiveEffect';
import type { Vector } from './values';

/** A picture laid over everything, however near that is. */
export class Material_Alpha_Blended_TestOff extends Material_AdditiveEffect {
  static override readonly shader: MaterialShader = {
    name: 'Alpha Blended_TestOff',
    types: ['Alpha Blended_TestOff'],
    attributes: effectAttributes,
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_MainTex_ST', 'u_UIMask'),
    },
    passes: [{ ...laidOver, depthTest: 'off' }],
  };

  /**
   * A second name for `_Color`: both reach one value, and nothing is stored here.
   */
  get _TintColor(): Vector {
    return this._Color;
  }
  set _TintColor(value: Vector) {
    this._Color = value;
  }
}
