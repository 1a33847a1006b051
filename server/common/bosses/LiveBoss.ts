import { baseHp } from '../../../content/tables/kit/attributes';
import { strength } from '../../../content/tables/kit/growth';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { keepBusy } from '../busy';
import { squadOf } from '../squad';
import type { BossNews, Share } from './BossNews';
import { BossSquad } from './BossSquad';
import { type Notes, notesOf, tallyOf } from './bossNotes';
import type { Contest, Ownership } from './Ownership';

/** What a kind of boss is made for. */
interface BossRule {
  /** So many squads of its level bring it down in so many seconds; an empty seat strikes all the same. */
  readonly seats: number;
  readonly seconds: number;
  /** Seconds after which it is back, counted when it falls. */
  readonly returns: number | (() => number);
  /** Seconds that a squad lies there after so many deaths; without it none. */
  readonly waits?: (deaths: number) => number;
  /** Seconds for which a squad stands that is as strong as it is; without it or rivals nobody falls. */
  readonly stands?: number;
  /** Once it has been struck it falls, whether anybody stays or not. */
  readonly goesOn?: boolean | (() => boolean);
  /** Inspires that strengthen somebody; without it those that he has bought. */
  readonly courage?: (role_id: number) => number;
  /** Makes those at it rivals. */
  readonly ownership?: Ownership;
}

/** Share of its fight power that a squad strikes with in a second, and what an inspire adds. */
const [blows, inspired] = [0.03, 0.1];
/** Blows differ by this share. */
const spread = 0.2;
/** Heroes of a whole squad. */
const heroes = 5;
/** Seconds after which its life is written down. */
const pace = 5;
/** So many of its last owners are known. */
const remembered = 5;
/** Seconds for which nothing else is begun with somebody who is at it. */
const attention = 3;

/** One boss and whoever fights it. Call `second` once in each; the news are for the feature to tell. */
export class LiveBoss implements Contest {
  readonly squads = new Map<number, BossSquad>();
  /** Those who have left it standing, with their wounds: whoever comes back in its present life still has them. */
  private readonly gone = new Map<number, BossSquad>();
  readonly life: number;
  /** Fight power of a squad that is as strong as it is. */
  readonly power: number;
  /** What it has lost since it was written down, in all and to each. */
  private fresh = new Map<number, number>();

  /** `id` names it among all bosses of the server, for what is kept of it. */
  constructor(
    private readonly game: Game,
    private readonly id: string,
    readonly monster: number,
    readonly rule: BossRule,
  ) {
    const { lv = 1, mon_attribute = [] } = game.st.getMoster(monster) ?? {};
    this.life = mon_attribute.find(([attribute]) => attribute === baseHp)?.[1] ?? 1;
    this.power = heroes * strength(lv);
    const { ownership } = rule;
    if (ownership) ownership.owner = this.notes.owner || undefined;
  }

  /** What is kept of it. */
  get notes(): Notes {
    return notesOf(this.game, this.id);
  }

  get now(): number {
    const lost = [...this.fresh.values()].reduce((sum, hurt) => sum + hurt, this.notes.lost);
    return Math.max(0, Math.round(this.life - lost));
  }

  /** Seconds until it is back; 0 while it stands. */
  get away(): number {
    return Math.max(0, this.notes.returns - now());
  }

  get owner(): number | undefined {
    return this.rule.ownership?.owner;
  }

  /** How often somebody has fallen in its present life. */
  deaths(role_id: number): number {
    return this.notes.tallies[role_id]?.deaths ?? 0;
  }

  inspires(role_id: number): number {
    return this.notes.tallies[role_id]?.inspires ?? 0;
  }

  /** Seconds for which somebody's squad still lies on the ground, also after he has left. */
  wait(role_id: number): number {
    return Math.max(0, (this.notes.tallies[role_id]?.until ?? 0) - now());
  }

  damage(role_id: number): number {
    return (this.notes.tallies[role_id]?.hurt ?? 0) + (this.fresh.get(role_id) ?? 0);
  }

  /** Who has hurt it in its present life, or has used an entry for that; who did most is first. */
  get shares(): Share[] {
    const { tallies } = this.notes;
    const all = new Set([...Object.keys(tallies).map(Number), ...this.fresh.keys()]);
    return [...all]
      .map((role_id) => ({
        role_id,
        hurt: Math.round(this.damage(role_id)),
        entries: tallies[role_id]?.entries ?? 0,
      }))
      .filter(({ role_id, hurt, entries }) => role_id > 0 && hurt + entries > 0)
      .sort((a, b) => b.hurt - a.hurt);
  }

  /** Entries that somebody has used for its present life. */
  entries(role_id: number): number {
    return this.notes.tallies[role_id]?.entries ?? 0;
  }

  /** Counts entries that somebody uses. */
  use(role_id: number, entries: number): void {
    tallyOf(this.game, this.id, role_id).entries += entries;
  }

  /** Lets a player's squad fight it, as it is now but for its wounds; who has fallen waits first. */
  enter({ role_id, player }: Client): void {
    if (role_id === undefined) return;
    if (this.away > 0) throw new Refusal(ErrorCode.BOSS_FALLEN);
    if (this.wait(role_id) > 0) throw new Refusal(ErrorCode.SQUAD_DOWN);
    const squad = new BossSquad(role_id, squadOf(this.game, player));
    this.game.afterwards(() => {
      squad.woundLike(this.gone.get(role_id));
      this.join(squad);
    });
  }

  join(squad: BossSquad): void {
    this.squads.set(squad.role_id, squad);
    this.rule.ownership?.settle(this);
  }

  leave(role_id: number): void {
    this.game.afterwards(() => this.remove(role_id));
  }

