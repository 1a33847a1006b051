import type { GoodsItem } from '../Bag/Goods';
import { Picker } from '../Common/pages/Picker';
import type { AssassinItem } from './AssassinItem';
import { luckOf, mostBoxes } from './droneSteps';

/** Percent. */
const certain = 100;

/** The boxes that the player puts into the next step of a drone, and how sure they make it. */
export class BoxPicker extends Picker<GoodsItem> {
  constructor(private readonly drone: () => AssassinItem | undefined) {
    const owned = (): GoodsItem[] => stacksFor(drone());
    super({ owned, fits: () => true, room: mostBoxes, pieces: ({ num }) => num });
  }

  /** By how many percent a box makes the step surer. */
  luckOf(box: number): number {
    return luckIn(this.drone(), [box]);
  }

  /** The chance with all that are in. */
  get chance(): number {
    const boxes = this.chosen.map(({ base_id }) => base_id);
    return Math.min(certain, luckIn(this.drone(), boxes));
  }

  /** Whether another box would still help. */
  get takesMore(): boolean {
    return this.chosen.length < mostBoxes && this.chance < certain;
  }

  /** Fills the places that are free with the last kind that doesn't go too far; false when the bag has too few. */
  fillUp(): boolean {
    const before = this.chance;
    while (this.takesMore) {
      const fit = this.things.filter(
        (stack) => this.left(stack) > 0 && before + this.luckOf(stack.base_id) <= certain,
      );
      const kind = fit.at(-1)?.base_id;
      const best = fit.find(({ base_id }) => base_id === kind);
      if (!best) return false;
      this.put(best.id);
    }
    return true;
  }
}

/** Whether the bag has as many boxes as a step takes, or fewer that make it certain. */
export function hasBoxesFor(drone: AssassinItem): boolean {
  const boxes = stacksFor(drone).flatMap(({ base_id, num }) =>
    Array<number>(Math.min(num, mostBoxes)).fill(base_id),
  );
  return boxes.length >= mostBoxes || luckIn(drone, boxes) >= certain;
}

/** What fits it, kind by kind, of each the best first. */
const stacksFor = (drone: AssassinItem | undefined): GoodsItem[] =>
  (drone?.row.ores ?? []).flatMap(([box]) =>
    (m.bag_m.getItemGroupByItemGroup(box) ?? []).toSorted((a, b) => b.score - a.score),
  );

const luckIn = (drone: AssassinItem | undefined, boxes: readonly number[]): number =>
  boxes.reduce((sum, box) => sum + luckOf(drone?.row.ores ?? [], box, drone?.step.now?.limit), 0);
