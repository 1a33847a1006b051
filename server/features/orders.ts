import type { Client } from '../game/Client';
import { now } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import { changeCurrency, currenciesOf } from './currencies';

/** Marks a command word that names a number of the player's record, as in "set:heroes.0.grade". */
const setMark = 'set:';

interface Order {
  readonly id: number;
  readonly num: number;
}

const orders: Readonly<Record<string, (order: Order, client: Client) => void>> = {
  /** Gives `num` of currency `id`; a negative number takes it. */
  get_currency: ({ id, num }, client) => changeCurrency(client, id, num),

  /** Goes back to the saved state `id`; the client then has to load anew. */
  fallback_data: ({ id }, client) => {
    const { players, savedStates } = client.game;
    const state = savedStates.of(client.player.role_id).find(({ only_id }) => only_id === id);
    if (!state) throw new Refusal(ErrorCode.WRONG_ORDER);
    players.replace(state.player);
    client.close();
  },
};

/** The orders of game masters. */
export const gameMaster: Feature = {
  handlers: {
    10000001: ({ mg_name, id, num }, client) => {
      if (!client.game.rules.allowsOrders) throw new Refusal(ErrorCode.WRONG_ORDER);
      if (mg_name.startsWith(setMark)) {
        const { player } = client;
        setNumber(player, mg_name.slice(setMark.length).split('.'), num);
        client.push(10010005, { asset: currenciesOf(player) });
        client.push(10020003, { exper_pool: player.exper_pool });
        return {};
      }
      const order = Object.hasOwn(orders, mg_name) ? orders[mg_name] : undefined;
      if (!order) throw new Refusal(ErrorCode.WRONG_ORDER);
      order({ id, num }, client);
      return {};
    },

    10000003: (_, { game }) => ({ res: game.rules.allowsOrders }),

    10000004: (_, { game, player }) => ({
      info_list: game.savedStates.of(player.role_id).map(({ only_id, opt_time, player: { heroes } }) => ({
        only_id,
        opt_time,
        hero_lv: Math.max(0, ...heroes.map(({ grade }) => grade)),
      })),
    }),
  },

  welcome({ game, player }) {
    if (game.rules.allowsOrders) game.savedStates.keep(player, now());
  },
};

/** Sets a number that the record already has. */
function setNumber(record: object, [name = '', ...rest]: readonly string[], value: number): void {
  const held: unknown = Object.hasOwn(record, name) ? Reflect.get(record, name) : undefined;
  if (typeof held === 'number' && rest.length === 0) Reflect.set(record, name, value);
  else if (typeof held === 'object' && held !== null) setNumber(held, rest, value);
  else throw new Refusal(ErrorCode.WRONG_ORDER);
}
