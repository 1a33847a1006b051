import type { Texture3D } from '#d3';
import type { MaterialShader } from './GameMaterial';
import { Material_PBR, xRay } from './Material_PBR';
import { picture } from './values';

/** Figures that one sees through: holograms, cloaked fighters. */
export class Material_PBRTransparent extends Material_PBR {
  static override readonly shader: MaterialShader = {
    ...Material_PBR.shader,
    name: 'MatCapPBR_TransParent',
    types: ['MatCapPBR_Transparent'],
    passes: [
      { ...xRay, blend: ['one', 'one'] },
      { blend: ['srcAlpha', 'oneMinusSrcAlpha'], depthWrite: true },
    ],
  };

  @picture('MAINTEX', 'TRANSPARENT') override accessor _MainTex: Texture3D | null = null;

  /** Always 0: what is faint stays visible. */
  override get _Cutoff(): number {
    return 0;
  }
  override set _Cutoff(_value: number) {
    this.setNumber('u_Cutoff', 0);
  }
}
