import type { Texture3D } from '#d3';
import { each, GameMaterial, type MaterialShader } from './GameMaterial';
import { sceneLight } from './Material_Metal_NoMask';
import { number, picture, type Vector, vector } from './values';

/** Water and toxic pools: two patterns of waves pass over the tint of the depth. */
export class Material_Water extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'EngineWater',
    types: ['EngineWater'],
    attributes: { a_Position: 'position', a_Texcoord0: 'uv0' },
    uniforms: {
      ...sceneLight,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_WaveTex', 'u_WaveSize', 'u_FlowDir', 'u_GlintColor'),
    },
    passes: [{}],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  /** The tint, by the paints of the mesh: lower shades are deeper water. */
  @picture() accessor _MainTex: Texture3D | null = null;
  /** Waves; its green is their crests. */
  @picture() accessor _WaveTex: Texture3D | null = null;
  /** Units that one picture of waves covers. */
  @number() accessor _WaveSize = 6;
  /** Where the first pattern goes in the scene, then the second; x and z, units a second. */
  @vector() accessor _FlowDir: Vector = [0.3, 0.1, -0.2, 0.15];
  /** Shines where crests of both meet. */
  @vector() accessor _GlintColor: Vector = [1, 0.8, 0.55, 1];
}
