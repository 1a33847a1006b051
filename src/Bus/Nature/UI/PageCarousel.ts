import { type PointerInfo, realClock, set, tween } from '#engine';
import type { RepeatViewLayout } from '#layouts/Scenes/Nature/repeatView';

/** Distance from one name to the next, and the time in ms for it. */
const pitch = 214;
const turnTime = 250;
const pages = 3;

/** Names in the middle are larger and brighter than those beside it. */
const [largest, smallest] = [1.1, 0.75];

/** The names of the pages, which turn without an end. The open one stands in the middle. */
export class PageCarousel {
  page = 1;
  /** Names that have gone by, to the left. */
  private turned = 0;
  private isTurning = false;
  /** Where the finger on the names was last. */
  private finger = 0;

  constructor(
    private readonly ui: RepeatViewLayout,
    private readonly pageHandler: (page: number) => void,
  ) {
    const { btnLeft, btnRight, lstControl } = ui;
    btnLeft.on('click', () => void this.turn(1), this);
    btnRight.on('click', () => void this.turn(-1), this);
    lstControl.on('down', this.hold, this);
    lstControl.on('dragStart', this.drag, this);
    lstControl.on('dragMove', this.drag, this);
  }

  /** Opens the first page, without turning. */
  reset(): void {
    tween.stop(this);
    this.isTurning = false;
    this.page = 1;
    this.shift = 0;
  }

  /** Writes under the name of the open page. */
  tell(text: string): void {
    const middle = (((this.turned + 2) % this.names.length) + this.names.length) % this.names.length;
    for (const [index, name] of this.names.entries()) name.data = { msg: index === middle ? text : '' };
  }

  /** How far the names have moved to the left, in names. */
  get shift(): number {
    return this.turned;
  }
  set shift(shift: number) {
    this.turned = shift;
    const { names } = this;
    const rest = names.map((name) => name.fromLayout('x') ?? 0);
    const [first = 0, , middle = 0] = rest;
    const round = names.length * pitch;
    const reach = ((rest.at(-1) ?? 0) - first) / 2;
    for (const [index, name] of names.entries()) {
      const way = (((index - shift) * pitch) % round) + round;
      const x = first + (way % round);
      const size = Math.max(smallest, largest - Math.abs(x - middle) / reach);
      set(name, { x, scaleX: size, scaleY: size, alpha: size });
    }
  }

  private get names() {
    const { g1, g2, g3, g4, g5, g6 } = this.ui;
    return [g1, g2, g3, g4, g5, g6];
  }

  private hold({ stageX }: PointerInfo): void {
    this.finger = stageX;
  }

  private drag({ stageX }: PointerInfo): void {
    if (stageX === this.finger) return;
    void this.turn(stageX < this.finger ? 1 : -1);
    this.finger = stageX;
  }

  /** Turns by one name: 1 to the left, −1 to the right. */
  private async turn(step: 1 | -1): Promise<void> {
    if (this.isTurning) return;
    this.isTurning = true;
    await tween.to<PageCarousel>(this, { shift: this.turned + step }, turnTime, { clock: realClock }).ended;
    this.isTurning = false;
    this.page = ((this.page - 1 + step + pages) % pages) + 1;
    this.pageHandler(this.page);
  }
}
