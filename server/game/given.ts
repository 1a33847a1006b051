import type { Tables } from '#tables';
import type { Client } from './Client';
import { ErrorCode, Refusal } from './ErrorCode';
import type { Game } from './Game';

/** Tells whether a field may hold a value. */
type Rule<Value> = (value: Value, game: Game) => boolean;

type Rules<Request> = { readonly [Field in keyof Request]?: Rule<Request[Field]> };

/** Something to buy, use or give: a whole number from 1 up. */
export const amount = (value: number): boolean => Number.isSafeInteger(value) && value >= 1;

/** The id of a row of a configuration table. */
export const rowOf =
  (table: keyof Tables): Rule<number> =>
  (id, { st }) =>
    st.table[table].rows.has(String(id));

/**
 * Answers a request whose fields keep their rules, and refuses any other:
 * `10280002: given({ reagent_id: rowOf('cfg_reagent') }, ({ reagent_id }, client) => …)`.
 */
export function given<Request extends object, Reply>(
  rules: Rules<NoInfer<Request>>,
  answer: (request: Request, client: Client) => Reply,
): (request: Request, client: Client) => Reply {
  return (request, client) => {
    if (!keeps(request, rules, client.game)) throw new Refusal(ErrorCode.BAD_REQUEST);
    return answer(request, client);
  };
}

function keeps<Request extends object>(request: Request, rules: Rules<Request>, game: Game): boolean {
  for (const name in rules) if (!rules[name]?.(request[name], game)) return false;
  return true;
}
