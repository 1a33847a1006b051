import { BountyAct, BountyState } from '#src/Bus/Guild/GuildConst';
import { contribution, diamonds, eliteBox, patrolBox } from '../../../content/tables/kit/goods';
import { pickSome } from '../../common/chance';
import { count, times } from '../../common/counts';
import { Deed, happened } from '../../common/deeds';
import { handOutBox } from '../../common/guildBoxes';
import { comrade, type Guild, type GuildBox, guildOf, ownGuild, tellMembers } from '../../common/guilds';
import { pay } from '../../common/purse';
import type { Client } from '../../game/Client';
import { dayStart, now, secondsADay } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';
import type { Game } from '../../game/Game';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';
import { listOf } from '../../game/startValues';
import { earn } from './earn';

interface Bounty {
  readonly uuid: number;
  /** Row of `cfg_sectRewardMission`. */
  readonly task: number;
  state: BountyState;
  /** When it is done, in seconds since 1970. */
  ends: number;
  /** Who has sped it up. */
  helpers: number[];
}

declare module '../../game/part' {
  interface PlayerParts {
    /** The board, and the day it was filled for. */
    bounties: { day: number; list: Bounty[] };
  }
}

const boardOf = part('bounties', {
  day: 0,
  list: listOf<Bounty>({ uuid: 0, task: 0, state: BountyState.offered, ends: 0, helpers: [] }),
});

/** Bounties on a board, and how often a day it is filled anew for nothing. */
const [places, free] = [6, 2];
/** Share of its whole time that each help saves, and what it brings whoever helps. */
const [saved, thanks] = [0.1, 30];
/** Stars for which all members get a box, once a day of each: an elite one for the first of them. */
const rare = 3;

const freeRefreshes = 'guild bounty refreshes';
const helpedToday = 'guild help';
const rareToday = 'guild bounties with a box';
const [forNothing, paid] = [1, 2];

