import { type Node, type Point, realClock, sineIn, sineOut, type TweenOptions, tween } from '#engine';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { UE } from '#src/Const/UE';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { countOf } from '../../../Common/goods/things';

/** What lies behind a hatch, or is to lie there. */
export interface Prize {
  readonly type_id: number;
  readonly number: number;
}

/** Where all hatches meet; how long the way there takes, in ms, and when it begins. */
const meeting = { x: 299, y: 183 };
const [wayTime, wayDelay] = [500, 100];

const boardMiddle = { x: 350, y: 234 };
const hatchMiddle = { x: 51, y: 51 };
/** ms after which flames hide the whole cover. */
const coverBurns = 240;

/** Light on a find, by the slot of the top prize that it is: the grand prize, the other three, all else. */
const lightOn = (rare: number): number =>
  rare === 0 ? UE.UE_TREASURE_GOLD : rare > 0 ? UE.UE_TREASURE_BLUE : UE.UE_TREASURE_WHITE;

/** The hatches of the prize board; closed, they make one view. */
export class Hatches {
  readonly cells: readonly Node[];
  private readonly homes: readonly Point[];
  /** How far they have gone to where they meet. */
  private readonly way = { done: 0 };
  private readonly burning = new Set<number>();

  /** `holder` lies over the whole board and keeps fingers away while it shows. */
  constructor(
    puzzle: Node,
    private readonly holder: Node,
  ) {
    this.cells = [...puzzle.children];
    this.homes = this.cells.map(({ x, y }) => ({ x, y }));
  }

  /** Shows prizes at their places; all other hatches are closed. */
  fill(prizes: ReadonlyMap<number, Prize>): void {
    for (const [place, cell] of this.cells.entries()) {
      const prize = prizes.get(place);
      cell.data = prize ? prizeRecord(prize, 'icon', 'num') : {};
    }
  }

  /** Gathers all hatches and sends them back to their places; `onMet` runs where they meet. */
  async mix(onMet: () => void): Promise<void> {
    const { holder } = this;
    this.rest();
    holder.visible = true;
    m.ueMgr.show(UE.UE_TREASURE_REFRESH, holder, boardMiddle, () => {
      holder.visible = false;
    });
    await this.move(1, { delay: wayDelay, ease: sineIn });
    onMet();
    await this.move(0, { ease: sineOut });
  }

  /** Ends the mixing, wherever the hatches are. */
  rest(): void {
    m.ueMgr.hide(UE.UE_TREASURE_REFRESH, this.holder);
    this.holder.visible = false;
    tween.stop(this.way);
    this.way.done = 0;
    this.place();
  }

  private move(done: number, options: TweenOptions): Promise<void> {
    const onUpdate = (): void => this.place();
    return tween.to(this.way, { done }, wayTime, { clock: realClock, onUpdate, ...options }).ended;
  }

  private place(): void {
    const { done } = this.way;
    for (const [i, cell] of this.cells.entries()) {
      const { x = 0, y = 0 } = this.homes[i] ?? {};
      cell.moveTo(x + (meeting.x - x) * done, y + (meeting.y - y) * done);
    }
  }

  /** Burns a cover away and shines on the find; `reveal` runs while flames hide it. */
  async burn(place: number, rare: number, reveal: () => void): Promise<void> {
    // also if the page is gone by then
    realClock.once(coverBurns, {}, () => {
      reveal();
      AudioManager.ins.playEffect(AudioEffectType.OPEN_GIFT);
    });
    const cell = this.cells[place];
    if (!cell) return;
    this.burning.add(place);
    // flames reach over the hatches around
    cell.zOrder = 1;
    await m.ueMgr.play(UE.UE_TREASURE_FIRE, cell, hatchMiddle);
    await m.ueMgr.play(lightOn(rare), cell, hatchMiddle);
    cell.zOrder = 0;
    this.burning.delete(place);
  }

  /** The show isn't over yet: taps still mean the cover. */
  isBurning(place: number): boolean {
    return this.burning.has(place);
  }
}

/** Fills a cell whose picture and count have these names. */
export function prizeRecord({ type_id, number }: Prize, icon: string, num: string) {
  const { rare = 0, src = '' } = m.st.GetItemData(type_id) ?? {};
  return {
    skin: rareFrameSrc[rare],
    [icon]: { skin: src, visible: true },
    [num]: { text: countOf(number), visible: true },
  };
}
