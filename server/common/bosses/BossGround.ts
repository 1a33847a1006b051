import type { Payload, vorlane_pt } from '#messages';
import type { Goods } from '#src/Its/Goods';
import type { IT_instanceBossWorld } from '#tables';
import { attempt } from '../../game/attempt';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { won } from '../deeds';
import { inspireAt } from '../inspires';
import { bring } from '../letters';
import { listed } from '../listed';
import { pay } from '../purse';
import { rowOf } from '../rowOf';
import { meets } from '../standing';
import type { BossNews } from './BossNews';
import { LiveBoss } from './LiveBoss';
import { Ownership } from './Ownership';
import { squadRecord } from './squadRecord';

/** How the fight of two squads goes on for one of them, as messages number it. */
const DuelFlag = { attacked: 1, won: 2, lost: 3, over: 4 } as const;

/** What those who fight hear; each kind of boss has messages of its own for it. */
export interface Told {
  /** Once a second. */
  fight(client: Client, news: Payload<vorlane_pt.Sc_10120008>): void;
  duel(client: Client, news: Payload<vorlane_pt.Sc_10120007>): void;
  down(client: Client, news: Payload<vorlane_pt.Sc_10120010>): void;
  /** He stands before the bosses again. */
  out(client: Client): void;
  spoils(client: Client, goods: Payload<vorlane_pt.Sc_10120014>): void;
}

/** What sets one kind of bosses with owners apart from the other. */
export interface GroundRule {
  /** Row of `cfg_instance`, and that of `cfg_inspire`. */
  readonly instance: number;
  readonly inspire: number;
  readonly table: 'cfg_instanceBossWorld' | 'cfg_instanceBossRadiation';
  readonly seats: number;
  /** Seconds in which that many squads bring a boss down, and after which it is back. */
  readonly seconds: number;
  readonly returns: number;
  readonly tell: Told;
  mayOwn(client: Client): boolean;
  spoils(game: Game, level: number): Goods;
  /** Somebody has taken a boss over for good. */
  owned?(client: Client): void;
  /** A boss is back. */
  back?(game: Game, stand: Stand): void;
}

/** A boss on its place in the tables. */
export interface Stand {
  readonly row: IT_instanceBossWorld;
  readonly server_id: number;
  readonly boss: LiveBoss;
  /** Hero level from which it can be fought. */
  readonly level: number;
}

/** Bosses that squads fight each other for: whoever owns one when it falls takes all. */
export class BossGround {
  private readonly stands = new Map<string, Stand>();

  constructor(
    private readonly game: Game,
    readonly rule: GroundRule,
  ) {}

  [Symbol.iterator](): IterableIterator<Stand> {
    return this.stands.values();
  }

  /** A boss on the player's game server; refuses one that isn't in the tables. */
  standOf({ player: { server_id } }: Client, copy: number): Stand {
    const id = `${server_id} ${copy}`;
    const stand = this.stands.get(id) ?? this.place(id, server_id, copy);
    this.stands.set(id, stand);
    return stand;
  }

  /** All bosses of the tables, as lists show them. */
  list(client: Client, isListed: (row: IT_instanceBossWorld) => boolean = () => true) {
    const rows = [...this.game.st.table[this.rule.table].rows.values()].filter(isListed);
    return rows.map(({ id }) => entryOf(this.standOf(client, id)));
  }

