import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Client } from '../game/Client';
import type { PlayerRecord } from '../game/PlayerRecord';
import { part } from '../game/part';
import { listOf } from '../game/startValues';

/** A part that a hero has refitted. */
interface Refit {
  readonly hid: number;
  readonly part: number;
  level: number;
}

/** The garage of a player. */
interface Mounts {
  /** Rows of `cfg_ride` whose keys were used. */
  owned: number[];
  /** The one that he drives; 0 on foot. */
  driven: number;
  /** How well he drives: a row of `cfg_rideLv`. */
  driving: number;
  refits: Refit[];
}

declare module '../game/part' {
  interface PlayerParts {
    mounts: Mounts;
  }
}

export const mountsOf: (player: PlayerRecord) => Mounts = part('mounts', {
  owned: [],
  driven: 0,
  driving: 0,
  refits: listOf<Refit>({ hid: 0, part: 0, level: 0 }),
});

/** Mark of an item that starts a mount. */
const key = 1;

/** The mount that an item starts, if it is a key. */
export function mountOf(st: Lookups, item: number): number | undefined {
  const { activation, activation_id = [] } = st.GetItemData(item) ?? {};
  return activation === key ? activation_id[0] : undefined;
}

/** Whether a player has no use for a key: the mount runs already, or another key to it lies with his things. */
export function isSpareKey({ game: { st }, player }: Pick<Client, 'game' | 'player'>, item: number): boolean {
  const mount = mountOf(st, item);
  if (mount === undefined) return false;
  const things = [...player.bag, ...player.warehouse];
  return (
    mountsOf(player).owned.includes(mount) || things.some(({ base_id }) => mountOf(st, base_id) === mount)
  );
}
