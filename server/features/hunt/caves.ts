import type { Run } from '../../common/campaigns';
import { times } from '../../common/counts';
import type { Client } from '../../game/Client';

const cleared = 'caves of the hunt';

/** Row of the cave that a player comes to next; none has it once all are cleared. */
export function caveOf({ player }: Client, { since }: Run): number {
  return times({ player }, cleared, { run: since }) + 1;
}
