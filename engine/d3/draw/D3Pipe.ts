/*
 * Lets PixiJS draw 3D nodes among its 2D pictures with one shared WebGL context. While the
 * instructions are built, adjoining 3D displays are gathered into a single one. When that is
 * executed, the showing nodes first learn their place, then three.js gets the context, the nodes
 * draw through a common DrawPass, and PixiJS gets the context back.
 */
import type {
  Instruction,
  InstructionPipe,
  InstructionSet,
  WebGLRenderer as Pixi,
  RenderPipe,
} from 'pixi.js';
import type { WebGLRenderer } from 'three';
import { backTo2D, clipPipeOf } from '../../render/renderer';
import { stage } from '../../stage/Stage';
import type { Display3D } from '../scene/Node3D';
import { DrawPass } from './DrawPass';
import { frame } from './frame';

/** Neighbours in the drawing order, with no 2D picture between them. */
interface D3Instruction extends Instruction {
  readonly displays: Display3D[];
}

const isOurs = (instruction: Instruction | undefined): instruction is D3Instruction =>
  instruction?.renderPipeId === 'd3';

const isShowing = ({ node }: Display3D): boolean => node.showing;

/** Draws 3D nodes at their place in the 2D order. */
export class D3Pipe implements RenderPipe<Display3D>, InstructionPipe<D3Instruction> {
  private readonly pass: DrawPass;

  constructor(
    private readonly pixi: Pixi,
    private readonly three: WebGLRenderer,
  ) {
    this.pass = new DrawPass(three);
  }

  addRenderable(display: Display3D, set: InstructionSet): void {
    // Puts the 2D pictures batched so far into the set. This must come before the last instruction
    // is read, or a 3D node could join neighbours across a picture that belongs between them.
    this.pixi.renderPipes.batch.break(set);
    // The array can hold old entries beyond instructionSize, so its length would not lead to the
    // last instruction.
    const last = set.instructions[set.instructionSize - 1];
    if (isOurs(last)) {
      last.displays.push(display);
      return;
    }
    const instruction: D3Instruction = { renderPipeId: 'd3', canBundle: false, displays: [display] };
    set.add(instruction);
  }

  updateRenderable(): void {}

  /** Never asks for new instructions: what a 3D node shows is read when it is drawn. */
  validateRenderable(): boolean {
    return false;
  }

  execute({ displays }: D3Instruction): void {
    const { top: clip } = clipPipeOf(this.pixi);
    // An empty clip lets nothing through, so the change of context is spared and no pass is
    // counted.
    if (clip?.width === 0 || clip?.height === 0) return;
    if (!displays.some(isShowing)) return;
    // Every place is told before anything is drawn: onPlace may move sprites, and the pass draws
    // several of them together.
    for (const display of displays) {
      if (!isShowing(display)) continue;
      display.place.follow(display, clip);
      display.node.onPlace(display.place);
    }
    this.begin();
    for (const display of displays) {
      if (isShowing(display)) display.node.draw(this.pass, display.place);
    }
    // Sprites may still be waiting in the pass, and they need the context that end() gives away.
    this.pass.flush();
    this.end();
  }

  /** Gives the context to three.js, cut as the 2D pictures around are. */
  private begin(): void {
    const { pixi, three } = this;
    const { top: clip } = clipPipeOf(pixi);
    const { x, y, width, height } = stage.canvasRect;
    const { pixelHeight } = pixi.renderTarget.renderTarget;
    // PixiJS has changed the context behind three.js's back; without this, three.js would skip
    // settings that it believes are still in force.
    three.resetState();
    three.setViewport(x, pixelHeight - y - height, width, height);
    three.setScissorTest(clip !== undefined);
    // WebGL counts y from the bottom: in a target 1000 high, a clip at y 100 with height 200
    // begins at 700.
    if (clip) three.setScissor(clip.x, pixelHeight - clip.y - clip.height, clip.width, clip.height);
    // Clearing obeys the scissor, so this comes after it and leaves the depth outside the clip
    // alone.
    three.clearDepth();
    this.pass.begin(width, height);
    frame.passes++;
  }

  private end(): void {
    this.three.setScissorTest(false);
    backTo2D(this.pixi);
  }
}
