import { hp } from '../../../content/tables/kit/attributes';
import { type Member, powerOf } from '../squad';

/** Classes that stand in front. */
const front = new Set([1, 4]);

/** A hero at a boss, with what is left of his life. */
interface BossHero {
  readonly member: Member;
  readonly life: number;
  now: number;
}

/** A player's squad at a boss, as strong as it was when he came. */
export class BossSquad {
  readonly heroes: readonly BossHero[];
  readonly power: number;
  readonly life: number;
  /** Heroes in the order in which they are struck. */
  private readonly rows: readonly BossHero[];

  constructor(
    readonly role_id: number,
    members: readonly Member[],
  ) {
    this.heroes = members.map((member) => {
      const life = member.attributes.get(hp) ?? 0;
      return { member, life, now: life };
    });
    const isInFront = ({ member }: BossHero): boolean => front.has(member.hero.hero_id);
    this.rows = [...this.heroes].sort((a, b) => Number(isInFront(b)) - Number(isInFront(a)));
    this.power = Math.max(1, powerOf(members));
    this.life = this.heroes.reduce((sum, { life }) => sum + life, 0);
  }

  /** What is left of the life of all. */
  get now(): number {
    return this.heroes.reduce((sum, { now }) => sum + now, 0);
  }

  get isDown(): boolean {
    return this.heroes.every(({ now }) => now <= 0);
  }

  /** Takes a share of the squad's whole life, from those in front first. */
  hurt(share: number): void {
    let left = Math.ceil(share * this.life);
    for (const hero of this.rows) {
      const taken = Math.min(left, hero.now);
      hero.now -= taken;
      left -= taken;
    }
  }

  /** Gives each hero the wounds that he had in an earlier squad. */
  woundLike(before: BossSquad | undefined): void {
    for (const { member, life, now } of before?.heroes ?? []) {
      const hero = this.heroes.find((one) => one.member.hero.id === member.hero.id);
      if (hero) hero.now = Math.ceil((hero.life * now) / Math.max(1, life));
    }
  }

  /** Gives each hero a share of his life back, the fallen too. */
  heal(share: number): void {
    for (const hero of this.heroes) hero.now = Math.min(hero.life, hero.now + Math.ceil(share * hero.life));
  }
}
