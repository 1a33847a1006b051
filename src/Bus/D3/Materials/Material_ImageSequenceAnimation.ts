/*
 * Lays one frame at a time of a gridded picture over the scene, seen from both sides. The grid and
 * speed go to the shader as a uniform beside the scene's time; no code here steps the frames.
 */
import type { Texture3D } from '#d3';
import { each, GameMaterial, type MaterialShader } from './GameMaterial';
import { effectAttributes, laidOver } from './Material_AdditiveEffect';
import { picture, type Vector, vector } from './values';

/** Shows the frames of a picture one after the other. */
export class Material_ImageSequenceAnimation extends GameMaterial {
  /**
   * With one pass, `init` takes the programs from the last file it is given, and enters the class
   * as `d3.ImageSequenceAnimation`.
   */
  static override readonly shader: MaterialShader = {
    name: 'ImageSequenceAnimation',
    types: ['ImageSequenceAnimation'],
    attributes: effectAttributes,
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...each('scene', 'u_Time'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_Frames'),
    },
    passes: [laidOver],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  @picture() accessor _MainTex: Texture3D | null = null;
  /** Columns, rows, frames a second. */
  @vector() accessor _Frames: Vector = [1, 1, 0, 0];
}