/** The bounty board: what members do while they are away, faster with the help of the others. */
export const bounties = {
  10310001: (_, client) => {
    const { hall: hall_lv } = ownGuild(client);
    return {
      my_contribute: client.player.assets[contribution] ?? 0,
      hall_lv,
      remain_free_times: Math.max(0, free - times(client, freeRefreshes, 'day')),
      task_list: board(client).map(bountyRecord),
      latest: latestHelp(client),
    };
  },

  10310002: ({ falg_id }, client) => {
    const { game } = client;
    const guild = ownGuild(client);
    const offered = board(client).filter(({ state }) => state === BountyState.offered).length;
    if (falg_id === forNothing) {
      if (count(client, freeRefreshes, 'day') > free) throw new Refusal(ErrorCode.NO_PURCHASE_LEFT);
    } else if (falg_id === paid && offered > 0) {
      pay(client, game.st.getGuildReward(guild.hall)?.gold_cost ?? [[diamonds, 1]], offered);
    } else throw new Refusal(ErrorCode.BAD_REQUEST);
    fill(client);
    return { task_list: board(client).map(bountyRecord) };
  },

  10310003: ({ falg_id, uuid }, client) => {
    const { game, player } = client;
    const guild = ownGuild(client);
    const bounty = bountyOf(player, uuid);
    if (falg_id === BountyAct.take && bounty.state === BountyState.offered) {
      passTime(client);
      // on a page of yesterday too, whose bounties a new day would replace
      const taken = boardOf(player).list.filter(({ state }) => state !== BountyState.offered).length;
      const most = game.st.getGuildReward(guild.hall)?.reward_num ?? 0;
      if (taken >= most) throw new Refusal(ErrorCode.BOUNTIES_FULL);
      bounty.state = BountyState.waits;
      startNext(game, player);
    } else if (
      falg_id === BountyAct.giveUp &&
      bounty.state !== BountyState.offered &&
      bounty.state !== BountyState.done
    ) {
      const ran = bounty.state !== BountyState.waits;
      Object.assign(bounty, { state: BountyState.offered, ends: 0, helpers: [] });
      if (ran) tellNext(client, startNext(game, player));
      tellCalls(game, guild);
    } else if (falg_id === BountyAct.callForHelp && bounty.state === BountyState.runs) {
      bounty.state = BountyState.callsForHelp;
      tellCalls(game, guild);
    } else throw new Refusal(ErrorCode.BAD_REQUEST);
    return { uuid, falg_id: bounty.state, end_time: left(bounty) };
  },

  10310004: (_, client) => calls(client, ownGuild(client)),
  10310005: ({ uuid, role_id }, client) => {
    const { game } = client;
    const guild = ownGuild(client);
    const owner = game.players.get(role_id);
    if (!owner || guildOf(game, role_id)?.id !== guild.id) throw new Refusal(ErrorCode.MEMBER_LEFT);
    const bounty = boardOf(owner).list.find((one) => one.uuid === uuid && canBeHelped(client, owner, one));
    if (!bounty) throw new Refusal(ErrorCode.BOUNTY_GIVEN_UP);
    if (isTired(client, guild)) throw new Refusal(ErrorCode.NO_HELP_LEFT);
    help(client, guild, owner, bounty);
    return { task_id: bounty.task, my_contribute: times(client, helpedToday, 'day') };
  },
  10310006: (_, client) => {
    const { game, player } = client;
    const guild = ownGuild(client);
    if (isTired(client, guild)) throw new Refusal(ErrorCode.NO_HELP_LEFT);
    const before = times(client, helpedToday, 'day');
    for (const { role_id } of guild.members) {
      const owner = game.players.get(role_id);
      if (!owner || owner === player) continue;
      for (const bounty of boardOf(owner).list) {
        if (!isTired(client, guild) && canBeHelped(client, owner, bounty)) help(client, guild, owner, bounty);
      }
    }
    if (times(client, helpedToday, 'day') === before) throw new Refusal(ErrorCode.BOUNTY_GIVEN_UP);
    const { accelerate_list, reward_contribute } = calls(client, guild);
    return { accelerate_list, my_contribute: reward_contribute };
  },

  10310007: ({ uuid }, client) => {
    const { game, player } = client;
    const guild = ownGuild(client);
    const bounty = bountyOf(player, uuid);
    if (bounty.state !== BountyState.done) throw new Refusal(ErrorCode.NOT_DUE);
    const { award_drop_id = [], star = 0 } = game.st.getGuildMission(bounty.task) ?? {};
    earn(client, guild, game.st.getGiftContItem(award_drop_id[0]) ?? []);
    const { list } = boardOf(player);
    list.splice(list.indexOf(bounty), 1);
    if (star >= rare && count(client, rareToday, 'day') === 1) {
      handOutBox(game, player.role_id, guild.boxes.some(isTodaysElite) ? patrolBox : eliteBox);
    }
    happened(client, Deed.finishBounty);
    return { task_list: board(client).map(bountyRecord) };
  },
} satisfies Handlers;

const isTodaysElite = ({ item, until }: GuildBox): boolean =>
  item === eliteBox && until - secondsADay >= dayStart();

/** Ends what has run its time, also for whoever is away; the next one that waits begins where it ended. */
export function passTime(client: Client): void {
  const { game, player } = client;
  for (;;) {
    const due = boardOf(player).list.find((bounty) => isRunning(bounty) && bounty.ends <= now());
    if (!due) return;
    const guild = due.state === BountyState.callsForHelp && guildOf(game, player.role_id);
    due.state = BountyState.done;
    if (guild) tellCalls(game, guild);
    client.push(10310003, { uuid: due.uuid, falg_id: BountyState.done, end_time: 0 });
    tellNext(client, startNext(game, player, due.ends));
  }
}

const isRunning = ({ state }: Bounty): boolean =>
  state === BountyState.runs || state === BountyState.callsForHelp;
const left = ({ ends }: Bounty): number => Math.max(0, ends - now());

/** The player's bounties; those that nobody has taken are others each day. */
function board(client: Client): Bounty[] {
  const { player } = client;
  passTime(client);
  if (boardOf(player).day !== dayStart()) fill(client);
  return boardOf(player).list;
}

function fill({ game, player }: Client): void {
  const held = boardOf(player);
  const taken = held.list.filter(({ state }) => state !== BountyState.offered);
  const rows = [...game.st.table.cfg_sectRewardMission.rows.values()];
  const free = rows.filter(({ id }) => taken.every(({ task }) => task !== id));
  const offered = pickSome(free, places - taken.length).map(({ id }) => ({
    uuid: game.store.newId(),
    task: id,
    state: BountyState.offered,
    ends: 0,
    helpers: [],
  }));
  held.list = [...taken, ...offered];
  held.day = dayStart();
}

