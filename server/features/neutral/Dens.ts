/*
 * Runs the neutral bosses on top of Races: it supplies the table rows, makes a LiveBoss for each
 * row and server, and sends the messages players see. A player comes in through enter, which
 * checks his level and hands join the way to use up an entry. When a boss falls, payOut ranks the
 * shares, pays them and remembers who was there.
 */
import type { IT_instanceBossDps } from '#tables';
import { crews } from '../../../content/tables/kit/crews';
import { patrolBox } from '../../../content/tables/kit/goods';
import type { Share } from '../../common/bosses/BossNews';
import { LiveBoss } from '../../common/bosses/LiveBoss';
import type { Nameplate } from '../../common/bosses/nameplateOf';
import { type Fall, type Race, Races } from '../../common/bosses/Races';
import { handOutBox } from '../../common/guildBoxes';
import { listed } from '../../common/listed';
import { meets } from '../../common/standing';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { rememberRace } from '../../people/racers';
import { instance, useEntry } from './entries';
import { shareOf } from './shares';

/** A boss is back after so many seconds. */
const rule = { ...crews.neutral, returns: 10 * 60, goesOn: true };

/** A neutral boss on one game server. */
export type Den = Race<IT_instanceBossDps>;

/** All neutral bosses, and whoever fights them. */
export class Dens extends Races<IT_instanceBossDps> {
  protected override readonly instance = instance;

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
    // The key joins server and row, as in "2 7", so the same row on two servers gives two bosses.
    // The first boss_id is the monster.
    return new LiveBoss(this.game, `${server_id} ${id}`, monster, rule);
  }

  /** Lets a player fight; who has been there in the boss's present life comes back for nothing. */
  enter(client: Client, copy: number, isSeveral: boolean) {
    const den = this.raceOf(client, copy);
    const { row, boss } = den;
    if (!meets(client.player, row.lvl_limit)) throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
    // The join is worked out first, so several is read after an entry may have been used. The
    // entry is passed as a function because join decides whether it is needed.
    return {
      role_info: this.join(client, den, () => useEntry(client, isSeveral)),
      sort_info: this.ranking(boss.shares),
      several: boss.entries(client.player.role_id),
    };
  }

  protected override tell(
    { boss: { monster: boss_id, life: init_hp } }: Den,
    to: Iterable<number>,
    now_hp: number,
    shares: readonly Share[],
  ): void {
    // Built once and sent to everybody alike; init_hp is the boss's full life.
    const news = { boss_info: { boss_id, init_hp, now_hp }, hurt_sort: this.ranking(shares) };
    // Players without a client at the moment are passed over.
    for (const id of to) this.game.clientOf(id)?.push(10180008, news);
  }

  protected override tellOfArrival(to: Client, role_info: Nameplate[]): void {
    to.push(10180011, { role_info });
  }

  protected override tellOfExit(to: Client, player_id: number): void {
    to.push(10180012, { player_id });
  }

  /**
   * The last news, with 0 life left, goes out before the payment, so the final ranking reaches
   * players ahead of their goods.
   */
  protected override payOut(den: Den, fall: Fall): void {
    const { game } = this;
    const { there, shares } = fall;
    // the places as they are paid
    this.tell(den, there, 0, shares);
    this.payEach(den, fall, ({ role_id, hurt, entries }, place) => {
      // Place 0 is the first. The box needs damage as well, since somebody can lead a list in
      // which nobody hurt the boss.
      if (place === 0 && hurt > 0) handOutBox(game, role_id, patrolBox);
      // Whoever did no damage is paid without a place. Entries count at least once: 0 becomes 1,
      // while 3 stays 3.
      const goods = shareOf(game, den.row, hurt > 0 ? place : undefined, Math.max(1, entries));
      return { goods, show: (client) => client.push(10180009, listed(goods)) };
    });
    rememberRace(game, there);
  }

  private ranking(shares: readonly Share[]) {
    const nickname = (id: number): string => this.game.players.get(id)?.nickname ?? '';
    // Keeps the order in which the shares come and leaves out those without damage, so the list
    // can be shorter than the crowd.
    return shares
      .filter(({ hurt }) => hurt > 0)
      .map(({ role_id: play_id, hurt }) => ({ play_id, nickname: nickname(play_id), hurt }));
  }
}
