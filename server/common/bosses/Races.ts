import type { ECopy } from '#src/Const/ECopy';
import type { Goods } from '#src/Its/Goods';
import { letters } from '../../../content/tables/kit/letters';
import { attempt } from '../../game/attempt';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { won } from '../deeds';
import { bring, post } from '../letters';
import type { BossNews, Share } from './BossNews';
import type { LiveBoss } from './LiveBoss';
import { type Nameplate, nameplateOf } from './nameplateOf';

/** A boss on one game server that everybody hits at once. */
export interface Race<Row> {
  readonly row: Row;
  readonly server_id: number;
  readonly boss: LiveBoss;
}

/** What somebody gets of a fallen boss, and how he sees it if he is still there. */
interface Reward {
  readonly goods: Goods;
  readonly show: (client: Client) => void;
}

export type Fall = Extract<BossNews, { readonly what: 'fallen' }>;

/** All bosses of a kind for which the damage counts, and whoever fights them. */
export abstract class Races<Row extends { readonly id: number }> {
  /** By server and copy. */
  private readonly all = new Map<number, ReadonlyMap<number, Race<Row>>>();

  constructor(protected readonly game: Game) {}

  /** Kind of instance that they are. */
  protected abstract readonly instance: ECopy;
  protected abstract readonly rows: Iterable<Row>;
  protected abstract place(row: Row, server_id: number): LiveBoss;
  /** Tells some of those who know of a boss how it stands. */
  protected abstract tell(
    race: Race<Row>,
    to: Iterable<number>,
    life: number,
    shares: readonly Share[],
  ): void;
  protected abstract tellOfArrival(to: Client, role_info: Nameplate[]): void;
  protected abstract tellOfExit(to: Client, player_id: number): void;
  /** A boss has come back. */
  protected abstract back(race: Race<Row>): void;
  /** Everybody who has hurt it gets his share. */
  protected abstract payOut(race: Race<Row>, fall: Fall): void;

  *[Symbol.iterator](): Generator<Race<Row>> {
    for (const races of this.all.values()) yield* races.values();
  }

  /** Those of the player's game server. */
  of({ player: { server_id } }: Client): ReadonlyMap<number, Race<Row>> {
    const races = this.all.get(server_id) ?? this.settle(server_id);
    this.all.set(server_id, races);
    return races;
  }

  /** Refuses a copy that isn't in the tables. */
  raceOf(client: Client, copy: number): Race<Row> {
    const race = this.of(client).get(copy);
    if (!race) throw new Refusal(ErrorCode.BAD_REQUEST);
    return race;
  }

  /** Takes the player out of whatever fight he is in. */
  leave({ role_id }: Client): void {
    if (role_id === undefined) return;
    for (const { boss } of this) {
      if (!boss.squads.has(role_id)) continue;
      boss.leave(role_id);
      this.sayGoodbye(boss, role_id);
    }
  }

  everySecond(): void {
    for (const race of this) {
      const { boss } = race;
      for (const news of boss.second()) {
        if (news.what === 'back') this.back(race);
        else if (news.what === 'out') this.sayGoodbye(boss, news.role_id);
        else if (news.what === 'fallen') this.payOut(race, news);
      }
      if (boss.squads.size > 0) this.tell(race, boss.squads.keys(), boss.now, boss.shares);
    }
  }

  /**
   * Lets a player fight a boss, and tells the others; whoever has been there in its present life has paid for it. Tells
   * who is there, he last.
   */
  protected join(client: Client, { boss }: Race<Row>, useEntries: () => number): Nameplate[] {
    const { game } = this;
    const { role_id } = client.player;
    this.leave(client);
    boss.enter(client);
    if (boss.entries(role_id) === 0) boss.use(role_id, useEntries());
    const others = this.othersAt(boss, role_id);
    const self = nameplateOf(game, role_id);
    for (const id of others) {
      const other = game.clientOf(id);
      if (other) this.tellOfArrival(other, [self]);
    }
    return [...others.map((id) => nameplateOf(game, id)), self];
  }

  /** Pays all who have hurt a boss, whoever did most first: at once, or by letter if they have left. */
  protected payEach(
    { boss: { monster } }: Race<Row>,
    { there, shares }: Fall,
    rewardOf: (share: Share, place: number, client: Client | undefined) => Reward,
  ): void {
    const { game } = this;
    const { monstername = '' } = game.st.getMoster(monster) ?? {};
    for (const [place, share] of shares.entries()) {
      const { role_id } = share;
      const client = there.includes(role_id) ? game.clientOf(role_id) : undefined;
      // the boss lies there, whatever goes wrong for one of them
      attempt('Shares', () =>
        game.change(() => {
          const { goods, show } = rewardOf(share, place, client);
          if (client) {
            won(client, this.instance, [[monster, 1]]);
            bring(client, monstername, goods);
            show(client);
          } else post(game, role_id, { config_id: letters.bossShare, content: [monstername], goods });
        }),
      );
    }
  }

  /** Those who fight a boss besides a player. */
  private othersAt({ squads }: LiveBoss, role_id: number): number[] {
    return [...squads.keys()].filter((id) => id !== role_id);
  }

  private sayGoodbye(boss: LiveBoss, player_id: number): void {
    for (const id of this.othersAt(boss, player_id)) {
      const other = this.game.clientOf(id);
      if (other) this.tellOfExit(other, player_id);
    }
  }

  private settle(server_id: number): ReadonlyMap<number, Race<Row>> {
    return new Map(
      [...this.rows].map((row) => [row.id, { row, server_id, boss: this.place(row, server_id) }]),
    );
  }
}
