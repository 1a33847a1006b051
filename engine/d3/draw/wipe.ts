import { Color, type Vector3, type WebGLRenderer } from 'three';

const ground = new Color();

/** Wipes colour and depth; an opacity of 0 leaves nothing of the colour. */
export function wipe(three: WebGLRenderer, { x, y, z }: Vector3, alpha: number): void {
  three.setClearColor(ground.setRGB(x, y, z), alpha);
  three.clear(true, true, false);
}
