import {
  BatcherPipe,
  type BindOptions,
  extensions,
  GlProgram,
  type Instruction,
  type InstructionPipe,
  type RenderPipe,
  Ticker,
  WebGLRenderer,
} from 'pixi.js';
import { ClipPipe } from './ClipPipe';
import { PicturePipe } from './PicturePipe';
import { UiBatcher, UiBatchPipe } from './UiBatcher';

extensions.remove(BatcherPipe);
extensions.add(UiBatcher, UiBatchPipe, ClipPipe, PicturePipe);
Ticker.system.autoStart = false;
Ticker.system.stop();
// sheets of texts are too wide for the 16 bits that some phones take otherwise
GlProgram.defaultOptions.preferredFragmentPrecision = 'highp';

/** What was drawn to before a 3D pass; kept, so that no frame makes a new one. */
let bound: BindOptions | undefined;

let current: WebGLRenderer<HTMLCanvasElement> | null = null;

/** Makes the one renderer; its canvas is sized by the stage. */
export async function createRenderer(canvas: HTMLCanvasElement): Promise<WebGLRenderer<HTMLCanvasElement>> {
  const renderer = new WebGLRenderer<HTMLCanvasElement>();
  await renderer.init({ canvas, backgroundColor: 0x000000, skipExtensionImports: true, antialias: true });
  current = renderer;
  return renderer;
}

/** The renderer; null before the stage has started. */
export function getRenderer(): WebGLRenderer<HTMLCanvasElement> | null {
  return current;
}

/** Adds a way of drawing to the running renderer: the 3D side joins it late. */
export function addPipe<Shown, Step extends Instruction>(
  name: string,
  pipe: RenderPipe<Shown> & InstructionPipe<Step>,
): void {
  if (current) Object.assign(current.renderPipes, { [name]: pipe });
}

/**
 * Puts everything back after somebody else has drawn with the context:
 * caches, target and viewport, then the scissor rectangle, in this order.
 */
export function backTo2D(renderer: WebGLRenderer): void {
  renderer.resetState();
  bound = renderer.renderTarget.getBindState(bound);
  renderer.renderTarget.bind(bound);
  clipPipeOf(renderer).apply();
}

export function clipPipeOf(renderer: WebGLRenderer): ClipPipe {
  return (renderer.renderPipes as unknown as { clip: ClipPipe }).clip;
}