function bountyOf(player: PlayerRecord, uuid: number): Bounty {
  const bounty = boardOf(player).list.find((one) => one.uuid === uuid);
  if (!bounty) throw new Refusal(ErrorCode.BAD_REQUEST);
  return bounty;
}

/** One runs at a time: lets the next one begin, if none does. */
function startNext(game: Game, player: PlayerRecord, from = now()): Bounty | undefined {
  const { list } = boardOf(player);
  const next = list.find(({ state }) => state === BountyState.waits);
  if (!next || list.some(isRunning)) return undefined;
  next.state = BountyState.runs;
  next.ends = from + (game.st.getGuildMission(next.task)?.time ?? 0);
  return next;
}

function tellNext(client: Client, next: Bounty | undefined): void {
  if (next) client.push(10310003, { uuid: next.uuid, falg_id: next.state, end_time: left(next) });
}

const bountyRecord = (bounty: Bounty) => ({
  uuid: bounty.uuid,
  task_id: bounty.task,
  task_state: bounty.state,
  end_time: left(bounty),
  accelerate_times: bounty.helpers.length,
});

/** How often others may speed somebody's bounty up, by his VIP grade. */
function mostHelpers(game: Game, { vip_grade }: PlayerRecord, task: number): number {
  const { frequency = [] } = game.st.getGuildMission(task) ?? {};
  return frequency.findLast(([grade]) => grade <= vip_grade)?.[1] ?? 0;
}

/** What helping brings a member in a day at most. */
const mostHelp = ({ st }: Game, { hall }: Guild): number =>
  st.getGuildReward(hall)?.contribution_up_limit[0]?.[1] ?? 0;

/** Whether a member has helped enough for today. */
const isTired = (client: Client, guild: Guild): boolean =>
  times(client, helpedToday, 'day') >= mostHelp(client.game, guild);

function canBeHelped({ game, player }: Client, owner: PlayerRecord, bounty: Bounty): boolean {
  const { state, helpers, task } = bounty;
  return (
    state === BountyState.callsForHelp &&
    left(bounty) > 0 &&
    helpers.length < mostHelpers(game, owner, task) &&
    !helpers.includes(player.role_id)
  );
}

function help(client: Client, guild: Guild, owner: PlayerRecord, bounty: Bounty): void {
  const { game, player } = client;
  const { time = 0 } = game.st.getGuildMission(bounty.task) ?? {};
  bounty.ends -= Math.round(time * saved);
  bounty.helpers.push(player.role_id);
  const more = Math.min(thanks, mostHelp(game, guild) - times(client, helpedToday, 'day'));
  count(client, helpedToday, 'day', more);
  earn(client, guild, [[contribution, more]]);
  happened(client, Deed.helpMember);
  game.clientOf(owner.role_id)?.push(10310002, { task_list: [bountyRecord(bounty)] });
  if (bounty.helpers.length >= mostHelpers(game, owner, bounty.task)) tellCalls(game, guild);
}

/** Who was the last to speed up what runs, or has just ended. */
function latestHelp({ game, player }: Client) {
  const helped = boardOf(player).list.filter(({ helpers }) => helpers.length > 0);
  const bounty = helped.find(isRunning) ?? helped.at(-1);
  return comrade(game, { role_id: bounty?.helpers.at(-1) ?? 0, about: bounty?.task ?? 0 });
}

/** Whom a member could help today. */
function calls(client: Client, guild: Guild) {
  const { game, player } = client;
  const accelerate_list = (isTired(client, guild) ? [] : guild.members).flatMap(({ role_id }) => {
    const owner = role_id === player.role_id ? undefined : game.players.get(role_id);
    return (owner ? boardOf(owner).list : [])
      .filter((bounty) => owner && canBeHelped(client, owner, bounty))
      .map(({ uuid, task, helpers }) => ({
        uuid,
        task_id: task,
        hreo_id: owner?.heroes[0]?.hero_id ?? 0,
        accelerate_times: helpers.length,
        accelerate_state: 0,
        send_id: role_id,
      }));
  });
  return { hall_lv: guild.hall, reward_contribute: times(client, helpedToday, 'day'), accelerate_list };
}

const tellCalls = (game: Game, guild: Guild): void =>
  tellMembers(game, guild, 10310004, (client) => calls(client, guild));
