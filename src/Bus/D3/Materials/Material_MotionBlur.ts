import type { Texture3D } from '#d3';
import { each, GameMaterial, type MaterialShader } from './GameMaterial';
import { number, picture } from './values';

/** Draws what a camera saw as if everything flew apart from one point. */
export class Material_MotionBlur extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'MotionBlur',
    types: ['MotionBlur'],
    attributes: { a_Position: 'position', a_Texcoord0: 'uv0' },
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...each('material', 'u_MainTex', 'u_CenterX', 'u_CenterY', 'u_BufferRadius', 'u_Level'),
    },
    passes: [{ cull: 'none' }],
  };

  @picture() accessor _MainTex: Texture3D | null = null;
  /** The point that stays still, on the mesh's own picture. */
  @number() accessor _CenterX = 0.5;
  @number() accessor _CenterY = 0.5;
  /** This far from the point the blur is full. */
  @number() accessor _BufferRadius = 0.5;
  /** How strong it is: samples for each point of the picture, at most 32. */
  @number() accessor _Level = 10;
}
