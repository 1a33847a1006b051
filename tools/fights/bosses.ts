/*
 * Simulates fights for a shared boss second by second and prints how often the player ends up as
 * its owner, with the mean length, changes of owner and deaths. Each pair of plan and boss gets an
 * empty game of its own, in which its runs follow one another and which is closed after printing.
 * Within a run, the plan decides when the player attacks the owner, while the others challenge by
 * the server's rules for rivals.
 */
import type { Lookups } from '#src/Bus/Store/Lookups';
import { worldBossReturns } from '#src/Const/bossReturns';
import { crews } from '../../content/tables/kit/crews';
import { strength } from '../../content/tables/kit/growth';
import { BossSquad } from '../../server/common/bosses/BossSquad';
import { LiveBoss } from '../../server/common/bosses/LiveBoss';
import { Ownership } from '../../server/common/bosses/Ownership';
import { heroesOf } from '../../server/fights/anyFight';
import type { Game } from '../../server/game/Game';
import { challengers } from '../../server/people/rivals';
import { openEmptyGame, SilentClient } from '../openEmptyGame';

/** How the player goes about it. */
interface Plan {
  readonly name: string;
  /** Share of the boss's life at which he begins to attack its owner; 0 for never. */
  readonly attacksAt: number;
  /**
   * How often he inspires before the fight begins; a missing number means 0.
   */
  readonly inspires?: number;
  /** Levels that he has over the boss. */
  readonly above?: number;
}

const plans: readonly Plan[] = [
  { name: 'attacks in the last third', attacksAt: 1 / 3 },
  { name: 'with three inspires', attacksAt: 1 / 3, inspires: 3 },
  { name: 'a dozen levels above', attacksAt: 1 / 3, above: 12 },
  { name: 'never attacks', attacksAt: 0 },
];

/** Bosses of the tables. */
const bosses = [710001, 710005, 710010];
/**
 * Seconds of waiting after the first, second and third death, before the addition made in
 * playOut().
 */
const waits = [10, 20, 30];
/** Seconds for the player's way back to the boss. */
const walk = 8;
/** Seconds until somebody else is there. */
const awaited = () => 3 + Math.ceil(15 * Math.random());

/** Prints how often the player owns a shared boss in the end, among people of its level. */
export async function printBosses(st: Lookups, fights: number): Promise<void> {
  for (const { name, ...plan } of plans) {
    for (const monster of bosses) {
      const { lv: level = 1 } = st.getMoster(monster) ?? {};
      const { game, close } = openEmptyGame(st);
      const runs = Array.from({ length: fights }, (_, run) =>
        game.change(() => playOut(game, `${name} ${run}`, monster, level, plan)),
      );
      // Divides by the number of fights, which must be above 0, or the means come out as NaN. For
      // isMine, true counts as 1, so its mean is the share of runs won.
      const mean = (of: (run: (typeof runs)[number]) => number) =>
        runs.reduce((sum, run) => sum + of(run), 0) / fights;
      console.log(
        `${name}, level ${level}:`.padEnd(42),
        `owns ${(100 * mean(({ isMine }) => Number(isMine))).toFixed(0)} %`.padEnd(12),
        `${mean(({ seconds }) => seconds).toFixed(0)} s, ${mean(({ changes }) => changes).toFixed(1)} changes,`,
        `down ${mean(({ deaths }) => deaths).toFixed(1)} times`,
      );
      await close();
    }
  }
}

function playOut(game: Game, id: string, monster: number, level: number, plan: Omit<Plan, 'name'>) {
  const { attacksAt, inspires = 0, above = 0 } = plan;
  // Leaves ten ids to each person for five heroes, beginning at 10 for the first and at 20 for the
  // second, so that the squads do not share ids.
  const squad = (role_id: number, share: number) =>
    new BossSquad(role_id, heroesOf(game, { classes: [1, 2, 3, 4, 5], level, share }, 10 * role_id));
  const ownership = new Ownership({
    mayOwn: () => true,
    bonus: (count) => (count >= 4 ? 0.1 : count >= 2 ? 0.05 : 0),
  });
  const rule = {
    ...crews.world,
    returns: worldBossReturns,
    // Deaths count from 1: the first gives 10 + 5 = 15 seconds, the second 25, the third 35. From
    // the fourth on the last entry is used, so it stays at 35.
    waits: (deaths: number) => (waits[deaths - 1] ?? waits.at(-1) ?? 0) + 5,
    ownership,
  };
  const boss = new LiveBoss(game, id, monster, rule);
  // The ids begin at 1 and the player is the first of them. No person has the id 0, which serves
  // below for a boss without an owner.
  const people = Array.from({ length: crews.world.seats }, (_, index) => index + 1);
  const [me = 0] = people;
  for (const role_id of people) {
    const client = new SilentClient(game);
    client.role_id = role_id;
    game.clients.add(client);
  }
  for (let done = 0; done < inspires; done++) boss.inspire(me);

  // Drawn once for each person and kept for the whole run, so somebody who returns is as strong as
  // before. The others lie between 0.93 and 1.07 of the level's strength; the player gets the
  // ratio of the two levels, which is 1 if he has none above.
  const strengths = new Map(
    people.map((one) => [
      one,
      one === me ? strength(level + above) / strength(level) : 0.93 + 0.14 * Math.random(),
    ]),
  );
  // Seconds after the start at which somebody is due to join. The player is there from the first
  // round of the loop.
  const comes = new Map(people.map((one) => [one, one === me ? 0 : awaited()]));
  const start = 1_000_000;
  let [changes, deaths, time] = [0, 0, start];
  for (;;) {
    time++;
    for (const [one, at] of comes) {
      if (time - start < at) continue;
      // Taking him off the list, which a Map allows during its own loop, keeps him from joining
      // again each second. Only the event "out" puts him back.
      comes.delete(one);
      boss.join(squad(one, strengths.get(one) ?? 1));
    }
    // Remembered before the duels and the boss's second, to be compared at the end of the round.
    const { owner } = boss;
    const [own, other] = [boss.squads.get(me), boss.squads.get(owner ?? 0)];
    const isLate = boss.now / boss.life < attacksAt;
    // he sees who has more life left, and when the owner can be attacked
    if (isLate && own && !own.isDown && other && own !== other && own.now >= other.now) {
      const { role_id } = other;
      // He holds back while the owner is in a duel or resting, so a good moment may pass without
      // an attack.
      if (!ownership.isInDuel(role_id) && !ownership.isResting(role_id, time)) ownership.duel(me, role_id);
    }
    // The player is left out here, since his attacks come only from the plan above.
    const rival = challengers(boss, time).find((one) => one !== me);
    if (owner !== undefined && rival !== undefined) ownership.duel(rival, owner);
    for (const one of boss.second(time)) {
      if (one.what === 'down' && one.role_id === me) deaths++;
      // The return is set from the present second: out at 120, the player is due again at 128.
      if (one.what === 'out') comes.set(one.role_id, time - start + (one.role_id === me ? walk : awaited()));
      if (one.what !== 'fallen') continue;
      // The next run uses the same game and adds its own clients, so these must go first. The fall
      // of the boss is the only way out of the loop.
      game.clients.clear();
      return { isMine: one.owner === me, seconds: time - start, changes, deaths };
    }
    if (owner !== boss.owner) changes++;
  }
}
