import type { Stand } from '../common/bosses/BossGround';
import type { LiveBoss } from '../common/bosses/LiveBoss';
import { pick } from '../common/chance';
import { needCompany } from '../common/company';
import { meets, topLevel } from '../common/standing';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import { awakeOn } from './awakeOn';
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
/** Seconds between two attacks of somebody on an owner, and in the last quarter of the boss's life. */
const [pause, lastPause] = [120, 60];
/** Seconds after which people fight a boss among themselves. */
const ownPause = 20 * 60;

/** When people were last called to a boss. */
const calls = new WeakMap<LiveBoss, number>();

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
  const last = Math.max(0, ...all.map(({ boss }) => calls.get(boss) ?? 0));
  if (now() - last < ownPause) return;
  const stand = pick(all.filter(({ boss }) => boss.away === 0));
  if (stand) call(game, stand, rivals + 1, busy, moves);
}

/** Calls people to a boss; tells how many come. */
function call(game: Game, stand: Stand, count: number, busy: ReadonlySet<number>, { enter }: Moves): number {
  const { boss, server_id, row } = stand;
  if (now() - (calls.get(boss) ?? 0) < comes[1]) return count;
  calls.set(boss, now());
  const able = awakeOn(game, server_id)
    .filter(({ player }) => !busy.has(player.role_id) && meets(player, row.lvl_limit))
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
  const { owner } = boss;
  const person = challengers(boss, now())
    .map((role_id) => game.clientOf(role_id))
    .find((client) => client instanceof Person);
  if (person && owner !== undefined) attack(person, stand, owner);
}

/** Who goes for a boss's owner in this second: one who isn't much weaker, and only while nobody else does. */
export function challengers({ owner, squads, rule, now, life }: LiveBoss, time: number): number[] {
  const owning = squads.get(owner ?? 0);
  const { ownership } = rule;
  if (!owning || !ownership || ownership.isInDuel(owning.role_id)) return [];
  if (ownership.isResting(owning.role_id, time)) return [];
  const chance = 1 / (now < life / 4 ? lastPause : pause);
  return [...squads.values()]
    .filter(({ power, isDown }) => !isDown && power >= boldness * owning.power && Math.random() < chance)
    .map(({ role_id }) => role_id)
    .filter((role_id) => role_id !== owner);
}
