import type { IT_instanceBossDps } from '#tables';
import type { Share } from '../../common/bosses/BossNews';
import { fighterOf } from '../../common/bosses/fighterOf';
import { LiveBoss } from '../../common/bosses/LiveBoss';
import { won } from '../../common/fights';
import { deliver, post } from '../../common/letters';
import { listed } from '../../common/listed';
import { heroesFrom } from '../../common/standing';
import { attempt } from '../../game/attempt';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { rememberRace } from '../../people/racers';
import { instance, useEntry } from './entries';
import { shareOf } from './shares';

/** Six squads of its level bring a boss down in so many seconds, and it is back after so many. */
export const rule = { seats: 6, seconds: 150, returns: 10 * 60, goesOn: true };

/** Row of `cfg_mail` that brings what the bag has no room for, and that for who has left before the end. */
const [leftBehind, shareByLetter] = [1, 7];

/** A neutral boss on one game server. */
export interface Den {
  readonly row: IT_instanceBossDps;
  readonly server_id: number;
  readonly boss: LiveBoss;
}

/** All neutral bosses, and whoever fights them. */
export class Dens {
  /** By server and copy. */
  private readonly all = new Map<number, ReadonlyMap<number, Den>>();

  constructor(
    private readonly game: Game,
    /** A boss has come back. */
    private readonly back: (den: Den) => void,
  ) {}

  *[Symbol.iterator](): Generator<Den> {
    for (const dens of this.all.values()) yield* dens.values();
  }

  /** Those of the player's game server. */
  of({ player: { server_id } }: Client): ReadonlyMap<number, Den> {
    const dens = this.all.get(server_id) ?? this.settle(server_id);
    this.all.set(server_id, dens);
    return dens;
  }

  /** Refuses a copy that isn't in the tables. */
  denOf(client: Client, copy: number): Den {
    const den = this.of(client).get(copy);
    if (!den) throw new Refusal(ErrorCode.BAD_REQUEST);
    return den;
  }

  /** Lets a player fight; who has been there in the boss's present life comes back for nothing. */
  enter(client: Client, copy: number, isSeveral: boolean) {
    const { game } = this;
    const { row, boss } = this.denOf(client, copy);
    const { role_id } = client.player;
    const [heroes = 0, level = 0] = row.lvl_limit;
    if (heroesFrom(client.player, level) < heroes) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
    this.leave(client);
    boss.enter(client);
    if (boss.entries(role_id) === 0) boss.use(role_id, useEntry(client, isSeveral));
    const others = [...boss.squads.keys()].filter((id) => id !== role_id);
    const self = fighterOf(game, role_id);
    for (const id of others) game.clientOf(id)?.push(10180011, { role_info: [self] });
    return {
      role_info: [...others.map((id) => fighterOf(game, id)), self],
      sort_info: this.ranking(boss.shares),
    };
  }

  /** Takes the player out of whatever fight he is in. */
  leave({ role_id }: Client): void {
    if (role_id === undefined) return;
    for (const { boss } of this) {
      if (!boss.squads.has(role_id)) continue;
      boss.leave(role_id);
      this.tellOfExit(boss, role_id);
    }
  }

  everySecond(): void {
    for (const den of this) {
      const { boss } = den;
      for (const news of boss.second()) {
        if (news.what === 'back') this.back(den);
        else if (news.what === 'out') this.tellOfExit(boss, news.role_id);
        else if (news.what === 'fallen') this.payOut(den, news);
      }
      if (boss.squads.size > 0) this.broadcast(boss, boss.squads.keys(), boss.now, boss.shares);
    }
  }

  private ranking(shares: readonly Share[]) {
    const nickname = (id: number): string => this.game.players.get(id)?.nickname ?? '';
    return shares
      .filter(({ hurt }) => hurt > 0)
      .map(({ role_id: play_id, hurt }) => ({ play_id, nickname: nickname(play_id), hurt }));
  }

  private broadcast(
    { monster: boss_id, life: init_hp }: LiveBoss,
    to: Iterable<number>,
    now_hp: number,
    shares: readonly Share[],
  ): void {
    const news = { boss_info: { boss_id, init_hp, now_hp }, hurt_sort: this.ranking(shares) };
    for (const id of to) this.game.clientOf(id)?.push(10180008, news);
  }

  private tellOfExit({ squads }: LiveBoss, player_id: number): void {
    for (const id of squads.keys()) {
      if (id !== player_id) this.game.clientOf(id)?.push(10180012, { player_id });
    }
  }

  /** Everybody who has hurt it gets his share, by his place: at once, or by letter if he has left. */
  private payOut(
    den: Den,
    { there, shares }: { readonly there: readonly number[]; readonly shares: readonly Share[] },
  ): void {
    const { game } = this;
    // the places as they are paid
    this.broadcast(den.boss, there, 0, shares);
    for (const [place, { role_id, hurt, entries }] of shares.entries()) {
      const client = there.includes(role_id) ? game.clientOf(role_id) : undefined;
      // the boss lies there, whatever goes wrong for one of them
      attempt('Shares', () =>
        game.change(() => {
          const goods = shareOf(game, den.row, hurt > 0 ? place : undefined, Math.max(1, entries));
          const { monstername = '' } = game.st.getMoster(den.boss.monster) ?? {};
          if (client) {
            won(client, instance, [[den.boss.monster, 1]]);
            deliver(client, { config_id: leftBehind, content: [monstername], goods });
            client.push(10180009, listed(goods));
          } else
            post(game, role_id, {
              config_id: shareByLetter,
              content: [monstername],
              goods,
            });
        }),
      );
    }
    rememberRace(game, there);
  }

  private settle(server_id: number): ReadonlyMap<number, Den> {
    const { game } = this;
    const rows = [...game.st.table.cfg_instanceBossDps.rows.values()];
    return new Map(
      rows.map((row) => {
        const boss = new LiveBoss(game, `${server_id} ${row.id}`, row.boss_id[0] ?? 0, rule);
        return [row.id, { row, server_id, boss }];
      }),
    );
  }
}
