import { ECopy } from '#src/Const/ECopy';
import { WarRes } from '#src/Const/warResults';
import type { Pairs } from '#src/Its/Goods';
import { huntTicket } from '../../../content/tables/kit/goods';
import { type Run, runOf, takePart } from '../../common/campaigns';
import { count, times } from '../../common/counts';
import { entered, won } from '../../common/deeds';
import { bring } from '../../common/letters';
import { rowOf } from '../../common/rowOf';
import { drawSeed } from '../../fights/drawSeed';
import { Fought } from '../../fights/Fought';
import { fightFor } from '../../fights/fightFor';
import { type Report, roundsIn } from '../../fights/writeReport';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import { part } from '../../game/part';
import { hunt } from './campaign';

declare module '../../game/part' {
  interface PlayerParts {
    /** The last cave that somebody has gone into; 0 for none. */
    cave: {
      row: number;
      run: number;
      seed: number;
      isPaid: boolean;
      /** It was the first one of a day. */
      hasTicket: boolean;
    };
  }
}

const lastOf = part('cave', { row: 0, run: 0, seed: 0, isPaid: false, hasTicket: false });

const cleared = 'caves of the hunt';
const clearedToday = 'caves of the day';

const fought = new Fought<Report>();

/** Row of the cave that a player comes to next; none has it once all are cleared. */
export const caveOf = (client: Client, { since }: Run): number => times(client, cleared, { run: since }) + 1;

/** Whether the next cave is the first one of the day: it holds a ticket more. */
export const isFirstToday = (client: Client): boolean => times(client, clearedToday, 'day') === 0;

/** The fights in the caves. Whoever is in one when the hunt ends fights on, and is paid. */
export const caveHandlers = {
  10500006: ({ instance_id }, client) => {
    const run = takePart(client, hunt);
    if (instance_id !== caveOf(client, run)) throw new Refusal(ErrorCode.BAD_REQUEST);
    rowAt(client, instance_id);
    entered(client, ECopy.Cave);
    const seed = drawSeed(client);
    Object.assign(lastOf(client.player), { row: instance_id, run: run.since, seed, isPaid: false });
    return {};
  },

  10500007: ({ instance_id }, client) => ({ war_command: fight(client, instance_id) }),

  10500008: ({ instance_id }, client) => {
    const { row, isPaid } = lastOf(client.player);
    if (row !== instance_id || !isPaid) {
      if (fight(client, instance_id).war_res !== WarRes.won) throw new Refusal(ErrorCode.NO_VICTORY);
      payFor(client);
    }
    const run = runOf(client, hunt);
    return {
      instance_id: run ? caveOf(client, run) : instance_id + 1,
      total_award: awardOf(client).map(([base_id, num]) => ({ base_id, num })),
    };
  },
} satisfies Handlers;

/** Pays a cave that was won when the player was cut off, and that he can't go back to. */
export function payLate(client: Client): void {
  const { row, run, isPaid } = lastOf(client.player);
  if (row === 0 || isPaid || runOf(client, hunt)?.since === run) return;
  if (fight(client, row).war_res === WarRes.won) payFor(client);
  else lastOf(client.player).row = 0;
}

const rowAt = (client: Client, cave: number) => rowOf(client, 'cfg_treasurecaves', cave);

function fight(client: Client, cave: number): Report {
  const { row, seed } = lastOf(client.player);
  if (row !== cave) throw new Refusal(ErrorCode.BAD_REQUEST);
  const { scene, boss_id, challenge_time } = rowAt(client, cave);
  const rounds = roundsIn(challenge_time);
  return fought.of(client, seed, () => fightFor(client, scene, boss_id, { rounds, seed }));
}

function payFor(client: Client): void {
  const last = lastOf(client.player);
  // a ticket is of no use after the hunt, and the next one counts anew
  const isOn = runOf(client, hunt)?.since === last.run;
  last.isPaid = true;
  last.hasTicket = isOn && isFirstToday(client);
  if (isOn) {
    count(client, cleared, { run: last.run });
    count(client, clearedToday, 'day');
  }
  won(client, ECopy.Cave, rowAt(client, last.row).boss_id);
  bring(client, '猎荒战役', { items: awardOf(client) });
}

/** What the last cave has brought. */
function awardOf(client: Client): Pairs {
  const { row, hasTicket } = lastOf(client.player);
  const { items = [] } = client.game.st.getGiftAllItemsAndGenes(rowAt(client, row).award[0]);
  return hasTicket ? [[huntTicket, 1], ...items] : items;
}
