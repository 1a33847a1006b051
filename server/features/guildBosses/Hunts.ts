import { BossState } from '#src/Bus/Guild/GuildConst';
import type { IT_instanceBossSect } from '#tables';
import { contribution } from '../../../content/tables/kit/goods';
import type { Share } from '../../common/bosses/BossNews';
import { fighterOf } from '../../common/bosses/fighterOf';
import { LiveBoss } from '../../common/bosses/LiveBoss';
import { type Fall, type Race, Races } from '../../common/bosses/Races';
import { pick } from '../../common/chance';
import { entered, won } from '../../common/fights';
import { type Guild, guildOf, memberOf, ownGuild } from '../../common/guilds';
import { deliver, post } from '../../common/letters';
import { give } from '../../common/purse';
import { attempt } from '../../game/attempt';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { kind } from '../../game/kind';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';
import { listOf } from '../../game/startValues';
import { characterOf } from '../../people/characterOf';
import { rememberRace } from '../../people/racers';
import { tellSystem } from '../guild/tell';
import { hasCome, untilNext } from './hours';
import { type GuildShare, rankGuilds, rankRecord } from './ranking';
import { lastHitOf, spoilsOf } from './spoils';

declare module '../../game/part' {
  interface PlayerParts {
    /** The guild boss whom the player fights, until he leaves or it falls; 0 for none. */
    guildHunt: { copy: number };
  }
}

/** How the guilds have done at the last boss that fell, by server and copy. */
const results = kind('guildHunts', { ranking: listOf({ name: '', people_num: 0, hurt: 0 }) });

const huntOf = part('guildHunt', { copy: 0 });

/** Row of `cfg_instance`, and that of `cfg_inspire`. */
export const [instance, inspireRow] = [12, 6];
/** Row of `cfg_mail` that brings what the bag has no room for, and that for who has left before the end. */
const [leftBehind, shareByLetter] = [1, 7];
/** So many squads of its level bring a boss down in so many seconds. */
const [seats, seconds] = [10, 300];
/** Share of its life that it loses to the people in each minute before a player comes, and the share that they leave. */
const [worn, left] = [0.02, 1 / 3];
/** What the best guilds get for their funds, and all others. */
const [funds, fundsOfOthers] = [[800, 600, 400], 300] as const;

export type Hunt = Race<IT_instanceBossSect>;

const nameOf = ({ server_id, row }: Pick<Hunt, 'server_id' | 'row'>): string =>
  `guild ${server_id} ${row.id}`;

/** The bosses that come at their hours, and all guilds that hunt them. */
export class Hunts extends Races<IT_instanceBossSect> {
  protected override get rows() {
    return this.game.st.table.cfg_instanceBossSect.rows.values();
  }

  protected override place(row: IT_instanceBossSect, server_id: number): LiveBoss {
    const { resurrection, boss_id } = row;
    const boss: LiveBoss = new LiveBoss(this.game, nameOf({ server_id, row }), boss_id[0]?.[0] ?? 0, {
      seats,
      seconds,
      returns: () => untilNext(resurrection),
      goesOn: () => this.isBegun(boss),
      courage: (role_id) => this.courageOf(boss, guildOf(this.game, role_id)),
    });
    this.keepHours({ row, server_id, boss });
    return boss;
  }

  /** Lets a member fight; the others hear of it. */
  enter(client: Client, copy: number) {
    const { game } = this;
    ownGuild(client);
    const { boss } = this.raceOf(client, copy);
    const { role_id } = client.player;
    this.leave(client);
    boss.enter(client);
    if (boss.entries(role_id) === 0) {
      boss.use(role_id, 1);
      entered(client, instance);
    }
    huntOf(client.player).copy = copy;
    const others = this.othersAt(boss, role_id);
    const self = fighterOf(game, role_id);
    for (const id of others) game.clientOf(id)?.push(10300005, { role_info: [self] });
    return { role_info: [...others.map((id) => fighterOf(game, id)), self] };
  }

  /** Ends the player's fight for good: nothing leads him back. */
  leaveForGood(client: Client): void {
    this.leave(client);
    const hunt = huntOf(client.player);
    if (hunt.copy) hunt.copy = 0;
  }

  /** The boss whom the player fought when his line broke, if it still stands. */
  brokenOff(client: Client): Hunt | undefined {
    const { role_id } = client.player;
    const hunt = this.of(client).get(huntOf(client.player).copy);
    const goesOn = hunt?.boss.away === 0 && hunt.boss.entries(role_id) > 0;
    return goesOn && guildOf(this.game, role_id) ? hunt : undefined;
  }

  /** A boss as messages tell of it. One that has fallen keeps its ranking until it is back. */
  entryOf(hunt: Hunt, life = hunt.boss.now, shares: readonly Share[] = hunt.boss.shares) {
    const { row, boss } = hunt;
    const isKilled = boss.away > 0 && hasCome(row.resurrection);
    const { ranking = [] } = (isKilled && results(this.game).get(nameOf(hunt))) || {};
    return {
      boss_id: row.id,
      type: isKilled ? BossState.killed : boss.away > 0 ? BossState.waiting : BossState.open,
      boss_hp: isKilled ? 0 : life,
      init_hp: boss.life,
      list: isKilled ? ranking : rankGuilds(this.game, shares).map(rankRecord),
    };
  }

