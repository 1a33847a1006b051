import { Image, type Node, quarticInOut, realClock, set, tween } from '#engine';
import type { IT_identifyTreasures } from '#tables';
import { shake } from './shake';

/** Where the chests lie, four in a row. */
const places = [
  [451, 119, 291, 462, 632],
  [621, 109, 286, 465, 643],
  [791, 95, 281, 469, 656],
  [961, 84, 278, 474, 669],
].flatMap(([y = 0, ...row]) => row.map((x) => ({ x, y })));
/** Where they come from. */
const middle = { x: 374, y: 704 };
/** In ms: the way of a chest to its place, and from one flash to the next. */
const [flight, flashPause] = [300, 2000];
/** How far a chest rises while it is shaken. */
const lift = 26;

const picture = (look = ''): string => `uiRes/appraise/icon_appraisal_box${look}.png`;
const looks: Readonly<Record<string, string>> = { yellow: picture('3'), white: picture('2') };

/** Sixteen closed chests, which show now and then what may be in them. */
export class ChestBoard {
  private readonly chests: readonly Image[];
  private rows: readonly IT_identifyTreasures[] = [];
  /** Places whose chests have not flashed yet. */
  private unflashed: number[] = [];

  /** `onTap` hears of taps once all chests are at their places. */
  constructor(
    box: Node,
    private readonly onTap: (place: number) => void,
  ) {
    this.chests = places.map(() =>
      box.addChild(set(new Image(), { skin: picture(), anchorX: 0.5, visible: false })),
    );
  }

  /** Sends the chests to their places, one after the other. */
  async deal(rows: readonly IT_identifyTreasures[]): Promise<void> {
    this.clear();
    this.rows = rows;
    const ways = this.chests.map((chest, i) => {
      set(chest, { ...middle, visible: true });
      const options = { clock: realClock, delay: flight * i, ease: quarticInOut };
      return tween.to(chest, places[i] ?? middle, flight, options);
    });
    await ways.at(-1)?.ended;
    this.unflashed = [...places.keys()];
    realClock.loop(flashPause, this, this.flash);
    for (const [place, chest] of this.chests.entries()) chest.on('click', () => this.onTap(place), this);
  }

  /** From now on the chests lie still; they can be chosen all the same. */
  calm(): void {
    realClock.clear(this, this.flash);
  }

  /** Leaves one chest bright, as long as nobody knows what is in it; without a place all are. */
  choose(chosen?: number): void {
    for (const [place, chest] of this.chests.entries()) {
      chest.alpha = chosen === undefined || place === chosen ? 1 : 0.45;
    }
  }

  clear(): void {
    this.calm();
    this.choose();
    for (const chest of this.chests) {
      tween.stop(chest);
      chest.offAll();
      set(chest, { skin: picture(), rotation: 0, visible: false });
    }
  }

  /** One or two chests shine and shake; each of them once before any does again. */
  private flash(): void {
    const isFirstRound = this.unflashed.length > 0;
    const rest = isFirstRound ? this.unflashed : [...places.keys()];
    const count = Math.min(rest.length, Math.random() < 0.5 ? 1 : 2);
    for (let i = 0; i < count; i++) {
      const [place = 0] = rest.splice(Math.floor(Math.random() * rest.length), 1);
      void this.show(place);
    }
  }

  private async show(place: number): Promise<void> {
    const chest = this.chests[place];
    const row = this.rows[place];
    const home = places[place];
    if (!chest || !row || !home) return;
    set(chest, { skin: looks[row.effect] ?? picture(), y: home.y - lift });
    await shake(chest, row.shake === '1');
    set(chest, { skin: picture(), y: home.y });
  }
}
