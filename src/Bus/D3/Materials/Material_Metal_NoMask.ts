import type { Texture3D } from '#d3';
import { each, fog, GameMaterial, type MaterialShader } from './GameMaterial';
import { number, picture, type Vector, vector } from './values';

export const metalAttributes = {
  a_Position: 'position',
  a_Texcoord0: 'uv0',
  a_Normal: 'normal',
  a_Tangent: 'tangent',
  a_Texcoord1: 'uv1',
} as const;

/** What scenery receives from its scene. */
export const sceneLight = {
  ...each('object', 'u_MvpMatrix', 'u_WorldMat', 'u_LightMap', 'u_LightmapScaleOffset'),
  ...each('camera', 'u_CameraPos'),
  ...each('scene', 'u_AmbientColor', 'u_DirectionLight.Color', 'u_DirectionLight.Direction'),
  ...fog,
};

/** Scenery in the light of its scene. */
export class Material_Metal_NoMask extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'Metal_NoMask',
    types: ['Metal_NoMask'],
    attributes: metalAttributes,
    uniforms: {
      ...sceneLight,
      ...each('material', 'u_Color', 'u_Cutoff', 'u_MainTex', 'u_MainTex_ST', 'u_BumpTex', 'u_BumpTex_ST'),
      ...each('material', 'u_HLightDir', 'u_HLightColor', 'u_Gloss'),
    },
    passes: [{}],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  /** Holes where the picture's opacity is below it. */
  @number('CUTOUT') accessor _Cutoff!: number;
  @picture('MAINTEX') accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  @picture('BUMPTEX') accessor _BumpTex: Texture3D | null = null;
  @vector() accessor _BumpTex_ST: Vector = [1, 1, 0, 0];
  /** The way of the light that gives the highlight; 0 is that of the scene. */
  @vector() accessor _HLightDir: Vector = [0, 0, 0, 0];
  /** Colour of the highlight; without it there is none. */
  @vector('HIGHLIGHT') accessor _HLightColor: Vector = [0, 0, 0, 0];
  /** The higher, the smaller is the highlight. */
  @number() accessor _Gloss = 12;
}
