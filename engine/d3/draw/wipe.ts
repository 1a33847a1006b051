import { Color, type WebGLRenderer } from 'three';
import type { Camera3D } from '../scene/Camera3D';

const ground = new Color();

/** Wipes what a camera wants wiped before it draws; an opacity of 0 leaves nothing of its colour. */
export function wipe(three: WebGLRenderer, { clear, clearColor }: Camera3D, alpha = 1): void {
  if (clear === 'none') return;
  three.setClearColor(ground.setRGB(clearColor.x, clearColor.y, clearColor.z), alpha);
  three.clear(clear === 'color', true, false);
}
