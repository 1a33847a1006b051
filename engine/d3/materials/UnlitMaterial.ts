import { Material3D } from './Material3D';
import type { Texture3D } from './Texture3D';

/** One colour or picture without light or fog. */
export class UnlitMaterial extends Material3D {
  constructor() {
    super('Plain');
    this.define('TINTED', true);
    this._Color = [1, 1, 1, 1];
  }

  /** Red, green, blue and opacity, 0 to 1. */
  get _Color(): readonly number[] {
    return this.getVector('u_Color');
  }
  set _Color(value: readonly number[]) {
    this.setVector('u_Color', value);
  }

  get _MainTex(): Texture3D | null {
    return this.getTexture('u_MainTex');
  }
  set _MainTex(value: Texture3D | null) {
    this.setTexture('u_MainTex', value);
  }
}

/** What code makes is drawn with this at first. */
export const plainMaterial = new UnlitMaterial();
