import {
  type Container,
  type Effect,
  ExtensionType,
  type Instruction,
  type InstructionSet,
  type WebGLRenderer,
} from 'pixi.js';
import type { Rect } from '../nodes/coordinates';

interface ClipInstruction extends Instruction {
  /** Null ends the innermost clip. */
  readonly container: Container | null;
  readonly rect: Rect | null;
}

const everything: Rect = { x: -1e6, y: -1e6, width: 2e6, height: 2e6 };

/** Cuts a container to a rectangle of its own coordinates. */
export class ClipEffect implements Effect {
  readonly pipe = 'clip';
  readonly priority = 0;

  constructor(readonly rect: Rect) {}

  destroy(): void {}
}

/** Draws clipped containers with a scissor rectangle; clips inside clips intersect. */
export class ClipPipe {
  static readonly extension = { type: [ExtensionType.WebGLPipes], name: 'clip' } as const;
  /** Clips from the outermost in; those beyond `depth` wait for their next use. */
  private readonly stack: Rect[] = [];
  private depth = 0;

  constructor(private readonly renderer: WebGLRenderer) {}

  /** The clip in force, in pixels from the top left. */
  get top(): Rect | undefined {
    return this.stack[this.depth - 1];
  }

  push(effect: ClipEffect, container: Container, instructions: InstructionSet): void {
    this.add(instructions, container, effect.rect);
  }

  pop(_effect: ClipEffect, _container: Container, instructions: InstructionSet): void {
    this.add(instructions, null, null);
  }

  execute({ container, rect }: ClipInstruction): void {
    if (container && rect) this.enter(container, rect);
    else this.depth--;
    this.apply();
  }

  /** Sets the scissor rectangle again; needed after somebody else has drawn. */
  apply(): void {
    const { gl } = this.renderer;
    const clip = this.top;
    if (!clip) {
      gl.disable(gl.SCISSOR_TEST);
      return;
    }
    const { pixelHeight } = this.renderer.renderTarget.renderTarget;
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(clip.x, pixelHeight - clip.y - clip.height, clip.width, clip.height);
  }

  destroy(): void {}

  private enter(container: Container, rect: Rect): void {
    const { a, d, tx, ty } = container.worldTransform;
    const x0 = Math.round(a * rect.x + tx);
    const x1 = Math.round(a * (rect.x + rect.width) + tx);
    const y0 = Math.round(d * rect.y + ty);
    const y1 = Math.round(d * (rect.y + rect.height) + ty);
    const outer = this.top ?? everything;
    this.stack[this.depth] ??= { x: 0, y: 0, width: 0, height: 0 };
    const box = this.stack[this.depth++] as Rect;
    box.x = Math.max(outer.x, Math.min(x0, x1));
    box.y = Math.max(outer.y, Math.min(y0, y1));
    box.width = Math.max(0, Math.min(outer.x + outer.width, Math.max(x0, x1)) - box.x);
    box.height = Math.max(0, Math.min(outer.y + outer.height, Math.max(y0, y1)) - box.y);
  }

  private add(instructions: InstructionSet, container: Container | null, rect: Rect | null): void {
    this.renderer.renderPipes.batch.break(instructions);
    instructions.add({ renderPipeId: 'clip', canBundle: false, container, rect } as ClipInstruction);
  }
}
