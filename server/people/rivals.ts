import type { Stand } from '../common/bosses/BossGround';
import type { LiveBoss } from '../common/bosses/LiveBoss';
import { pick, pickSome } from '../common/chance';
import { needCompany } from '../common/company';
import { heroesFrom, topLevel } from '../common/standing';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import { Person } from './Person';

/** What people do at a boss. */
export interface Moves {
  enter(self: Person, stand: Stand): void;
  attack(self: Person, stand: Stand, role_id: number): void;
}

/** Seconds after which somebody is there who has heard of a fight. */
const comes = [3, 18] as const;
/** Share of the owner's strength that one needs to attack him. */
const boldness = 0.9;
/** Seconds between two attacks on an owner, and in the last quarter of the boss's life. */
const [pause, lastPause] = [120, 60];
/** Seconds after which people fight a boss among themselves. */
const ownPause = 20 * 60;

/** What is going on at a boss. */
interface Course {
  /** When somebody last attacked its owner, and when people were last called. */
  attacked: number;
  called: number;
}

const courses = new WeakMap<LiveBoss, Course>();

/** Has people come to the bosses that players fight, so many at least, and go for the owner. */
export function compete(game: Game, stands: Iterable<Stand>, rivals: number, moves: Moves): void {
  const all = [...stands];
  const fighting = all.filter(({ boss }) => boss.squads.size > 0);
  const busy = new Set(fighting.flatMap(({ boss }) => [...boss.squads.keys()]));
  for (const stand of fighting) {
    const clients = [...stand.boss.squads.keys()].map((role_id) => game.clientOf(role_id));
    const player = clients.find((client) => client && !(client instanceof Person));
    const missing = rivals + 1 - clients.length;
    if (player && missing > 0 && call(game, stand, missing, busy, moves) < missing)
      needCompany(player, rivals);
    attackOwner(game, stand, moves);
  }
  if (fighting.length > 0) return;
  // bosses fall and change hands also where no player looks
  const last = Math.max(0, ...all.map(({ boss }) => courseOf(boss).called));
  if (now() - last < ownPause) return;
  for (const stand of pickSome(
    all.filter(({ boss }) => boss.away === 0),
    1,
  ))
    call(game, stand, rivals + 1, busy, moves);
}

/** Calls people to a boss; tells how many come. */
function call(game: Game, stand: Stand, count: number, busy: ReadonlySet<number>, { enter }: Moves): number {
  const { boss, server_id, level } = stand;
  const course = courseOf(boss);
  if (now() - course.called < comes[1]) return count;
  course.called = now();
  const able = [...game.clients]
    .filter((client) => client instanceof Person)
    .filter(({ role_id }) => role_id !== undefined && !busy.has(role_id))
    .filter(({ player }) => player.server_id === server_id && heroesFrom(player, level) > 0)
    // who has been there comes back; then whose highest boss it is, or who stands nearest above it
    .sort(({ player: one }, { player: other }) => {
      const known = Number(boss.damage(other.role_id) > 0) - Number(boss.damage(one.role_id) > 0);
      return known || topLevel(one) - topLevel(other);
    })
    .slice(0, count);
  for (const person of able) person.soon(...comes, () => enter(person, stand));
  return able.length;
}

function attackOwner(game: Game, stand: Stand, { attack }: Moves): void {
  const { boss } = stand;
  const { owner, squads } = boss;
  const owning = owner === undefined ? undefined : squads.get(owner);
  if (owner === undefined || !owning || boss.rule.ownership?.isInDuel(owner)) return;
  const course = courseOf(boss);
  if (now() - course.attacked < (boss.now < boss.life / 4 ? lastPause : pause)) return;
  const able = [...squads.values()].filter(
    ({ role_id, power, isDown }) => role_id !== owner && !isDown && power >= boldness * owning.power,
  );
  const person = pick(
    able.map(({ role_id }) => game.clientOf(role_id)).filter((client) => client instanceof Person),
  );
  if (!person) return;
  course.attacked = now();
  person.soon(0, 3, () => attack(person, stand, owner));
}

function courseOf(boss: LiveBoss): Course {
  const course = courses.get(boss) ?? { attacked: now(), called: 0 };
  courses.set(boss, course);
  return course;
}
