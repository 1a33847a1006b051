import type { BossNews } from './BossNews';
import type { BossSquad } from './BossSquad';

/** Shares of a squad's life that the boss takes in a second: from its owner, and from the others. */
const struck = { owner: 1 / 160, other: 1 / 400 };
/** What a duel takes from both in a second. */
const duelled = 1 / 20;
/** What an inspire adds to one's strength in a duel. */
const inspired = 0.07;
/** The winner of a duel gets this share of his life back, and nobody attacks him for so many seconds. */
const rest = { healed: 0.8, seconds: 10 };

/** One squad has attacked another. */
interface Duel {
  readonly from: number;
  readonly to: number;
}

/** Who fights at the boss, as its ownership sees them. */
export interface Contest {
  readonly squads: ReadonlyMap<number, BossSquad>;
  /** Fight power of a squad that is as strong as the boss. */
  readonly power: number;
  inspires(role_id: number): number;
  /** What somebody has done to the boss in its present life. */
  damage(role_id: number): number;
}

interface Rivalry {
  /** Whether somebody may own the boss; who may not only helps. */
  mayOwn(role_id: number): boolean;
  /** Share by which the owner strikes harder against so many rivals. */
  bonus(rivals: number): number;
}

/** Makes those at a boss rivals: whoever owns it when it falls takes all. */
export class Ownership {
  owner: number | undefined;
  private duels: readonly Duel[] = [];
  /** Until when nobody attacks whoever has won a duel. */
  private readonly resting = new Map<number, number>();

  constructor(private readonly rivalry: Rivalry) {}

  isInDuel(role_id: number): boolean {
    return this.duels.some(({ from, to }) => from === role_id || to === role_id);
  }

  isResting(role_id: number, time: number): boolean {
    return (this.resting.get(role_id) ?? 0) > time;
  }

  /** Has one squad attack another, in place of whom it attacked before. */
  duel(from: number, to: number): void {
    this.duels = [
      ...this.duels.filter((duel) => duel.from !== from && !isBetween(duel, from, to)),
      { from, to },
    ];
    this.resting.delete(from);
  }

  /** Lets a second pass: the boss strikes, and so do those who fight each other. */
  second(contest: Contest, time: number): BossNews[] {
    const { squads } = contest;
    const isUp = (role_id: number): boolean => squads.get(role_id)?.isDown === false;
    const standing = [...squads.values()].filter(({ isDown }) => !isDown);
    for (const squad of standing) {
      const share = squad.role_id === this.owner ? struck.owner : struck.other;
      squad.hurt((share * contest.power) / squad.power);
    }
    const fights = this.duels.filter(({ from, to }) => isUp(from) && isUp(to));
    for (const { from, to } of fights) this.strike(contest, from, to);

    const news: BossNews[] = [];
    for (const squad of standing.filter(({ isDown }) => isDown)) {
      const { role_id } = squad;
      const duel = fights.find(({ from, to }) => from === role_id || to === role_id);
      const other = duel && (duel.from === role_id ? duel.to : duel.from);
      const by = other !== undefined && isUp(other) ? other : undefined;
      news.push({ what: 'down', role_id, by });
      if (by === undefined) continue;
      this.duels = this.duels.filter((one) => !isBetween(one, role_id, by));
      squads.get(by)?.heal(rest.healed);
      this.resting.set(by, time + rest.seconds);
      if (role_id === this.owner && this.rivalry.mayOwn(by)) this.owner = by;
    }
    return [...news, ...this.settle(contest)];
  }

  /** Ends duels whose sides are no longer there, and finds a new owner when the last one is gone. */
  settle(contest: Contest): BossNews[] {
    const { squads } = contest;
    const isUp = (role_id: number): boolean => squads.get(role_id)?.isDown === false;
    const over = this.duels.filter(({ from, to }) => !isUp(from) || !isUp(to));
    this.duels = this.duels.filter((duel) => !over.includes(duel));
    if (this.owner === undefined || !isUp(this.owner)) {
      const able = [...squads.keys()].filter((role_id) => isUp(role_id) && this.rivalry.mayOwn(role_id));
      this.owner = able.sort((a, b) => contest.damage(b) - contest.damage(a))[0];
    }
    // who went down in it knows
    return over.flatMap(({ from, to }) =>
      [from, to].filter(isUp).map((role_id) => ({ what: 'duelOver', role_id }) as const),
    );
  }

  /** Ends all, for a boss that comes back. */
  clear(): void {
    this.owner = undefined;
    this.duels = [];
    this.resting.clear();
  }

  private strike(contest: Contest, from: number, to: number): void {
    const [one, other] = [contest.squads.get(from), contest.squads.get(to)];
    if (!one || !other) return;
    const ratio = Math.sqrt(this.strengthOf(contest, one) / this.strengthOf(contest, other));
    one.hurt(duelled / ratio);
    other.hurt(duelled * ratio);
  }

  private strengthOf(contest: Contest, { role_id, power }: BossSquad): number {
    const bonus = role_id === this.owner ? this.rivalry.bonus(contest.squads.size - 1) : 0;
    return power * (1 + inspired * contest.inspires(role_id)) * (1 + bonus);
  }
}

const isBetween = ({ from, to }: Duel, one: number, other: number): boolean =>
  (from === one && to === other) || (from === other && to === one);
