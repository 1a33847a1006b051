import type { Client } from '../game/Client';
import { now, secondsADay } from '../game/clock';
import type { Game } from '../game/Game';
import { times } from './counts';
import { comrade, type Guild, type GuildBox, guildOf, levelOf, memberOf, tellMembers } from './guilds';

/** Counts the points that somebody's boxes have brought him. */
export const boxPoints = 'guild box points';

/** Hands out a box for each member of somebody's guild, if he has one: he was first at a boss, or has finished something rare. */
export function handOutBox(game: Game, giver: number, item: number): void {
  const guild = guildOf(game, giver);
  if (!guild) return;
  guild.boxes = [
    ...guild.boxes.filter(isOpen),
    { id: game.store.newId(), item, until: now() + secondsADay, giver, takers: [] },
  ];
  tellMembers(game, guild, 10270001, (client) => boxesFor(client, guild));
  const client = game.clientOf(giver);
  client?.push(10270004, pointsOf(client, guild));
}

const isOpen = ({ until }: GuildBox): boolean => until > now();

/** The boxes that are for a member: whoever comes later than a box has no part in it. */
export function boxesOf(guild: Guild, role_id: number): GuildBox[] {
  const { since = Infinity } = memberOf(guild, role_id) ?? {};
  return guild.boxes.filter((box) => isOpen(box) && box.until - secondsADay >= since);
}

/** The boxes that a member can claim; more than his guild's level allows wait until he has. */
export function boxesFor({ game, player }: Client, guild: Guild) {
  const has = (box: GuildBox): boolean => box.takers.includes(player.role_id);
  const [, most = 0] = levelOf(game, guild).box_num[0] ?? [];
  const open = boxesOf(guild, player.role_id);
  const waiting = open.filter((box) => !has(box)).slice(0, most);
  const last = open.at(-1);
  return {
    put_num: waiting.length,
    state_list: open
      .filter((box) => has(box) || waiting.includes(box))
      .map((box) => ({
        uuid: box.id,
        treasure_id: box.item,
        end_time: box.until,
        state: Number(has(box)),
      })),
    latest: last ? comrade(game, { role_id: last.giver, about: last.item }) : [],
  };
}

/** What a member's own boxes have brought him this week, and which steps he has claimed for it. */
export function pointsOf(client: Client, guild: Guild) {
  const { player, game } = client;
  const steps = [...game.st.getGuildBox().keys()].map((_, index) => index + 1);
  return {
    treasure_integral: times(client, boxPoints, 'week'),
    integral_state: steps
      .filter((step) => times(client, stepKey(step), 'week') > 0)
      .map((integral_id) => ({ integral_id })),
    integral_list: guild.boxes
      .filter((box) => isOpen(box) && box.giver === player.role_id)
      .map(({ item, until, takers }) => ({
        treasure_id: item,
        end_time: until,
        get_num: takers.length,
        // his own claim brings none
        total_integral: takers.filter((taker) => taker !== player.role_id).length * pointsForClaim,
      })),
  };
}

/** What each claim of a box brings its giver. */
export const pointsForClaim = 10;

/** By which a step is claimed, once a week. */
export const stepKey = (step: number): string => `guild box step ${step}`;
