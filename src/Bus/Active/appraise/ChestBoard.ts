import { Image, type Node, quarticInOut, realClock, set, tween } from '#engine';
import type { IT_identifyTreasures } from '#tables';
import { flight, middle, picture, places } from './flight';
import { shake } from './shake';

/** ms from one flash to the next. */
const flashPause = 2000;
/** How far a chest rises while it is shaken. */
const lift = 26;

const looks: Readonly<Record<string, string>> = { yellow: picture('3'), white: picture('2') };

/** Sixteen closed chests, which show now and then what may be in them. */
export class ChestBoard {
  private readonly chests: readonly Image[];
  private rows: readonly IT_identifyTreasures[] = [];
  /** Places whose chests have not flashed yet. */
  private unflashed: number[] = [];
  /** How many chests have landed; the fraction belongs to the one on its way. */
  private readonly course = { landed: 0 };
  /** All chests are at their places. */
  private isLaidOut = false;

  /** `onTap` hears of taps once all chests are at their places. */
  constructor(box: Node, onTap: (place: number) => void) {
    this.chests = places.map((_, place) => {
      const chest = box.addChild(set(new Image(), { skin: picture(), anchorX: 0.5, visible: false }));
      chest.on('click', () => this.isLaidOut && onTap(place), this);
      return chest;
    });
  }

  /** Sends the chests to their places, one after the other; `onLanded` runs when they can be chosen. */
  deal(rows: readonly IT_identifyTreasures[], onLanded: () => void): void {
    this.clear();
    this.rows = rows;
    for (const chest of this.chests) set(chest, { ...middle, visible: true });
    const { course } = this;
    course.landed = 0;
    let next = 0;
    const onUpdate = (): void => {
      while (next < places.length && this.move(next, Math.min(1, course.landed - next))) next++;
    };
    const onEnd = (): void => {
      this.unflashed = [...places.keys()];
      realClock.loop(flashPause, this, this.flash);
      this.isLaidOut = true;
      onLanded();
    };
    tween.to(course, { landed: places.length }, places.length * flight, {
      clock: realClock,
      onUpdate,
      onEnd,
    });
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

  /** Has the chosen chest shine and shake, and the others go dark. */
  open(place: number): void {
    this.calm();
    const chest = this.chests[place];
    if (chest) tween.stop(chest);
    this.choose(place);
    this.show(place);
  }

  clear(): void {
    this.calm();
    this.choose();
    this.isLaidOut = false;
    tween.stop(this.course);
    for (const chest of this.chests) {
      tween.stop(chest);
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
      this.show(place);
    }
  }

  private show(place: number): void {
    const chest = this.chests[place];
    const row = this.rows[place];
    const home = places[place];
    if (!chest || !row || !home) return;
    set(chest, { skin: looks[row.effect] ?? picture(), y: home.y - lift });
    shake(chest, row.shake === '1', () => set(chest, { skin: picture(), y: home.y }));
  }

  /** Brings a chest so far on its way; tells whether it has landed. */
  private move(place: number, share: number): boolean {
    const chest = this.chests[place];
    const home = places[place];
    if (chest && home) {
      chest.x = quarticInOut(share, middle.x, home.x - middle.x, 1);
      chest.y = quarticInOut(share, middle.y, home.y - middle.y, 1);
    }
    return share === 1;
  }
}
