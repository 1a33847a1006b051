import type { LiveBoss } from '../common/bosses/LiveBoss';
import type { Race } from '../common/bosses/Races';
import { isBusy } from '../common/busy';
import { pick } from '../common/chance';
import { needCompany } from '../common/company';
import { socialOf } from '../common/social';
import { meets } from '../common/standing';
import type { Client } from '../game/Client';
import { now } from '../game/clock';
import type { Game } from '../game/Game';
import type { PlayerRecord } from '../game/PlayerRecord';
import { awakeOn } from './awakeOn';
import { isNear } from './isNear';
import { remember } from './memories';
import { Person } from './Person';

type AnyRace = Race<{ readonly id: number; readonly lvl_limit: readonly number[] }>;

/** Seconds between two who come. */
const pauses = [4, 14] as const;
/** Seconds in which somebody wakes up who is asked to look in. */
const waking = [1, 2] as const;
/** People who are there before the player. */
const before = 3;
/** Fewer than so many get help once the boss is down to this share of its life. */
const [few, calm] = [4, 0.8];
/** Of so many nearest in fight power one comes. */
const nearest = 10;
/** What somebody may still do to a boss when he comes, to what the player would: by it the places stay open. */
const chances = [0.3, 1.0] as const;
/** Seconds for which somebody who has asked for the list twice is looking at it. */
const glance = 3;

/** When each player last asked for the list, and whether he had just done so. */
const looks = new WeakMap<Client, { readonly at: number; readonly isAgain: boolean }>();
/** When the next one may come to a boss. */
const calls = new WeakMap<LiveBoss, number>();

/** Notes that a player has asked for the list of bosses: its page does so each second. */
export function looksAt(client: Client): void {
  const last = looks.get(client)?.at ?? 0;
  looks.set(client, { at: now(), isAgain: now() - last <= glance });
}

/** Has people come to the bosses that players fight or look at, one after the other. `looks` tells who looks at them. */
export function gatherRacers(
  game: Game,
  races: Iterable<AnyRace>,
  enter: (self: Person, copy: number) => void,
  looks = isLooking,
): void {
  const list = [...races];
  for (const client of game.playing()) {
    if (client instanceof Person) continue;
    const { player } = client;
    const own = list.find(({ boss }) => boss.squads.has(player.role_id));
    const race = own ?? (looks(client) ? bestFor(player, list) : undefined);
    if (!race) continue;
    const { seats } = race.boss.rule;
    if (race.boss.squads.size >= (own ? seats : before)) continue;
    if (now() < (calls.get(race.boss) ?? 0)) continue;
    const able = whoCan(game, race);
    const missing = seats - race.boss.squads.size - able.length;
    if (missing > 0) needCompany(client, missing + awakeNear(client));
    const person = pick(nextOf(player, able, race.boss));
    const [from, to] = person ? pauses : waking;
    calls.set(race.boss, now() + from + Math.random() * (to - from));
    person?.soon(0, 1, () => enter(person, race.row.id));
  }
}

/** Has people remember the players with whom they have brought a boss down. */
export function rememberRace(game: Game, there: readonly number[]): void {
  const clients = there.flatMap((role_id) => game.clientOf(role_id) ?? []);
  const people = clients.filter((client) => client instanceof Person);
  const players = clients.filter((client) => !(client instanceof Person));
  for (const { player: self } of people) {
    for (const { player } of players) remember(game, self.role_id, player.role_id, 'together');
  }
}

function isLooking(client: Client): boolean {
  const { at = 0, isAgain = false } = looks.get(client) ?? {};
  return isAgain && now() - at <= glance;
}

/** The highest boss that he can fight. The last one that stands is left for him. */
function bestFor(player: PlayerRecord, races: readonly AnyRace[]): AnyRace | undefined {
  const standing = races.filter(
    ({ boss, server_id, row }) =>
      server_id === player.server_id && boss.away === 0 && meets(player, row.lvl_limit),
  );
  return standing.length > 1 ? standing.at(-1) : undefined;
}

const whoCan = (game: Game, { server_id, row }: AnyRace): Person[] =>
  awakeOn(game, server_id).filter((person) => !isBusy(person) && meets(person.player, row.lvl_limit));

/** People of the player's level who are awake, whether they can fight that boss or not. */
const awakeNear = ({ game, player }: Client): number =>
  awakeOn(game, player.server_id).filter((person) => isNear(person.player, player)).length;

/** His friends among them, and those who are about as strong as he is. Who is stronger comes later. */
function nextOf(player: PlayerRecord, people: readonly Person[], { now, life, squads }: LiveBoss): Person[] {
  const { friends } = socialOf(player);
  const distance = ({ player: { role_id, fighting } }: Person): number =>
    friends.includes(role_id) ? 0 : Math.abs(fighting - player.fighting);
  const near = [...people].sort((a, b) => distance(a) - distance(b)).slice(0, nearest);
  const [from, to] = chances;
  const most = ((from + Math.random() * (to - from)) * player.fighting * life) / Math.max(1, now);
  const fitting = near.filter((one) => one.player.fighting <= most);
  // somebody has to begin, and nobody brings it down by himself
  if (fitting.length > 0 || (squads.size > 0 && (squads.size >= few || now > calm * life))) return fitting;
  return near.sort((a, b) => a.player.fighting - b.player.fighting).slice(0, 1);
}
