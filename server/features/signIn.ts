import { diamonds } from '../../content/tables/kit/goods';
import { letters } from '../../content/tables/kit/letters';
import { Deed, happened } from '../common/deeds';
import { post } from '../common/letters';
import { isTaken, take } from '../common/offers';
import { give, pay } from '../common/purse';
import type { Client } from '../game/Client';
import { dayStart, daysBetween, secondsADay } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { part } from '../game/part';

/** A cycle lasts until all of its days are signed. */
interface SignIn {
  /** First day of the cycle, in seconds since 1970; 0 before the player has looked at it. */
  since: number;
  signed: number;
  /** Day on which the player signed last, by its beginning. */
  last: number;
}

declare module '../game/part' {
  interface PlayerParts {
    signIn: SignIn;
  }
}

const signInOf = part('signIn', { since: 0, signed: 0, last: 0 });

const totalOf = (slot: number): string => `sign-in total ${slot}`;

/** Row of `cfg_activity` with the price of a missed day. */
const makeUpType = 1;

/** Signing once a day, for a reward of the day and one for each of several totals. */
export default {
  opens: { 391001: [10090002, 10090003] },
  handlers: {
    10090001: (_, client) => ({ ...stateOf(client), reward_num: takenTotals(client) }),

    10090002: (_, client) => {
      const cycle = cycleOf(client);
      const day = client.game.st.getSignInItem(cycle.signed + 1);
      if (!day) throw new Refusal(ErrorCode.NO_DAY_MISSED);
      if (isSigned(cycle)) payForMissed(client);
      const [grade, multiple] = day.vip_award ?? [0, 1];
      const [item, amount] = day.award;
      give(client, { items: [[item, amount * (client.player.vip_grade >= grade ? multiple : 1)]] });
      cycle.signed++;
      cycle.last = dayStart();
      happened(client, Deed.signIn);
      return stateOf(client);
    },

    10090003: ({ reward }, client) => {
      const total = client.game.st.getCumulative()[reward - 1];
      if (!total?.add_award) throw new Refusal(ErrorCode.BAD_REQUEST);
      const { since, signed } = cycleOf(client);
      take(client, totalOf(reward), { run: since }, signed >= total.id, { items: [total.add_award] });
      return { reward_num: takenTotals(client) };
    },
  },

  players: {
    rich: { signIn: { since: dayStart() - 9 * secondsADay, signed: 7 } },
  },
} satisfies Feature;

const isSigned = ({ last }: SignIn): boolean => last === dayStart();

/** The cycle as it is today: the one after a full one began on the day after its last signature. */
function cycleOf(client: Client): SignIn {
  const cycle = signInOf(client.player);
  if (cycle.since === 0) cycle.since = dayStart();
  if (cycle.signed >= client.game.st.getSignInData().length && !isSigned(cycle)) {
    sendTotals(client);
    Object.assign(cycle, { since: cycle.last + secondsADay, signed: 0 });
  }
  return cycle;
}

function stateOf(client: Client) {
  const cycle = cycleOf(client);
  const { since, signed: sign_num } = cycle;
  const flag = Number(isSigned(cycle));
  const days = client.game.st.getSignInData().length;
  const past = daysBetween(since, dayStart()) + flag;
  return { flag, sign_num, repair_num: Math.max(0, Math.min(past, days) - sign_num) };
}

function payForMissed(client: Client): void {
  if (stateOf(client).repair_num === 0) throw new Refusal(ErrorCode.NO_DAY_MISSED);
  pay(client, [client.game.st.getActivityData(makeUpType)?.cost ?? [diamonds, 20]]);
}

/** Numbers of the totals whose reward the player has, from 1. */
function takenTotals(client: Client): number[] {
  const { since } = cycleOf(client);
  return client.game.st
    .getCumulative()
    .map((_, i) => i + 1)
    .filter((slot) => isTaken(client, totalOf(slot), { run: since }));
}

/** Sends what the player has earned in the cycle and not taken. */
function sendTotals(client: Client): void {
  const { game, player } = client;
  const { since } = signInOf(player);
  const left = game.st
    .getCumulative()
    .filter((_, i) => !isTaken(client, totalOf(i + 1), { run: since }))
    .flatMap(({ add_award }) => (add_award ? [add_award] : []));
  if (left.length > 0) post(game, player.role_id, { config_id: letters.signIn, goods: { items: left } });
}
