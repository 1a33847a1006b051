import { count, times } from '../../common/counts';
import { boxesFor, boxesOf, boxPoints, pointsForClaim, pointsOf, stepKey } from '../../common/guildBoxes';
import { type Guild, type GuildBox, ownGuild } from '../../common/guilds';
import { take } from '../../common/offers';
import { give } from '../../common/purse';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers } from '../../game/Feature';

/** Boxes that one member's luck brings all; whoever hands them out earns points for it. */
export const boxes = {
  10270001: (_, client) => boxesFor(client, ownGuild(client)),

  10270002: ({ uuid }, client) => {
    const guild = ownGuild(client);
    const { role_id } = client.player;
    const box = boxesOf(guild, role_id).find(({ id }) => id === uuid);
    if (!box || box.takers.includes(role_id)) throw new Refusal(ErrorCode.NOT_DUE);
    claim(client, guild, box);
    return { uuid };
  },
  10270003: (_, client) => {
    const guild = ownGuild(client);
    const { state_list, put_num } = boxesFor(client, guild);
    if (put_num === 0) throw new Refusal(ErrorCode.NOT_DUE);
    for (const { uuid, state } of state_list) {
      const box = guild.boxes.find(({ id }) => id === uuid);
      if (box && state === 0) claim(client, guild, box);
    }
    return {};
  },

  10270004: (_, client) => pointsOf(client, ownGuild(client)),
  10270005: ({ integral_id }, client) => {
    const step = [...client.game.st.getGuildBox().values()][integral_id - 1];
    if (!step) throw new Refusal(ErrorCode.BAD_REQUEST);
    const isDue = times(client, boxPoints, 'week') >= step.integral_need;
    take(client, stepKey(integral_id), 'week', isDue, { items: step.award.slice(0, 1) });
    return { integra: [{ integral_id }] };
  },
} satisfies Handlers;

function claim(client: Client, guild: Guild, box: GuildBox): void {
  const { game, player } = client;
  give(client, { items: [[box.item, 1]] });
  box.takers.push(player.role_id);
  const giver = game.players.get(box.giver);
  if (!giver || giver === player) return;
  count({ player: giver }, boxPoints, 'week', pointsForClaim);
  const other = game.clientOf(box.giver);
  other?.push(10270004, pointsOf(other, guild));
}