  enter(client: Client, copy: number): void {
    const { row, boss } = this.standOf(client, copy);
    if (!meets(client.player, row.lvl_limit)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
    // who has fallen before one boss doesn't stand up for the next
    const isDown = [...this].some((other) => other.boss.wait(client.player.role_id) > 0);
    if (isDown) throw new Refusal(ErrorCode.SQUAD_DOWN);
    this.leave(client);
    boss.enter(client);
  }

  /** Takes the player out of whatever fight he is in. */
  leave({ player: { role_id } }: Client): void {
    for (const { boss } of this) if (boss.squads.has(role_id)) boss.leave(role_id);
  }

  isFighting({ role_id }: Pick<Client, 'role_id'>): boolean {
    return role_id !== undefined && [...this].some(({ boss }) => boss.squads.has(role_id));
  }

  inspires(client: Client, copy: number): number {
    return this.standOf(client, copy).boss.inspires(client.player.role_id);
  }

  /** Sells an inspire; tells how many the player has now. */
  inspire(client: Client, copy: number): number {
    return inspireAt(client, this.standOf(client, copy).boss, this.rule.inspire);
  }

  attack(client: Client, copy: number, other: number): void {
    const { role_id: play_id, nickname } = client.player;
    this.standOf(client, copy).boss.attack(play_id, other);
    const attacked = this.game.clientOf(other);
    if (attacked) this.rule.tell.duel(attacked, { flag: DuelFlag.attacked, nickname, play_id });
  }

  /** Ends a death early: in place for a price, or before the bosses when hardly any wait is left. */
  relive(client: Client, copy: number, isInPlace: boolean): void {
    const { boss } = this.standOf(client, copy);
    const { reborn_cost = [], reborn_lag = 0 } = this.game.st.getCopyOneData(this.rule.instance) ?? {};
    const { role_id } = client.player;
    if (isInPlace) pay(client, reborn_cost.slice(0, 1));
    else if (boss.wait(role_id) > reborn_lag) throw new Refusal(ErrorCode.SQUAD_DOWN);
    boss.rise(role_id, isInPlace);
  }

  everySecond(): void {
    for (const stand of this) {
      for (const news of stand.boss.second()) this.pass(stand, news);
      if (stand.boss.squads.size > 0) this.broadcast(stand.boss);
    }
  }

  private pass(stand: Stand, news: BossNews): void {
    const { game, rule } = this;
    if (news.what === 'back') rule.back?.(game, stand);
    else if (news.what === 'fallen') this.payOut(stand, news);
    else {
      const client = game.clientOf(news.role_id);
      if (!client) return;
      if (news.what === 'out') rule.tell.out(client);
      else if (news.what === 'duelOver') rule.tell.duel(client, { flag: DuelFlag.over });
      else this.tellOfDefeat(client, stand.boss, news.by);
    }
  }

  /** `by` is who has beaten the squad, if not the boss. */
  private tellOfDefeat(client: Client, boss: LiveBoss, by: number | undefined): void {
    const { game, rule } = this;
    const winner = by === undefined ? undefined : game.clientOf(by);
    const { monstername = '' } = game.st.getMoster(boss.monster) ?? {};
    const kill_name = winner?.player.nickname ?? monstername;
    if (winner) {
      rule.tell.duel(winner, { flag: DuelFlag.won, nickname: client.player.nickname });
      rule.tell.duel(client, { flag: DuelFlag.lost, nickname: kill_name });
    }
    rule.tell.down(client, { over_num: boss.deaths(client.player.role_id), kill_name });
  }

  /** The owner takes all; the others hear that they get nothing. */
  private payOut({ level, boss }: Stand, { owner, there }: Extract<BossNews, { what: 'fallen' }>): void {
    const { game, rule } = this;
    for (const role_id of there) {
      const client = game.clientOf(role_id);
      if (!client) continue;
      const goods = role_id === owner ? rule.spoils(game, level) : {};
      // the boss lies there, whatever goes wrong for one of them
      attempt('Spoils', () =>
        game.change(() => {
          if (role_id === owner) this.reward(client, boss.monster, goods);
          rule.tell.spoils(client, listed(goods));
        }),
      );
    }
  }

  private reward(client: Client, monster: number, goods: Goods): void {
    const { game, rule } = this;
    rule.owned?.(client);
    won(client, rule.instance, [[monster, 1]]);
    const { instance_name = '' } = game.st.getCopyOneData(rule.instance) ?? {};
    bring(client, instance_name, goods);
  }

  private broadcast({ monster: boss_id, life: init_hp, now: now_hp, owner, squads }: LiveBoss): void {
    const all = [...squads.values()].map((squad) => squadRecord(this.game, squad));
    const news = {
      boss_info: { boss_id, init_hp, now_hp },
      bel_role_info: all.find(({ play_id }) => play_id === owner) ?? null,
      com_role_info: all.filter(({ play_id }) => play_id !== owner),
    };
    for (const role_id of squads.keys()) {
      const client = this.game.clientOf(role_id);
      if (client) this.rule.tell.fight(client, news);
    }
  }

  private place(id: string, server_id: number, copy: number): Stand {
    const { game, rule } = this;
    const row = rowOf({ game }, rule.table, copy);
    const [monster = 0] = row.boss_id;
    const { reborn_time = [], reborn_lag = 0 } = game.st.getCopyOneData(rule.instance) ?? {};
    const steps = row.attribute ?? [];
    const ownership = new Ownership({
      mayOwn: (role_id) => {
        const client = game.clientOf(role_id);
        return client !== undefined && rule.mayOwn(client);
      },
      bonus: (rivals) => (steps.findLast(([from]) => from <= rivals)?.[2] ?? 0) / 10_000,
    });
    const waits = (deaths: number): number =>
      ((reborn_time[deaths - 1] ?? reborn_time.at(-1))?.[1] ?? 0) + reborn_lag;
    const { seats, seconds, returns } = rule;
    const boss = new LiveBoss(game, id, monster, { seats, seconds, returns, waits, ownership });
    return { row, server_id, boss, level: row.lvl_limit[1] ?? 1 };
  }
}

function entryOf({ row: { id }, boss }: Stand) {
  const { away, monster: boss_id, life: boss_init_hp, now, notes, squads } = boss;
  return {
    id,
    boss_id,
    boss_init_hp,
    boss_now_hp: away > 0 ? 0 : now,
    boss_alive: Number(away === 0),
    cool_time: away,
    team_num: squads.size,
    role_info_list: notes.owners.map(({ nickname, get_time }) => ({ nickname, get_time })),
  };
}
