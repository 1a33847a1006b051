import { type Node, type PointerInfo, realClock, stage } from '#engine';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { LiveView } from '../pages/LiveView';
import { isSecondHalf } from './isSecondHalf';

/** What is paid for; where it tells of a refusal itself, it completes with whether it was done. */
type Step = () => Promise<Answer<unknown> | boolean | undefined>;

interface Pace {
  /** Time in ms before the second step, the third, and so on; the last one goes on. */
  readonly waits: readonly number[];
  /** What a wait begins with: the step itself, or its answer. */
  readonly from: 'press' | 'reply';
}

/**
 * Pays when a button is pressed, and again as long as it is held. A refusal ends it, and so does whatever keeps the
 * finger from the button: a popup over it, a page that closes.
 */
export class HoldRepeat {
  /** The press under way; null between presses. */
  private finger: PointerInfo | null = null;
  private steps = 0;
  /** A step has no answer yet. */
  private isAsking = false;
  /** The press whose refusal the player has heard of. */
  private refused: PointerInfo | null = null;

  constructor(
    private readonly view: LiveView,
    private readonly button: Node,
    private readonly pace: Pace,
    private readonly step: Step,
  ) {
    button.on('down', this.press, this);
    button.on('out', this.lift, this);
  }

  get isHeld(): boolean {
    return this.finger !== null;
  }

  private press(finger: PointerInfo): void {
    this.finger = finger;
    this.steps = 0;
    // a button that has been disabled under the finger hears nothing
    stage.on('up', this.lift, this);
    // the second half of a double tap pays only when it is held
    if (isSecondHalf(this.button)) realClock.once(this.pace.waits[0] ?? 0, this, this.payAgain);
    else void this.pay(finger);
  }

  private lift({ pointerId }: PointerInfo): void {
    if (pointerId === this.finger?.pointerId) this.end();
  }

  private end(): void {
    this.finger = null;
    stage.off('up', this.lift, this);
    realClock.clear(this, this.payAgain);
  }

  private payAgain(): void {
    const { finger } = this;
    if (finger && stage.shown && stage.reaches(this.button, finger.stageX, finger.stageY))
      void this.pay(finger);
    else this.end();
  }

  private async pay(finger: PointerInfo): Promise<void> {
    const { waits, from } = this.pace;
    // who presses again before the answer goes on from it
    if (from === 'reply' && this.isAsking) return;
    const wait = waits[this.steps++] ?? waits.at(-1) ?? 0;
    if (from === 'press') realClock.once(wait, this, this.payAgain);
    this.isAsking = true;
    const answer = await this.step();
    this.isAsking = false;
    const isDone = typeof answer === 'object' ? answer.ok : answer;
    if (typeof answer === 'object' && !answer.ok && finger !== this.refused) {
      this.refused = finger;
      this.view.refused(answer);
    }
    if (from === 'press' ? finger !== this.finger : !this.isHeld) return;
    if (!isDone) this.end();
    else if (from === 'reply') realClock.once(wait, this, this.payAgain);
  }
}
