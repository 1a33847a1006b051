/*
 * Describes a skinned figure material that shares its mesh attributes and its queue with
 * Material_PBR but has a single pass, so no glow shows through scenery. Each accessor reads and
 * writes the uniform of its name, and a picture that is set also switches on its define.
 */
import type { Texture3D } from '#d3';
import { each, GameMaterial, type MaterialShader } from './GameMaterial';
import { figureQueue, skinnedAttributes } from './Material_PBR';
import { number, picture, type Vector, vector } from './values';

/** Shown items: light and polish from two pictures of a ball. */
export class Material_TwoCap extends GameMaterial {
  static override readonly shader: MaterialShader = {
    name: 'MatCap_TwoCap',
    types: ['MatCap_TwoCap'],
    attributes: skinnedAttributes,
    uniforms: {
      ...each('element', 'u_Bones'),
      ...each('object', 'u_MvpMatrix', 'u_WorldMat'),
      ...each('camera', 'u_View', 'u_CameraPos'),
      ...each('material', 'u_Color', 'u_Cutoff', 'u_MatCapDiffTex', 'u_MatCapSpecTex', 'u_MainTex'),
      ...each('material', 'u_MainTex_ST', 'u_BumpTex', 'u_MainTexFix', 'u_BumpScale', 'u_SpecPower'),
    },
    passes: [{ queue: figureQueue }],
  };

  /**
   * The first null switches nothing on. Once a picture was set, its define stays on, even after
   * null is set again.
   */
  @picture('MATCAPDIFFTEX') accessor _MatCapDiffTex: Texture3D | null = null;
  @picture('MATCAPSPECTEX') accessor _MatCapSpecTex: Texture3D | null = null;
  @picture('MAINTEX') accessor _MainTex: Texture3D | null = null;
  @picture('BUMPTEX') accessor _BumpTex: Texture3D | null = null;
  @vector() accessor _MainTex_ST: Vector = [1, 1, 0, 0];
  @vector() accessor _Color: Vector = [1, 1, 1, 1];
  /** Brightness of the picture. */
  @number() accessor _MainTexFix = 1;
  @number() accessor _BumpScale = 1;
  @number() accessor _SpecPower = 1;
  /**
   * Unlike in Material_PBR, setting this switches no CUTOUT define on.
   */
  @number() accessor _Cutoff = 0;
}
