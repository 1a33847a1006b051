import { Signal } from '#src/Torv/TorvCore/utils/Signal';

/** Views that somebody waits for, since their files are still on the way. */
export class AwaitedViews {
  /** Carries whether there are any. */
  readonly changed = new Signal<boolean>('awaitedViews');
  /** The files of one have not come. */
  readonly failed = new Signal('awaitedViewFailed');
  private readonly keys = new Set<string>();

  add(key: string): void {
    this.keys.add(key);
    if (this.keys.size === 1) this.changed.dispatch(true);
  }

  /** The view is there, or not wanted any longer. */
  remove(key: string): boolean {
    const isAwaited = this.keys.delete(key);
    if (isAwaited && this.keys.size === 0) this.changed.dispatch(false);
    return isAwaited;
  }

  fail(key: string): void {
    if (this.remove(key)) this.failed.dispatch();
  }
}
