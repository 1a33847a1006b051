/*
 * Connects the requests about neutral bosses with Dens, which runs the fights, and with the
 * entries, which limit how often a player may join. Each handler finds the bosses of its game
 * through densOf and the wanted one through raceOf. Players can follow a boss: when it comes back,
 * Dens calls back and followed tells them. The same requests also serve everySecond, which brings
 * racers into the fights.
 */
import { trainingTicket } from '../../../content/tables/kit/goods';
import { Followed } from '../../common/bosses/Followed';
import { inspireAt } from '../../common/inspires';
import { takeStack } from '../../common/stacks';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Feature } from '../../game/Feature';
import type { Game } from '../../game/Game';
import { once } from '../../game/once';
import { part } from '../../game/part';
import { gatherRacers, looksAt } from '../../people/racers';
import { type Den, Dens } from './Dens';
import { addEntries, buyEntry, entriesLeft, instance } from './entries';

declare module '../../game/part' {
  interface PlayerParts {
    /** Neutral bosses of whose return the player wants to hear. */
    followedNeutral: number[];
  }
}

const followed = new Followed(part('followedNeutral', []), (client, fuben_id) =>
  client.push(10180007, { fuben_id, fuben_type: instance }),
);

/** Row of `cfg_inspire`. */
const inspireRow = 5;

/**
 * The callback runs when a boss returns, and hands on server and row so that the right followers
 * hear of it.
 */
const all = once(
  (game: Game) => new Dens(game, ({ row, server_id }) => followed.tell(game, server_id, row.id)),
);
const densOf = ({ game }: Client): Dens => all(game);

/** Bosses that everybody hits at once: whoever does most gets most. */
export default {
  opens: { 391801: [10180004, 10180005, 10180010] },
  handlers: {
    10180001: (_, client) => {
      looksAt(client);
      return {
        ...entriesLeft(client),
        boss_msg_list: [...densOf(client).of(client).values()].map((den) => entryOf(client, den)),
      };
    },

    10180002: ({ fuben_id }, client) => {
      const { row } = densOf(client).raceOf(client, fuben_id);
      // Kept by row id, the same id that entryOf looks up and that the message of the return
      // carries.
      followed.toggle(client.player, row.id);
      return {};
    },

    10180003: ({ fuben_id }, client) => ({
      inspire: densOf(client).raceOf(client, fuben_id).boss.inspires(client.player.role_id),
    }),

    10180004: ({ fuben_id }, client) => {
      const { boss } = densOf(client).raceOf(client, fuben_id);
      // The entries this player has used on the boss go into the inspiring too.
      return { inspire: inspireAt(client, boss, inspireRow, boss.entries(client.player.role_id)) };
    },

    10180005: ({ fuben_id, is_open_vip_challage }, client) =>
      densOf(client).enter(client, fuben_id, is_open_vip_challage),

    10180006: (_, client) => {
      densOf(client).leave(client);
      return {};
    },

    10180010: (_, client) => {
      // Refused while no entry is missing, because a bought one fills a gap and does not raise the
      // total.
      buyEntry(client);
      const { buy_num, surplus_num } = entriesLeft(client);
      return { buy_num, surplus_num };
    },

    10030009: ({ id, use_num }, client) => {
      // Tickets are taken first and checked by what the stack turns out to be, as the request
      // names just its id.
      if (takeStack(client, id, use_num).base_id !== trainingTicket) throw new Refusal(ErrorCode.NOT_TO_USE);
      // All or nothing: with two entries missing, three tickets are refused and not used in part.
      addEntries(client, use_num);
      return {};
    },
  },

  entersMap: (client) => densOf(client).leave(client),
  // whoever comes anew stands in the field
  welcome(client) {
    const dens = densOf(client);
    dens.of(client);
    dens.leave(client);
  },

  everySecond(game) {
    const dens = all(game);
    dens.everySecond();
    gatherRacers(game, dens, (self, fuben_id) => {
      // Leaves out is_open_vip_challage, so a racer uses one entry at a time. No reply counts as
      // not getting in; then he buys one entry and tries once more, but not again within this
      // call.
      const isThere = () => self.ask(10180005, { fuben_id }) !== undefined;
      // whoever has been often today pays for one more
      if (!isThere() && self.ask(10180010, {})) isThere();
    });
  },
} satisfies Feature;

function entryOf({ player }: Client, { row: { id }, boss }: Den) {
  // While away is above 0 the boss is shown with no life, whatever now says; away is also the
  // waiting time that is sent.
  const { away, monster: boss_id, life: boss_init_hp, now, squads } = boss;
  return {
    id,
    boss_id,
    focus_falg: Number(followed.has(player, id)),
    team_num: squads.size,
    boss_init_hp,
    boss_now_hp: away > 0 ? 0 : now,
    cool_time: away,
    is_joined: boss.entries(player.role_id) > 0,
  };
}