  /** Has one squad attack another. */
  attack(from: number, to: number): void {
    const { ownership } = this.rule;
    const [one, other] = [this.squads.get(from), this.squads.get(to)];
    if (!ownership || !one || !other || from === to) throw new Refusal(ErrorCode.BAD_REQUEST);
    if (one.isDown || other.isDown) throw new Refusal(ErrorCode.SQUAD_DOWN);
    if (ownership.isResting(to, now())) throw new Refusal(ErrorCode.SQUAD_RESTS);
    this.game.afterwards(() => ownership.duel(from, to));
  }

  /** Counts an inspire, which somebody has paid; tells how many he has now. */
  inspire(role_id: number): number {
    return ++tallyOf(this.game, this.id, role_id).inspires;
  }

  /** Ends the wait of a fallen squad: where it lies, or out of the fight. */
  rise(role_id: number, isInPlace: boolean): void {
    if (!this.squads.get(role_id)?.isDown) throw new Refusal(ErrorCode.BAD_REQUEST);
    tallyOf(this.game, this.id, role_id).until = 0;
    if (isInPlace) this.game.afterwards(() => this.squads.get(role_id)?.heal(1));
    else this.leave(role_id);
  }

  /** Takes so much of its life in somebody's name, whether he is there or not. */
  hurt(role_id: number, amount: number): void {
    this.fresh.set(role_id, (this.fresh.get(role_id) ?? 0) + amount);
  }

  /** Ends its present life: it is whole when it comes back after so many seconds. */
  withdraw(seconds: number, time = now()): void {
    this.squads.clear();
    this.gone.clear();
    this.fresh = new Map();
    this.rule.ownership?.clear();
    Object.assign(this.notes, { lost: 0, owner: 0, returns: time + seconds, tallies: {} });
  }

  /** Lets a second pass. */
  second(time = now()): BossNews[] {
    const { notes, squads, rule } = this;
    if (notes.returns > 0) {
      if (time < notes.returns) return [];
      notes.returns = 0;
      return [{ what: 'back' }];
    }
    const news: BossNews[] = this.sendOut(time);
    if (squads.size === 0 && !(this.now < this.life && this.goesOn)) {
      if (this.fresh.size > 0 && time % pace === 0) this.writeDown();
      return news;
    }
    for (const { role_id, power, isDown } of squads.values()) {
      if (isDown) continue;
      const share = rule.ownership?.isInDuel(role_id) ? blows / 2 : blows;
      const courage = rule.courage?.(role_id) ?? this.inspires(role_id);
      this.strikeWith(role_id, power * share * (1 + inspired * courage));
    }
    const empty = Math.max(0, rule.seats - squads.size);
    this.strikeWith(0, (empty * this.life) / (rule.seats * rule.seconds));
    if (this.now === 0) return [...news, this.fall(time)];
    if (rule.ownership) news.push(...rule.ownership.second(this, time));
    if (rule.stands) news.push(...this.strike(rule.stands));
    for (const one of news) if (one.what === 'down') this.countDeath(one.role_id, time);
    // all at once: one save is for all bosses
    if (time % pace === 0) this.writeDown();
    return news;
  }

  private get goesOn(): boolean {
    const { goesOn = false } = this.rule;
    return typeof goesOn === 'boolean' ? goesOn : goesOn();
  }

  private strikeWith(role_id: number, amount: number): void {
    this.hurt(role_id, amount * (1 + spread * (2 * Math.random() - 1)));
  }

  /** Strikes all who stand, the weaker the harder. */
  private strike(seconds: number): BossNews[] {
    return [...this.squads.values()].flatMap((squad) => {
      if (squad.isDown) return [];
      squad.hurt(this.power / squad.power / seconds);
      return squad.isDown ? { what: 'down', role_id: squad.role_id, by: undefined } : [];
    });
  }

  /** Takes those out whose players are gone, and those who have lain there for their time. */
  private sendOut(time: number): BossNews[] {
    const { squads, notes, game } = this;
    const news: BossNews[] = [];
    for (const { role_id, isDown } of squads.values()) {
      const isOver = isDown && (notes.tallies[role_id]?.until ?? 0) <= time;
      const client = game.clientOf(role_id);
      if (client) keepBusy(client, attention);
      if (!isOver && client) continue;
      this.remove(role_id);
      news.push({ what: 'out', role_id });
    }
    return news;
  }

  private remove(role_id: number): void {
    const squad = this.squads.get(role_id);
    if (!squad) return;
    this.squads.delete(role_id);
    if (squad.isDown) this.gone.delete(role_id);
    else this.gone.set(role_id, squad);
  }

  private countDeath(role_id: number, time: number): void {
    const tally = tallyOf(this.game, this.id, role_id);
    tally.deaths++;
    tally.until = time + (this.rule.waits?.(tally.deaths) ?? 0);
  }

  private writeDown(): void {
    const { notes, fresh } = this;
    for (const [role_id, hurt] of fresh) {
      notes.lost += hurt;
      if (role_id) tallyOf(this.game, this.id, role_id).hurt += hurt;
    }
    notes.owner = this.owner ?? 0;
    this.fresh = new Map();
  }

  private fall(time: number): BossNews {
    const { owner, notes, shares } = this;
    const there = [...this.squads.keys()];
    const nickname = owner && this.game.players.get(owner)?.nickname;
    if (nickname) notes.owners = [{ nickname, get_time: time }, ...notes.owners].slice(0, remembered);
    const { returns } = this.rule;
    this.withdraw(typeof returns === 'number' ? returns : returns(), time);
    return { what: 'fallen', owner, there, shares };
  }
}
