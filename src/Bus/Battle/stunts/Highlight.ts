import { realClock } from '#engine';
import type { LECSNode } from '../ECS/LECSNode';

/** Keeps one figure bright above the darkness. */
export class Highlight {
  private lit: LECSNode | undefined;

  play(duration: number, figure: LECSNode): void {
    this.end();
    figure.light();
    this.lit = figure;
    realClock.once(duration, this, this.end);
  }

  private end(): void {
    this.lit?.dim();
    this.lit = undefined;
  }
}
