import type { Requests } from '#messages';
import { orderCampaign } from '../common/campaigns';
import { characterOf } from '../common/characterOf';
import { moneyOf } from '../common/money';
import { give, pay } from '../common/purse';
import { topLevel } from '../common/standing';
import { tiesOf } from '../common/tiesOf';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { kind } from '../game/kind';
import { type PlayerRecord, startingPlayer } from '../game/PlayerRecord';

/** An earlier state of a player, to go back to. */
interface SavedState {
  /** Counts the states of one player. */
  readonly only_id: number;
  /** Time of the save, seconds since 1970. */
  readonly opt_time: number;
  readonly player: PlayerRecord;
}

const savedStates = kind<SavedState>('savedStates', { only_id: 0, opt_time: 0, player: startingPlayer });

/** States that are kept of each player. */
const maxStates = 10;

/** Marks a command word that names a number of the player's record, as in "set:heroes.0.grade". */
const setMark = 'set:';

type Order = Omit<Requests[10000001], 'mg_name'>;

const orders: Readonly<Record<string, (order: Order, client: Client) => void>> = {
  /** Gives so many of an item or currency; a negative number takes them. */
  get_item: ({ id, num }, client) => {
    if (num < 0) pay(client, [[id, -num]]);
    else give(client, { items: [[id, num]] });
  },

  get_gene: ({ id, num, start_lv, lv }, client) => {
    give(client, { genes: [[id, start_lv, lv, num]] });
  },

  /** Opens campaign `id` for everybody; a number of 0 closes it. */
  campaign: ({ id, num }, { game }) => orderCampaign(game, id, num !== 0),

  /** Goes back to the saved state `id`; the client then has to load anew. */
  fallback_data: ({ id }, client) => {
    const state = statesOf(client).find(({ only_id }) => only_id === id);
    if (!state) throw new Refusal(ErrorCode.WRONG_ORDER);
    client.game.players.add({ ...state.player, ...tiesOf(client.player) });
    client.close();
  },
};

/** The orders of game masters. */
export default {
  handlers: {
    10000001: ({ mg_name, ...order }, client) => {
      if (!client.game.rules.allowsOrders) throw new Refusal(ErrorCode.WRONG_ORDER);
      if (mg_name.startsWith(setMark)) {
        const { player } = client;
        setNumber(player, mg_name.slice(setMark.length).split('.'), order.num);
        client.push(10010005, { asset: moneyOf(player) });
        client.push(10020003, { exper_pool: player.exper_pool });
        return {};
      }
      const carryOut = Object.hasOwn(orders, mg_name) ? orders[mg_name] : undefined;
      if (!carryOut) throw new Refusal(ErrorCode.WRONG_ORDER);
      carryOut(order, client);
      return {};
    },

    10000003: (_, { game }) => ({ res: game.rules.allowsOrders }),

    10000004: (_, client) => ({
      info_list: statesOf(client).map(({ only_id, opt_time, player }) => ({
        only_id,
        opt_time,
        hero_lv: topLevel(player),
      })),
    }),
  },

  welcome(client) {
    if (client.game.rules.allowsOrders && !characterOf(client.player)) keepState(client);
  },
} satisfies Feature;

/** Latest first. */
function statesOf({ game, player }: Client): SavedState[] {
  return [...savedStates(game)]
    .filter((state) => state.player.role_id === player.role_id)
    .sort((a, b) => b.only_id - a.only_id);
}

function keepState(client: Client): void {
  const { game, player } = client;
  const latest = statesOf(client)[0]?.only_id ?? 0;
  const keyOf = (only_id: number) => `${player.role_id}-${only_id}`;
  savedStates(game).set(keyOf(latest + 1), { only_id: latest + 1, opt_time: now(), player });
  savedStates(game).delete(keyOf(latest + 1 - maxStates));
}

/** Sets a number that the record already has. */
function setNumber(record: object, [name = '', ...rest]: readonly string[], value: number): void {
  const held: unknown = Object.hasOwn(record, name) ? Reflect.get(record, name) : undefined;
  if (typeof held === 'number' && rest.length === 0) Reflect.set(record, name, value);
  else if (typeof held === 'object' && held !== null) setNumber(held, rest, value);
  else throw new Refusal(ErrorCode.WRONG_ORDER);
}
