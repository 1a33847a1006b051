import { types3D, UnlitMaterial } from '#d3';

/** Draws the palette alone, as the other side does. */
class Figure extends UnlitMaterial {
  _MatCapDiffTex = null;
  _MatCapSpecTex = null;
  _XRayColor = null;
}

/** Has models look the same as with three.js alone. */
export function drawPlainly(): void {
  types3D.set('d3.MatCapPBR', Figure);
  types3D.set('d3.ShadowRec', UnlitMaterial);
}
