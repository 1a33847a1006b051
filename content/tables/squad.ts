import type { Rows } from '#src/Its/tables';
import { series } from './kit/series';
import { doors } from './kit/stages';
import { type Advice, stronger } from './kit/stronger';

const classes = [1, 2, 3, 4, 5];
/** Those who stand in front; no squad should be without one. */
const frontRow = [1, 4];

/** Every order in which a player can own so many classes. */
const orders = (size: number): number[][] =>
  size === 0
    ? [[]]
    : orders(size - 1).flatMap((owned) => without(owned).map((newcomer) => [...owned, newcomer]));

const without = (owned: readonly number[]) => classes.filter((id) => !owned.includes(id));

/** Classes that the n-th hero can have. */
function offers(n: number): { type: number; create_id: number[][]; limit_id?: number[][] } {
  if (n === 1) return { type: 1, create_id: classes.map((id) => [id]) };
  const limit_id = orders(n - 1);
  const create_id = limit_id.map((owned) =>
    n === 3 && !owned.some((id) => frontRow.includes(id)) ? frontRow : without(owned),
  );
  return { type: 2, create_id, limit_id };
}

/** What the server offers only while there is something to do: its pages have no dot that could tell. */
const isChecked = new Set<Advice['about']>(['level', 'melting', 'talents']);

export default {
  cfg_roleunlock: series(1, doors.length + 1, (place) => ({ lvl_num: doors[place - 2] ?? 0 })),

  cfg_heroCreate: series(1, classes.length, offers),

  cfg_strengthen: Object.fromEntries(
    stronger.map(({ about, view, says }, i) => [
      i + 1,
      {
        view_id: view,
        function_detail: says,
        stay: isChecked.has(about) ? 1 : undefined,
      },
    ]),
  ),
} satisfies Rows;
