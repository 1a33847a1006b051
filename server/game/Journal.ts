import { attempt } from './attempt';

/** A change that is under way, or one within it. */
interface Step {
  /** What takes it back, in the order in which it happened. */
  readonly undo: (() => void)[];
  /** Lists and objects whose earlier content comes back with it. */
  readonly kept: Set<object>;
  readonly reports: (() => void)[];
}

/** Notes what a change does, so that it can be taken back. Changes nest: an inner one can fail by itself. */
export class Journal {
  private readonly steps: Step[] = [];

  get isOpen(): boolean {
    return this.steps.length > 0;
  }

  /** Runs a change: when it throws, nothing of it stays; when the outermost one ends well, it is reported. */
  run<Result>(action: () => Result): Result {
    const step: Step = { undo: [], kept: new Set(), reports: [] };
    this.steps.push(step);
    let result: Result;
    try {
      result = action();
    } catch (error) {
      for (const undo of step.undo.reverse()) undo();
      throw error;
    } finally {
      this.steps.pop();
    }
    const outer = this.steps.at(-1);
    if (outer) {
      for (const undo of step.undo) outer.undo.push(undo);
      for (const content of step.kept) outer.kept.add(content);
      for (const report of step.reports) outer.reports.push(report);
    } else {
      // what has been saved stands, even if somebody can't be told
      for (const report of step.reports) attempt('After a change', report);
    }
    return result;
  }

  /** Runs when the change is taken back. */
  ifUndone(undo: () => void): void {
    this.step.undo.push(undo);
  }

  /** Runs when all of the change has ended well. */
  afterwards(report: () => void): void {
    this.step.reports.push(report);
  }

  /** Keeps what a list or object holds; called before it is written to. */
  keep(content: object): void {
    const { kept } = this.step;
    if (kept.has(content)) return;
    kept.add(content);
    if (Array.isArray(content)) {
      const before = content.slice();
      this.ifUndone(() => {
        content.length = 0;
        for (const value of before) content.push(value);
      });
    } else {
      const before = { ...content };
      this.ifUndone(() => {
        for (const name of Object.keys(content)) if (!(name in before)) Reflect.deleteProperty(content, name);
        Object.assign(content, before);
      });
    }
  }

  private get step(): Step {
    const step = this.steps.at(-1);
    if (!step) throw new Error('Records change and messages go out within `game.change` only.');
    return step;
  }
}
