import type { Client } from '../game/Client';
import { dayStart } from '../game/clock';
import type { Feature } from '../game/Feature';
import type { Game } from '../game/Game';
import { type Goal, progress } from './deeds';

/** Something that the player works at, under the number that messages give it. */
export interface OpenGoal extends Goal {
  readonly id: number;
  /** Progress that completes it. */
  readonly needed: number;
}

type Progress = ReadonlyMap<OpenGoal['id'], number>;

/** What a player was last told. */
interface Told {
  /** Begins anew with each day, as daily goals do. */
  readonly day: number;
  readonly progress: Progress;
  /** More has happened since. */
  isBehind: boolean;
}

/**
 * Tells players how far they are with goals of one kind: at once when one is reached, else once a second at most.
 * The result belongs into the feature whose goals they are.
 */
export function followGoals(
  openGoals: (client: Client) => readonly OpenGoal[],
  tell: (client: Client, progress: Progress) => void = tellTasks,
) {
  const lastTold = new WeakMap<Client, Told>();

  const update = (client: Client, isTime: boolean): void => {
    const told = lastTold.get(client);
    if (!told) return;
    const day = dayStart();
    const goals = openGoals(client);
    const now = read(client, goals);
    const before = told.day === day ? told.progress : undefined;
    const isReached = ({ id, needed }: OpenGoal): boolean =>
      (now.get(id) ?? 0) >= needed && (before?.get(id) ?? 0) < needed;
    if (!isTime && !goals.some(isReached)) {
      told.isBehind = true;
      return;
    }
    lastTold.set(client, { day, progress: now, isBehind: false });
    const news = [...now].filter(([id, count]) => count !== (before?.get(id) ?? 0));
    if (news.length > 0) tell(client, new Map(news));
  };

  return {
    arrived(client: Client): void {
      lastTold.set(client, { day: dayStart(), progress: read(client, openGoals(client)), isBehind: false });
    },
    afterChange(client: Client): void {
      update(client, false);
    },
    everySecond(game: Game): void {
      for (const client of game.playing()) if (lastTold.get(client)?.isBehind) update(client, true);
    },
  } satisfies Feature;
}

/** Tells how far tasks of `cfg_mission` are. */
function tellTasks(client: Client, tasks: Progress): void {
  client.push(10150005, {
    task_doing: [...tasks].map(([t_id, cur_num]) => ({ t_id, pt_cur: [{ type: 1, cur_num }] })),
  });
}

/** Goals that count the same are read once. */
function read(client: Client, goals: readonly OpenGoal[]): Progress {
  const counts = new Map<string, number>();
  return new Map(
    goals.map((goal) => {
      const { id, needed, deed, of, daily, from = 0 } = goal;
      const key = `${deed} ${of} ${daily}`;
      const count = counts.get(key) ?? progress(client, { ...goal, from: 0 });
      counts.set(key, count);
      return [id, Math.min(needed, count - from)];
    }),
  );
}
