import { type Clock, gameClock, type Label } from '#engine';

/** ms between two letters. */
const pace = 50;

/** Writes lines into a label, letter by letter. */
export class Typewriter {
  private text = '';
  private shown = 0;
  private since = 0;

  /** On the game clock, unless it has to go on while the game stands still. */
  constructor(
    private readonly label: Label,
    private readonly clock: Clock = gameClock,
  ) {}

  get isWriting(): boolean {
    return this.shown < this.text.length;
  }

  write(text: string): void {
    this.text = text;
    this.since = this.clock.now;
    this.next();
    if (this.isWriting) this.clock.loop(pace, this, this.next);
  }

  /** Shows the rest of the line at once. */
  finish(): void {
    this.clock.clear(this, this.next);
    this.shown = this.text.length;
    this.label.text = this.text;
  }

  /** As many letters as the time allows, however few frames there were. */
  private next(): void {
    this.shown = 1 + Math.floor((this.clock.now - this.since) / pace);
    if (this.isWriting) this.label.text = this.text.slice(0, this.shown);
    else this.finish();
  }
}
