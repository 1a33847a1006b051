import { BountyAct, BountyState, Office } from '#src/Bus/Guild/GuildConst';
import { characterOf } from '../../common/characterOf';
import { count, times } from '../../common/counts';
import { boxesFor } from '../../common/guildBoxes';
import { type Guild, guildOf, guilds, isStrongEnough, memberOf } from '../../common/guilds';
import { now, secondsADay } from '../../game/clock';
import type { Game } from '../../game/Game';
import type { Habit } from '../Habit';
import { isPlaying } from '../isPlaying';
import { remember } from '../memories';
import type { Person } from '../Person';
import { speakInGuild } from '../speak';

/** Seconds after which an officer has made up his mind, and after which somebody finds time to help. */
const [decides, helps] = [
  [5, 30],
  [20, 300],
] as const;
/** What a keen player gives a day, in gold and in diamonds, and the bounties he finishes; the others do less. */
const keenGifts = [5, 3];
const keenBounties = 3;
/** Days after which whoever has given most gets an office. */
const promotions = [
  [10, Office.deputy],
  [3, Office.elder],
] as const;
/** People who join a player's guild: a few at once, then one more every other day. */
const [mostFollowers, followersAtOnce, daysForMore] = [12, 4, 2];

const [yes, no] = [1, 0];
const bountiesToday = 'bounties taken';

/** People give to their guild, help each other there, take in who asks, and raise who gives most. */
export default {
  hears: {
    // comes with each login
    10030001: (_, self) => self.soon(30, 240, () => comeHome(self)),
    10200014: ({ apply_list = [] }, self) => {
      if (apply_list.length > 0) self.soon(...decides, () => answerAll(self));
    },
    10310004: ({ accelerate_list = [] }, self) => {
      const [call] = accelerate_list;
      if (!call) return;
      const { uuid = 0, send_id: role_id = 0 } = call;
      self.soon(...helps, () => {
        if (!self.ask(10310005, { uuid, role_id })) return;
        if (self.role_id !== undefined) remember(self.game, self.role_id, role_id, 'together');
      });
    },
  },

  idles(self) {
    const guild = guildOf(self.game, self.role_id);
    lookForGuild(self, guild);
    if (!guild) return;
    answerAll(self);
    if (boxesFor(self, guild).put_num > 0) self.ask(10270003, {});
    workOnBounties(self);
    promote(self, guild);
  },
} satisfies Habit;

/** The first things of a day. */
function comeHome(self: Person): void {
  if (!guildOf(self.game, self.role_id)) return;
  for (const [index, most] of keenGifts.entries()) {
    for (let gift = 0; gift < inHisPace(self, most); gift++) self.ask(10250003, { type: index + 1 });
  }
  // refused to whoever has no say, and while the funds are short
  for (const raise of [10250002, 10230002, 10240002] as const) self.ask(raise, {});
  answerAll(self);
  speakInGuild(self, 'hello');
}

/** How often somebody does what a keen player does so many times a day. */
const inHisPace = ({ character }: Person, keen: number): number =>
  Math.max(1, Math.round((keen * character.pace) / 100));

/** Officers let in whoever is strong enough: others can't even ask. */
function answerAll(self: Person): void {
  const { game, role_id } = self;
  const guild = guildOf(game, role_id);
  if (!guild || (memberOf(guild, role_id)?.office ?? Office.member) === Office.member) return;
  for (const apply_id of [...guild.applicants]) {
    const answer = self.ask(10200010, { id: yes, apply_id });
    if (!answer) self.ask(10200010, { id: no, apply_id });
    else if (isPlaying(game, apply_id)) self.soon(2, 6, () => speakInGuild(self, 'friends'));
  }
}

/** Has one bounty run after the other, and asks for help with it while a player is there. */
function workOnBounties(self: Person): void {
  const { task_list = [] } = self.ask(10310001, {}) ?? {};
  for (const { uuid = 0, task_state } of task_list)
    if (task_state === BountyState.done) self.ask(10310007, { uuid });
  if (times(self, bountiesToday, 'day') >= inHisPace(self, keenBounties)) return;
  const next = task_list.find(({ task_state }) => task_state === BountyState.offered);
  if (
    !next ||
    task_list.some(({ task_state }) => task_state !== BountyState.offered && task_state !== BountyState.done)
  )
    return;
  const { uuid = 0, task_id = 0 } = next;
  if (self.ask(10310003, { falg_id: BountyAct.take, uuid, task_id })) count(self, bountiesToday, 'day');
  const { game } = self;
  const hasPlayer = guildOf(game, self.role_id)?.members.some(({ role_id }) => isPlaying(game, role_id));
  if (hasPlayer) self.ask(10310003, { falg_id: BountyAct.callForHelp, uuid, task_id });
}

/** The leader gives an office to the player who has given most. */
function promote(self: Person, guild: Guild): void {
  if (memberOf(guild, self.role_id)?.office !== Office.leader) return;
  const [best] = [...guild.members].sort((a, b) => b.given - a.given);
  if (!best || !isPlaying(self.game, best.role_id)) return;
  const days = (now() - best.since) / secondsADay;
  const office = promotions.find(([from]) => days >= from)?.[1];
  if (!office || best.office <= office) return;
  if (self.ask(10200008, { sum: 2, role_id: best.role_id, position: office })) speakInGuild(self, 'cheer');
}

/**
 * Whoever has no guild, or is a simple member of one, asks for a place in one that a player has founded. It fills
 * slowly, and whoever isn't taken asks again next week.
 */
function lookForGuild(self: Person, present: Guild | undefined): void {
  const { game, player } = self;
  const isBound =
    present && (isOfPlayer(game, present) || memberOf(present, player.role_id)?.office !== Office.member);
  if (isBound) return;
  const wanted = [...guilds(game)].find(
    (guild) =>
      guild.server_id === player.server_id &&
      isOfPlayer(game, guild) &&
      isStrongEnough(guild, player) &&
      followers(game, guild) < followersAtOnce + newcomers(guild) &&
      times(self, `asked guild ${guild.id}`, 'week') === 0,
  );
  if (!wanted) return;
  count(self, `asked guild ${wanted.id}`, 'week');
  if (present) self.ask(10200006, {});
  self.ask(10200003, { faction_id: wanted.id });
}

const isOfPlayer = (game: Game, { members }: Guild): boolean =>
  members.some(({ role_id, office }) => office === Office.leader && !isOneOfThem(game, role_id));

const isOneOfThem = (game: Game, role_id: number): boolean => {
  const player = game.players.get(role_id);
  return player !== undefined && characterOf(player) !== undefined;
};

const followers = (game: Game, { members, applicants }: Guild): number =>
  [...members.map(({ role_id }) => role_id), ...applicants].filter((id) => isOneOfThem(game, id)).length;

/** How many have come, or could have, after the first ones. */
const newcomers = ({ founded }: Guild): number =>
  Math.min(mostFollowers - followersAtOnce, Math.floor((now() - founded) / secondsADay / daysForMore));
