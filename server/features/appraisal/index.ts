import { dealtChests } from '#src/Const/dealtChests';
import { letters } from '../../../content/tables/kit/letters';
import { type Campaign, onDays, type Run, runOf, takePart } from '../../common/campaigns';
import { pick } from '../../common/chance';
import { deliver } from '../../common/letters';
import { listed } from '../../common/listed';
import { give } from '../../common/purse';
import { attempt } from '../../game/attempt';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import { chances, endRun, inRun, ownPart } from './chances';
import { dealChests, thingsIn } from './chests';

/** Seconds that somebody has to choose after the end of the campaign. */
const patience = 60;
const campaign: Campaign = {
  id: 8,
  level: 31,
  runs: onDays([5, 7], [12, 14]),
  greet: tell,
  settle: endRun,
};

/** Chances that each player was last told of. */
const told = new WeakMap<Client, number>();

/** Whoever has spent enough gold may open one of the chests that he is dealt. */
export default {
  campaigns: [campaign],

  handlers: {
    10480001: (_, client) => stateOf(client, takePart(client, campaign)),

    10480002: (_, client) => {
      const run = takePart(client, campaign);
      const own = inRun(client, run);
      if (own.chests.length === 0) {
        if (chances(client, run) === 0) throw new Refusal(ErrorCode.NO_APPRAISAL);
        own.chests = dealChests(dealtChests);
        own.used++;
      }
      own.dealtAt = now();
      return { info_list: own.chests };
    },

    // what was begun can be finished when the campaign is over
    10480003: ({ stall_id }, client) => {
      const { chests, opened } = ownPart(client.player);
      // whoever asks again is answered as the first time, for that answer may have been lost
      if (chests.length === 0 && opened) return listed({ items: thingsIn(opened) });
      if (!chests.includes(stall_id)) throw new Refusal(ErrorCode.BAD_REQUEST);
      give(client, { items: thingsIn(stall_id) });
      open(client, stall_id);
      return listed({ items: thingsIn(stall_id) });
    },
  },

  afterChange(client) {
    const run = runOf(client, campaign);
    if (run && told.get(client) !== chances(client, run)) tell(client, run);
  },

  everySecond(game) {
    for (const client of game.playing()) {
      if (isLeft(client)) attempt('A chest', () => game.change(() => openForHim(client)));
    }
  },
} satisfies Feature;

const stateOf = (client: Client, run: Run) => ({ times: chances(client, run), time: run.until - now() });

function tell(client: Client, run: Run): void {
  told.set(client, chances(client, run));
  client.push(10480001, stateOf(client, run));
}

/** The chests go away with the one that was opened. */
function open({ player }: Client, opened: number): void {
  Object.assign(ownPart(player), { chests: [], opened });
}

/** Whether chests lie there that nobody will open any more. */
function isLeft(client: Client): boolean {
  const { chests, dealtAt } = ownPart(client.player);
  return chests.length > 0 && dealtAt + patience <= now() && !runOf(client, campaign);
}

function openForHim(client: Client): void {
  const chest = pick(ownPart(client.player).chests) ?? 0;
  open(client, chest);
  const goods = { items: thingsIn(chest) };
  const hasCome = deliver(client, { config_id: letters.appraisal, goods });
  client.push(10480003, listed(hasCome ? goods : {}));
}
