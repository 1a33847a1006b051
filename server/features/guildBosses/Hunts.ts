import { BossState } from '#src/Bus/Guild/GuildConst';
import { ECopy } from '#src/Const/ECopy';
import type { Pairs } from '#src/Its/Goods';
import type { IT_instanceBossSect } from '#tables';
import { crews } from '../../../content/tables/kit/crews';
import { contribution } from '../../../content/tables/kit/goods';
import type { Share } from '../../common/bosses/BossNews';
import { LiveBoss } from '../../common/bosses/LiveBoss';
import type { Nameplate } from '../../common/bosses/nameplateOf';
import { type Fall, type Race, Races } from '../../common/bosses/Races';
import { pick } from '../../common/chance';
import { characterOf } from '../../common/characterOf';
import { entered } from '../../common/deeds';
import { type Guild, guildOf, memberOf, ownGuild } from '../../common/guilds';
import { give } from '../../common/purse';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { kind } from '../../game/kind';
import { part } from '../../game/part';
import { listOf } from '../../game/startValues';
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

/** Row of `cfg_inspire`. */
export const inspireRow = 6;
/** Share of its life that it loses to the people in each minute before a player comes, and the share that they leave. */
const [worn, left] = [0.02, 1 / 3];
/** What the best guilds get for their funds, and all others. */
const [funds, fundsOfOthers] = [[800, 600, 400], 300] as const;

type Hunt = Race<IT_instanceBossSect>;

const nameOf = ({ server_id, row }: Pick<Hunt, 'server_id' | 'row'>): string =>
  `guild ${server_id} ${row.id}`;

/** The bosses that come at their hours, and all guilds that hunt them. */
export class Hunts extends Races<IT_instanceBossSect> {
  protected override readonly instance = ECopy.GuildBoss;

  protected override get rows() {
    return this.game.st.table.cfg_instanceBossSect.rows.values();
  }

  protected override place(row: IT_instanceBossSect, server_id: number): LiveBoss {
    const { resurrection, boss_id } = row;
    const boss: LiveBoss = new LiveBoss(this.game, nameOf({ server_id, row }), boss_id[0]?.[0] ?? 0, {
      ...crews.guild,
      returns: () => untilNext(resurrection),
      goesOn: () => this.isBegun(boss),
      courage: (role_id) => this.courageOf(boss, guildOf(this.game, role_id)),
    });
    this.keepHours({ row, server_id, boss });
    return boss;
  }

  /** Lets a member fight; the others hear of it. */
  enter(client: Client, copy: number) {
    ownGuild(client);
    const role_info = this.join(client, this.raceOf(client, copy), () => {
      entered(client, this.instance);
      return 1;
    });
    huntOf(client.player).copy = copy;
    return { role_info };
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

  protected override tellOfArrival(to: Client, role_info: Nameplate[]): void {
    to.push(10300005, { role_info });
  }

  protected override tellOfExit(to: Client, player_id: number): void {
    to.push(10300006, { player_id });
  }

  protected override back(hunt: Hunt): void {
    this.tellMembers(hunt);
  }

  protected override payOut(hunt: Hunt, fall: Fall): void {
    const { game } = this;
    const { row } = hunt;
    const { there, shares } = fall;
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
    this.payEach(hunt, fall, ({ role_id }, _, client) => {
      const rank = ranking.findIndex(({ guild }) => guild === guildOf(game, role_id)) + 1;
      const spoils = spoilsOf(game, row, rank, role_id === killer);
      const result = { ...last, ...this.resultOf(ranking[rank - 1], rank, spoils) };
      return {
        goods: { items: [...this.thank(role_id, spoils.thanks, client), ...spoils.items] },
        show: (to) => to.push(10300004, result),
      };
    });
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

  /** Ends somebody's hunt with the thanks of his guild; tells what of it has to come by letter. */
  private thank(role_id: number, thanks: number, client: Client | undefined): Pairs {
    const { game } = this;
    const player = game.players.get(role_id);
    if (player) huntOf(player).copy = 0;
    const guild = guildOf(game, role_id);
    const member = guild && memberOf(guild, role_id);
    if (!member) return [];
    member.given += thanks;
    const earned = [[contribution, thanks]] as const;
    if (!client) return earned;
    // it needs no room in the bag
    give(client, { items: earned });
    return [];
  }

  /** A boss comes and goes at his hours; until a player is there, only the people fight him. */
  private keepHours(hunt: Hunt): void {
    const { row, boss, server_id } = hunt;
    const { resurrection } = row;
    if (boss.away > 0 || this.isBegun(boss)) return;
    if (!hasCome(resurrection)) {
      boss.withdraw(untilNext(resurrection));
      this.tellMembers(hunt);
    } else if (now() % 60 === 0 && boss.now > boss.life * left) {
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
