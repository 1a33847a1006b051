import type { Texture3D } from '#d3';
import { each, fog, GameMaterial, type MaterialShader } from './GameMaterial';
import { number, picture, type Vector, vector } from './values';

/** Signs: bright without light, and now and then a gleam runs over the masked parts. */
export class Material_EngineT3M_FakeSpecMask extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'EngineT3M_FakeSpecMask',
    types: ['EngineT3M_FakeSpecMask'],
    attributes: { a_Position: 'position', a_Texcoord0: 'uv0' },
    uniforms: {
      ...each('object', 'u_MvpMatrix'),
      ...fog,
      ...each('scene', 'u_Time'),
      ...each('material', 'u_Color', 'u_MainTex', 'u_MainTex_ST', 'u_MaskTex', 'u_SpecColor', 'u_SpecTime'),
    },
    passes: [{}],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  @picture() accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  /** White where the gleam shows. */
  @picture() accessor _MaskTex: Texture3D | null = null;
  @vector() accessor _SpecColor: Vector = [1, 1, 1, 1];
  /** Seconds from one gleam to the next. */
  @number() accessor _SpecTime = 4;
}
