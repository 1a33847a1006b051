import { ColorManagement, LinearSRGBColorSpace, type WebGLInfo, WebGLRenderer } from 'three';
import { drawBeforeStage } from '../../render/beforeStage';
import { addPipe, getRenderer } from '../../render/renderer';
import { D3Pipe } from './D3Pipe';
import { frame } from './frame';
import { farToNear, nearToFar } from './order';
import { drawTargets, hasTargets } from './targets';

ColorManagement.enabled = false;

let renderer: WebGLRenderer | null = null;

/** three.js on the canvas and context of the 2D side; null before the stage has started. */
export function joinThree(): WebGLRenderer | null {
  const pixi = getRenderer();
  if (renderer || !pixi) return renderer;
  // three.js uploads textures at once, and not as PixiJS has set it
  pixi.resetState();
  renderer = new WebGLRenderer({ canvas: pixi.canvas, context: pixi.gl, antialias: true });
  renderer.autoClear = false;
  renderer.outputColorSpace = LinearSRGBColorSpace;
  renderer.info.autoReset = false;
  // asking for errors waits for the compiler
  renderer.debug.checkShaderErrors = import.meta.env.DEV;
  renderer.setOpaqueSort(nearToFar);
  renderer.setTransparentSort(farToNear);
  pixi.resetState();
  // three.js sets the context up anew when the browser gives back graphics memory that it had taken
  pixi.canvas.addEventListener('webglcontextrestored', () => pixi.resetState());
  addPipe('d3', new D3Pipe(pixi, renderer));
  drawBeforeStage(startFrame);
  return renderer;
}

function startFrame(): void {
  frame.count++;
  frame.passes = 0;
  renderer?.info.reset();
  if (hasTargets()) betweenDrawings(drawTargets);
}

/** Lets three.js work between two drawings of the 2D side. */
export function betweenDrawings(work: (three: WebGLRenderer) => void): void {
  const three = joinThree();
  if (!three) return;
  three.resetState();
  work(three);
  getRenderer()?.resetState();
}

/** Counts of three.js; null before it has joined. */
export const threeInfo = (): WebGLInfo | null => renderer?.info ?? null;
