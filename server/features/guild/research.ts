/*
 * Raises a guild's research centre and lets its members improve their own heroes in the subjects
 * that it opens. The centre's level lies with the guild, the levels learned with each player, so
 * the two grow apart when he changes guilds. Requests go through the handlers, which check against
 * the guild's open subjects and write the player's levels; `researchStrength` reads the same
 * levels back as attributes, without asking for a guild.
 */
import { subjectRow } from '#src/Bus/Guild/subjectRow';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import { type Guild, ownGuild, tellMembers } from '../../common/guilds';
import { pay } from '../../common/purse';
import { heroOf } from '../../common/squad';
import type { Client } from '../../game/Client';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Handlers, Strength } from '../../game/Feature';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';
import { build } from './buildings';

declare module '../../game/part' {
  interface PlayerParts {
    /** Levels that heroes have reached in what the guild researches, by hero and subject. */
    research: Record<string, number>;
  }
}

/**
 * Starts empty. A missing key means level 0, so readers fall back to 0.
 */
const researchOf = part('research', {});

/**
 * Hero 3 and subject 2 give "3 2". `researchStrength` splits the key at the space again, so both
 * must change together.
 */
const keyOf = (hid: number, subject: number): string => `${hid} ${subject}`;

/** The research centre: each level brings a subject, in which every hero gets better for himself. */
export const research = {
  10230001: (_, client) => researchRecord(client, ownGuild(client)),

  10230002: (_, client) => {
    const { st } = client.game;
    // Row 1 is open at level 0 already, so rows run one ahead of levels. A centre at level 3 pays
    // by row 4 and needs row 5, whose subjects it then opens. Without that row the result is
    // undefined and there is no price.
    const guild = build(client, 'research', (own) => {
      const { need_sect_lv, sect_money_cost } = st.getGuildTechnology(own.research + 1) ?? {};
      const next = st.getGuildTechnology(own.research + 2);
      return next && { funds: sect_money_cost ?? 0, hall: need_sect_lv ?? 0 };
    });
    // Built anew for each member, since it lists the levels of his own heroes.
    tellMembers(client.game, guild, 10230001, (member) => researchRecord(member, guild), client);
    const { hero_skill_list, funds, build_lv } = researchRecord(client, guild);
    return { hero_skill_list, funds, build_lv };
  },

  10230003: ({ hero_id, skill_id }, client) => {
    const { player, game } = client;
    heroOf(player, hero_id);
    // Levels learned in another guild stay, but can't rise until the present guild has opened the
    // subject too.
    if (!subjects(game.st, ownGuild(client)).includes(skill_id)) throw new Refusal(ErrorCode.BAD_REQUEST);
    const key = keyOf(hero_id, skill_id);
    const level = researchOf(player)[key] ?? 0;
    const row = subjectRow(game.st, skill_id, level);
    // The row of the present level holds the price, and the next row must exist: from level 4 to
    // 5, row 4 is paid and row 5 is needed.
    if (!row || !subjectRow(game.st, skill_id, level + 1)) throw new Refusal(ErrorCode.HIGHEST);
    // Paid before the level is written, so a payment that throws leaves the hero as he was.
    pay(client, [...row.contribution_cost, ...row.gold_cost]);
    researchOf(player)[key] = level + 1;
    return { skill_lv: level + 1 };
  },
} satisfies Handlers;

/** What heroes have learned is theirs, in whichever guild. */
export const researchStrength: Strength = {
  about: 'tech',
  // Only the row of the level reached counts; lower rows aren't added to it. "3 2" at level 5
  // gives hero 3 the attributes of subject 2, level 5, and other heroes nothing.
  attributes: (player, { id }, st) =>
    Object.entries(researchOf(player)).flatMap(([key, level]): Pairs => {
      const [hid, subject = 0] = key.split(' ').map(Number);
      return hid === id ? (subjectRow(st, subject, level)?.attribute ?? []) : [];
    }),
};

/** The subjects that a guild has opened, in the order of their slots. */
function subjects(st: Lookups, { research: level }: Guild): number[] {
  const rows = [...st.table.cfg_sectTechnology.rows.values()];
  return rows.filter(({ id }) => id <= level + 1).flatMap(({ techlogy_id }) => techlogy_id);
}

function researchRecord({ player, game }: Client, guild: Guild) {
  const { research: build_lv, funds, hall: hall_lv } = guild;
  return { hero_skill_list: learnedBy(player, game.st, guild), build_lv, funds, hall_lv };
}

/**
 * Lists what the present guild has opened, with 0 for what a hero hasn't learned. Levels in
 * subjects that it hasn't opened are left out here, though they still strengthen him.
 */
const learnedBy = (player: PlayerRecord, st: Lookups, guild: Guild) =>
  player.heroes.map(({ id }) => ({
    hero_id: id,
    skill_list: subjects(st, guild).map((skill_id) => ({
      skill_id,
      skill_lv: researchOf(player)[keyOf(id, skill_id)] ?? 0,
    })),
  }));

/** All subjects at one level, for five heroes. */
export const learned = (level: number): Record<string, number> =>
  Object.fromEntries(
    [1, 2, 3, 4, 5].flatMap((hid) => [1, 2, 3, 4].map((subject) => [keyOf(hid, subject), level])),
  );
