/** Something that moves with a clock. */
export interface Stepper {
  /** Moves on by some milliseconds; false when it has ended. */
  step(ms: number): boolean;
}

/** Steppers in the order in which they joined; joining and leaving is safe while they run. */
export class Steps {
  private list: (Stepper | null)[] = [];

  add(stepper: Stepper): void {
    if (!this.list.includes(stepper)) this.list.push(stepper);
  }

  remove(stepper: Stepper): void {
    const index = this.list.indexOf(stepper);
    if (index >= 0) this.list[index] = null;
  }

  /** Those that join meanwhile wait for the next run. */
  run(ms: number): void {
    const { list } = this;
    const { length } = list;
    if (length === 0) return;
    for (let i = 0; i < length; i++) {
      const stepper = list[i];
      if (stepper && !stepper.step(ms) && list[i] === stepper) list[i] = null;
    }
    let kept = 0;
    for (const stepper of list) if (stepper) list[kept++] = stepper;
    list.length = kept;
  }
}
