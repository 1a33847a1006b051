import type { PassSpec, Texture3D } from '#d3';
import { each, GameMaterial, type MaterialShader } from './GameMaterial';
import { number, picture, type Vector, vector } from './values';

export const skinnedAttributes = {
  a_Position: 'position',
  a_Normal: 'normal',
  a_Tangent: 'tangent',
  a_Texcoord: 'uv0',
  a_BoneWeights: 'weights',
  a_BoneIndices: 'joints',
} as const;

/** Glow where scenery hides a figure; drawn after the scenery and before all figures. */
export const xRay = {
  blend: ['one', 'oneMinusSrcAlpha'],
  depthWrite: false,
  depthTest: 'greater',
  queue: 2400,
  needs: 'u_XRayColor',
} as const satisfies Partial<PassSpec>;

export const figureQueue = 2450;

/** Figures: their light comes from pictures of a lit ball. */
export class Material_PBR extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'MatCapPBR',
    types: ['MatCapPBR'],
    attributes: skinnedAttributes,
    uniforms: {
      ...each('element', 'u_Bones'),
      ...each('object', 'u_MvpMatrix', 'u_WorldMat'),
      ...each('camera', 'u_View', 'u_CameraPos'),
      ...each('material', 'u_Color', 'u_Cutoff', 'u_MatCapDiffTex', 'u_MatCapSpecTex', 'u_MatCapRefTex'),
      ...each('material', 'u_MainTex', 'u_MainTex_ST', 'u_BumpTex', 'u_MetalRough', 'u_MainTexFix'),
      ...each('material', 'u_BumpScale', 'u_SpecPower', 'u_RefPower', 'u_EmisColor', 'u_EmisPower'),
      ...each('material', 'u_XRayGloss', 'u_XRayColor', 'u_HitFlash'),
    },
    passes: [xRay, { queue: figureQueue }],
  };

  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  /** Holes where the picture's opacity is below it. */
  @number('CUTOUT') accessor _Cutoff!: number;
  @picture('MAINTEX') accessor _MainTex: Texture3D | null = null;
  /** Tiling, then offset. */
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  /** Brightness of the picture. */
  @number() accessor _MainTexFix = 1;
  /** Light by the direction that a surface faces; the picture is multiplied by it. */
  @picture() accessor _MatCapDiffTex: Texture3D | null = null;
  /** Gloss, which is added. */
  @picture('MATCAPSPECTEX') accessor _MatCapSpecTex: Texture3D | null = null;
  @number() accessor _SpecPower = 1;
  /** What metal reflects. */
  @picture('MATCAPREFTEX') accessor _MatCapRefTex: Texture3D | null = null;
  @number() accessor _RefPower = 1;
  /** How much it is metal and how rough it is, 0 to 1. */
  @vector() accessor _MetalRough: Vector = [0, 0, 0, 0];
  @picture('BUMPTEX') accessor _BumpTex: Texture3D | null = null;
  @number() accessor _BumpScale = 1;
  /** Colour and strength of the paints that glow. */
  @vector() accessor _EmisColor: Vector = [1, 1, 1, 1];
  @number() accessor _EmisPower = 1;
  /** Shows through scenery, as strong as its opacity; without it the figure stays hidden. */
  @vector() accessor _XRayColor!: Vector;
  /** 1: only the outline shows through. */
  @number() accessor _XRayGloss = 0;
  /** Brightens the figure towards white; 0 is off, 5 strong. */
  @number() accessor _HitFlash = 0;
}
