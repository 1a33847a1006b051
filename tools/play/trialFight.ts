import { vorlane_pt } from '#messages';
import type { AnyFight, Squad } from '../../server/fights/anyFight';
import type { Seat } from './enterAs';

/**
 * Reads "?fight=403105&own=1,5,2@20&enemy=600803,600803", or "&enemy=1,4@20" for another squad; `place` and `seed` may
 * follow. With "&log" the console tells where client and server differ.
 */
export function readTrial(query: URLSearchParams): AnyFight {
  const enemy = readSide(query.get('enemy') ?? '');
  const numberOf = (name: string) => (query.has(name) ? Number(query.get(name)) : undefined);
  return {
    map: Number(query.get('fight')),
    own: readOwn(query),
    enemy,
    place: numberOf('place'),
    seed: numberOf('seed'),
    log: query.has('log'),
  };
}

/** The player's heroes: "1,5,2@20". */
export function readOwn(query: URLSearchParams): Squad {
  const own = readSide(query.get('own') ?? '1@1');
  return 'classes' in own ? own : { classes: own, level: 1 };
}

/** Above the number of every main task. */
const pastAllTasks = 999_999;

/**
 * A player who has these heroes, and nobody left who wants to talk to him: `await enterAs(seatOf(fight))`, then
 * `await askReport(fight)`.
 */
export const seatOf = ({ own: { classes, level } }: { readonly own: Squad }): Seat => ({
  as: {
    heroes: classes.map((hero_id, i) => ({ id: i + 1, hero_id, grade: level })),
    tasks: { main: 0, last: pastAllTasks },
  },
});

/** Has the local server fight it out. */
export async function askReport(fight: AnyFight): Promise<vorlane_pt.Pt_war_command> {
  const response = await fetch('/Index/User/fight', { method: 'POST', body: JSON.stringify(fight) });
  const { status, data } = await response.json();
  if (typeof data !== 'string') throw new Error(status?.msg);
  return vorlane_pt.Pt_war_command.decode(Uint8Array.from(atob(data), (byte) => byte.charCodeAt(0)));
}

function readSide(text: string): Squad | number[] {
  const [ids = '', level] = text.split('@');
  const numbers = ids.split(',').filter(Boolean).map(Number);
  return level ? { classes: numbers, level: Number(level) } : numbers;
}
