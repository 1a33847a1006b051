import type { Payload, vorlane_pt } from '#messages';
import { eventDays, titles as plans } from '../../content/tables/kit/titles';
import { Deed, happened, progress } from '../common/deeds';
import { topLevel } from '../common/standing';
import { currentTitles, type Title, titlesOf } from '../common/titles';
import type { Client } from '../game/Client';
import { now, secondsADay } from '../game/clock';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { PlayerRecord } from '../game/PlayerRecord';

/** What the client reads as "for good". */
const forGood = -1;

/** Names that a player earns by what he does: one to be read by all, and one that makes his heroes stronger. */
export default {
  opens: { 392007: [10330002, 10330003] },
  handlers: {
    10330001: (_, { player }) => {
      const { owned, shown, worn } = currentTitles(player);
      return { epithet_list: owned.map(entryOf), wear_show_id: shown, wear_title_id: worn };
    },

    10330002: ({ epithet_id }, client) => {
      titlesOf(client.player).worn = ownedBy(client, epithet_id).id;
      return { epithet_id };
    },

    10330003: ({ epithet_id }, client) => {
      titlesOf(client.player).shown = ownedBy(client, epithet_id).id;
      happened(client, Deed.showTitle);
      return { epithet_id };
    },

    10330005: (_, { player }) => {
      titlesOf(player).shown = 0;
      return {};
    },

    10330006: (_, { player }) => {
      titlesOf(player).worn = 0;
      return {};
    },

    10330007: ({ epithet_id }, client) => {
      ownedBy(client, epithet_id).isSeen = true;
      return {};
    },
  },

  /** Titles come by themselves, as soon as they are earned. */
  afterChange(client) {
    const { player } = client;
    dropEnded(player);
    const titles = titlesOf(player);
    const level = topLevel(player);
    const owned = new Set(titles.owned.map(({ id }) => id));
    const earned = plans.filter(
      (plan) => plan.level <= level && !owned.has(plan.id) && progress(client, plan.goal) >= plan.goal.count,
    );
    if (earned.length === 0) return;
    const news = earned.map(({ id, goal }): Title => {
      return { id, ends: goal.daily ? now() + eventDays * secondsADay : 0, isSeen: false };
    });
    titles.owned.push(...news);
    // who wears none gets the best one at once
    const epithet_id = titles.worn ? 0 : (earned.sort((a, b) => b.level - a.level)[0]?.id ?? 0);
    titles.worn ||= epithet_id;
    client.push(10330004, { epithet_list: news.map(entryOf), epithet_id });
  },

  /** Whoever loses a title is told how strong his heroes are without it. */
  everySecond(game) {
    for (const client of game.playing()) dropEnded(client.player);
  },

  strength: {
    about: 'titles',
    attributes: (player, _, st) => {
      const { owned, worn } = currentTitles(player);
      const rowOf = (id: number) => st.table.cfg_title.rows.get(String(id));
      return [
        ...owned.flatMap(({ id }) => rowOf(id)?.activation_attributes ?? []),
        ...(rowOf(worn)?.wear_attributes ?? []),
      ];
    },
  },

  players: {
    rich: { titles: { owned: firstOf(12), shown: 301, worn: 403 } },
    end: { titles: { owned: firstOf(24), shown: 406, worn: 406 } },
  },
} satisfies Feature;

function dropEnded(player: PlayerRecord): void {
  const titles = titlesOf(player);
  const current = currentTitles(player);
  if (current !== titles) Object.assign(titles, current);
}

/** The titles that are due first. */
function firstOf(count: number) {
  return [...plans]
    .sort((a, b) => a.level - b.level)
    .slice(0, count)
    .map(({ id }) => ({ id, isSeen: true }));
}

function ownedBy({ player }: Client, title: number): Title {
  const owned = currentTitles(player).owned.find(({ id }) => id === title);
  if (!owned) throw new Refusal(ErrorCode.BAD_REQUEST);
  return owned;
}

const entryOf = ({ id, ends, isSeen }: Title): Payload<vorlane_pt.Pt_epithet_msg> => ({
  epithet_id: id,
  view_flag: isSeen,
  surplus_time: ends === 0 ? forGood : ends - now(),
});
