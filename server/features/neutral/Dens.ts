import type { IT_instanceBossDps } from '#tables';
import type { Share } from '../../common/bosses/BossNews';
import { fighterOf } from '../../common/bosses/fighterOf';
import { LiveBoss } from '../../common/bosses/LiveBoss';
import { type Fall, type Race, Races } from '../../common/bosses/Races';
import { won } from '../../common/fights';
import { guildBox, handOutBox } from '../../common/guildBoxes';
import { deliver, post } from '../../common/letters';
import { listed } from '../../common/listed';
import { meets } from '../../common/standing';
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
export type Den = Race<IT_instanceBossDps>;

/** All neutral bosses, and whoever fights them. */
export class Dens extends Races<IT_instanceBossDps> {
  constructor(
    game: Game,
    /** A boss has come back. */
    protected override readonly back: (den: Den) => void,
  ) {
    super(game);
  }

  protected override get rows() {
    return this.game.st.table.cfg_instanceBossDps.rows.values();
  }

  protected override place({ id, boss_id: [monster = 0] }: IT_instanceBossDps, server_id: number): LiveBoss {
    return new LiveBoss(this.game, `${server_id} ${id}`, monster, rule);
  }

  /** Lets a player fight; who has been there in the boss's present life comes back for nothing. */
  enter(client: Client, copy: number, isSeveral: boolean) {
    const { game } = this;
    const { row, boss } = this.raceOf(client, copy);
    const { role_id } = client.player;
    if (!meets(client.player, row.lvl_limit)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
    this.leave(client);
    boss.enter(client);
    if (boss.entries(role_id) === 0) boss.use(role_id, useEntry(client, isSeveral));
    const others = this.othersAt(boss, role_id);
    const self = fighterOf(game, role_id);
    for (const id of others) game.clientOf(id)?.push(10180011, { role_info: [self] });
    return {
      role_info: [...others.map((id) => fighterOf(game, id)), self],
      sort_info: this.ranking(boss.shares),
      several: boss.entries(role_id),
    };
  }

  protected override tell(
    { boss: { monster: boss_id, life: init_hp } }: Den,
    to: Iterable<number>,
    now_hp: number,
    shares: readonly Share[],
  ): void {
    const news = { boss_info: { boss_id, init_hp, now_hp }, hurt_sort: this.ranking(shares) };
    for (const id of to) this.game.clientOf(id)?.push(10180008, news);
  }

  protected override tellOfExit(to: Client, player_id: number): void {
    to.push(10180012, { player_id });
  }

  /** By his place: at once, or by letter if he has left. */
  protected override payOut(den: Den, { there, shares }: Fall): void {
    const { game } = this;
    // the places as they are paid
    this.tell(den, there, 0, shares);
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
          if (place === 0 && hurt > 0) handOutBox(game, role_id, guildBox.common);
        }),
      );
    }
    rememberRace(game, there);
  }

  private ranking(shares: readonly Share[]) {
    const nickname = (id: number): string => this.game.players.get(id)?.nickname ?? '';
    return shares
      .filter(({ hurt }) => hurt > 0)
      .map(({ role_id: play_id, hurt }) => ({ play_id, nickname: nickname(play_id), hurt }));
  }
}
