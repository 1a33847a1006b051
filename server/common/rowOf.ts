import type { Tables } from '#tables';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';

/** A row of a configuration table: `rowOf(client, 'cfg_uav', id)`. A request for one that isn't there is refused. */
export function rowOf<Name extends keyof Tables>(
  { game }: { readonly game: Pick<Client['game'], 'st'> },
  table: Name,
  id: number,
): Tables[Name] {
  const row = game.st.table[table]?.rows.get(String(id));
  if (!row) throw new Refusal(ErrorCode.BAD_REQUEST);
  return row;
}
