/*
 * Describes one see-through pass whose only material value is a colour, black at half opacity
 * unless set. Its queue of 2010 puts it before the 2400 and 2450 of figures.
 */
import { each, GameMaterial, type MaterialShader, seenThrough } from './GameMaterial';
import { type Vector, vector } from './values';

/** A soft disc on the ground, over scenery and below figures. */
export class Material_ShadowRec extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'ShadowRec',
    types: ['ShadowRec'],
    attributes: { a_Position: 'position', a_Texcoord0: 'uv0' },
    uniforms: { ...each('object', 'u_MvpMatrix'), ...each('material', 'u_Color') },
    passes: [{ ...seenThrough, queue: 2010 }],
  };

  @vector() accessor _Color: Vector = [0, 0, 0, 0.5];
}
