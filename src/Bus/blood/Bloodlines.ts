import { Held } from '#src/Torv/TorvCore/Net/Held';
import type { ReplyOf } from '#src/Torv/TorvCore/Net/INet';
import { bloodLadder } from './bloodLadder';

/** The row on which each bloodline stands. Those that are awake come first, and keep their places until the next answer. */
export class Bloodlines extends Held<10290001> {
  constructor() {
    super(10290001, { id: 1 });
  }

  override set(value?: ReplyOf<10290001>): void {
    const isAsleep = (id: number): number => (bloodLadder.at(m.st, id).now?.rank ? 0 : 1);
    value?.blood_list.sort((a, b) => isAsleep(a) - isAsleep(b) || a - b);
    super.set(value);
  }
}
