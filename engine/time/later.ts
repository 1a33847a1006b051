import { call, type Handler, nameOf } from '../events/call';

interface Call {
  readonly owner: object;
  readonly method: Handler;
  args: readonly unknown[];
}

/** Calls that wait for one moment of the frame; one for each owner and method, with the last arguments. */
class CallQueue {
  private calls: Call[] = [];

  get length(): number {
    return this.calls.length;
  }

  add(owner: object, method: Handler, args: readonly unknown[]): void {
    const same = this.calls.find((one) => one.owner === owner && one.method === method);
    if (same) same.args = args;
    else this.calls.push({ owner, method, args });
  }

  drop(owner: object): void {
    if (this.calls.some((one) => one.owner === owner)) {
      this.calls = this.calls.filter((one) => one.owner !== owner);
    }
  }

  /** Calls those that wait now. */
  run(): void {
    if (this.calls.length === 0) return;
    const due = this.calls;
    this.calls = [];
    for (const one of due) call(one.owner, one.method, one.args);
  }

  owners(): string {
    return [...new Set(this.calls.map((one) => nameOf(one.owner)))].join(', ');
  }
}

const later = new CallQueue();
const next = new CallQueue();
const maxRounds = 8;

/** In the settling step of this frame; once per owner and method, with the last arguments. */
export function callLater(owner: object, method: Handler, ...args: unknown[]): void {
  later.add(owner, method, args);
}

/** At the start of the next frame; once per owner and method, with the last arguments. */
export function nextFrame(owner: object, method: Handler, ...args: unknown[]): void {
  next.add(owner, method, args);
}

/** Forgets the waiting calls of an owner. */
export function dropCalls(owner: object): void {
  later.drop(owner);
  next.drop(owner);
}

export function runNextFrameCalls(): void {
  next.run();
}

/**
 * Settles layouts and lists, then runs the later calls, again until nothing is left.
 * What still asks for more after eight rounds goes on in the next frame.
 */
export function runSettlingStep(settle: () => boolean): void {
  for (let round = 0; round < maxRounds; round++) {
    const settled = settle();
    if (!settled && later.length === 0) return;
    later.run();
  }
  if (later.length > 0) console.warn(`Later calls go on in the next frame: ${later.owners()}`);
}