  /** Cheers of a whole guild in the boss's present life. */
  cheersOf = (boss: LiveBoss, { members }: Guild): number =>
    members.reduce((sum, { role_id }) => sum + boss.inspires(role_id), 0);

  override everySecond(): void {
    for (const hunt of this) this.keepHours(hunt);
    super.everySecond();
  }

  protected override tell(hunt: Hunt, to: Iterable<number>, life: number, shares: readonly Share[]): void {
    const news = { list: [this.entryOf(hunt, life, shares)] };
    for (const id of to) this.game.clientOf(id)?.push(10300001, news);
  }

  protected override tellOfExit(to: Client, player_id: number): void {
    to.push(10300006, { player_id });
  }

  protected override back(hunt: Hunt): void {
    this.tellMembers(hunt);
  }

  protected override payOut(hunt: Hunt, { there, shares }: Fall): void {
    const { game } = this;
    const { row, boss } = hunt;
    const ranking = rankGuilds(game, shares);
    results(game).set(nameOf(hunt), { ranking: ranking.map(rankRecord) });
    this.tell(hunt, there, 0, shares);
    for (const [place, { guild }] of ranking.entries()) {
      guild.funds += funds[place] ?? fundsOfOthers;
      tellSystem(game, guild);
    }
    const killer = pick(there) ?? shares[0]?.role_id;
    const killer_goods = lastHitOf(game, row).map(([base_id, num]) => ({ base_id, num }));
    const last = {
      killer_goods,
      faction_name: guildOf(game, killer)?.name ?? '',
      role_name: game.players.get(killer ?? 0)?.nickname ?? '',
    };
    for (const { role_id } of shares) {
      // the boss lies there, whatever goes wrong for one of them
      attempt('Shares', () =>
        game.change(() => {
          const client = there.includes(role_id) ? game.clientOf(role_id) : undefined;
          const rank = ranking.findIndex(({ guild }) => guild === guildOf(game, role_id)) + 1;
          const goods = spoilsOf(game, row, rank, role_id === killer);
          const player = game.players.get(role_id);
          if (player) this.pay(player, client, boss, goods);
          client?.push(10300004, { ...last, ...this.resultOf(ranking[rank - 1], rank, goods) });
        }),
      );
    }
    this.tellMembers(hunt, there);
    rememberRace(game, there);
  }

  private resultOf(
    own: GuildShare | undefined,
    rank: number,
    { thanks, items }: ReturnType<typeof spoilsOf>,
  ) {
    return {
      self_goods: items.map(([base_id, num]) => ({ base_id, num })),
      contribution: own ? thanks : 0,
      faction_gold: own ? (funds[rank - 1] ?? fundsOfOthers) : 0,
      ...(own && { self: rankRecord(own) }),
      rank,
    };
  }

  /** At once, or by letter if he has left. */
  private pay(
    player: PlayerRecord,
    client: Client | undefined,
    { monster }: LiveBoss,
    { thanks, items }: ReturnType<typeof spoilsOf>,
  ): void {
    const { game } = this;
    const { role_id } = player;
    const guild = guildOf(game, role_id);
    const member = guild && memberOf(guild, role_id);
    if (member) member.given += thanks;
    huntOf(player).copy = 0;
    const { monstername = '' } = game.st.getMoster(monster) ?? {};
    const earned = member ? ([[contribution, thanks]] as const) : [];
    if (client) {
      won(client, instance, [[monster, 1]]);
      give(client, { items: earned });
      deliver(client, { config_id: leftBehind, content: [monstername], goods: { items } });
    } else if (!characterOf(player)) {
      const goods = { items: [...earned, ...items] };
      post(game, role_id, { config_id: shareByLetter, content: [monstername], goods });
    }
  }

  /** A boss comes and goes at his hours; until a player is there, only the people fight him. */
  private keepHours({ row: { resurrection }, boss, server_id }: Hunt): void {
    if (boss.away > 0 || this.isBegun(boss)) return;
    if (!hasCome(resurrection)) boss.withdraw(untilNext(resurrection));
    else if (now() % 60 === 0 && boss.now > boss.life * left) {
      const people = this.game.players.ofServer(server_id).filter((player) => characterOf(player));
      const hunter = pick(people.filter(({ role_id }) => guildOf(this.game, role_id)));
      if (hunter) boss.hurt(hunter.role_id, boss.life * worn);
    }
  }

  /** A player has fought it, so that it falls soon. */
  private isBegun({ shares }: LiveBoss): boolean {
    return shares.some(({ role_id }) => {
      const player = this.game.players.get(role_id);
      return player && !characterOf(player);
    });
  }

  /** Cheers strengthen the whole guild, up to a limit. */
  private courageOf(boss: LiveBoss, guild: Guild | undefined): number {
    const { limit = 0 } = this.game.st.getInspireData(inspireRow) ?? {};
    return guild ? Math.min(limit, this.cheersOf(boss, guild)) : 0;
  }

  /** Tells all members on the boss's server how it is now, except some. */
  private tellMembers(hunt: Hunt, except: readonly number[] = []): void {
    const news = { list: [this.entryOf(hunt)] };
    for (const client of this.game.playing(hunt.server_id)) {
      const { role_id } = client.player;
      if (!except.includes(role_id) && guildOf(this.game, role_id)) client.push(10300001, news);
    }
  }
}
