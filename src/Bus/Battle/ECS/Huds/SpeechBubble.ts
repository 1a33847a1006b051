import { type Label, type Node, sineOut, tween } from '#engine';

/** Room around the text. */
const margin = { x: 32, y: 20 };
const mostWidth = 316;

interface BubbleParts {
  readonly msgBox: Node;
  readonly msgLabel: Label;
  /** Shows that he speaks. */
  readonly nameFocusImg: Node;
}

/** Says one line after the other, each when the last one has faded. */
export class SpeechBubble {
  private lines: readonly string[] = [];
  /** How many lines were asked for. */
  private said = 0;
  private seconds = 0;
  private talks = false;
  /** Runs when the line that shows has gone. */
  private done: (() => void) | undefined;

  constructor(private readonly parts: BubbleParts) {}

  /** A line still shows. */
  get isTalking(): boolean {
    return this.talks;
  }

  /** What is to be said, and how long a line stays. */
  prepare(lines: readonly string[] = [], seconds = 0): void {
    this.lines = lines;
    this.seconds = seconds;
  }

  /** An empty line passes without a bubble. `done` runs when the line has gone, also when it was cut short. */
  sayNext(done?: () => void): void {
    if (this.talks) return;
    const line = this.lines[this.said++ % this.lines.length];
    if (!line) {
      done?.();
      return;
    }
    this.done = done;
    const { msgBox, msgLabel, nameFocusImg } = this.parts;
    this.talks = true;
    nameFocusImg.visible = true;
    msgBox.visible = true;
    msgBox.width = Math.min(mostWidth, line.length * msgLabel.fontSize + margin.x);
    msgLabel.text = line;
    msgBox.height = msgLabel.height + margin.y;
    tween.to(msgBox, { alpha: 0 }, this.seconds * 1000, {
      ease: sineOut,
      onEnd: () => this.hide(),
    });
  }

  /** Silent, with nothing to say. */
  reset(): void {
    tween.stop(this.parts.msgBox);
    this.hide();
    this.lines = [];
    this.said = 0;
  }

  private hide(): void {
    const { msgBox, nameFocusImg } = this.parts;
    msgBox.visible = false;
    msgBox.alpha = 1;
    nameFocusImg.visible = false;
    this.talks = false;
    const { done } = this;
    this.done = undefined;
    done?.();
  }
}
