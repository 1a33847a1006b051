/*
 * Keeps which mounts a player owns, which one he drives, his driving level and the refitted parts
 * of each hero, all in the record that mountsOf returns and the handlers change in place. Levels
 * are turned into table rows through drivingLadder and refitLadder, which tell the present row,
 * the next one and what they give. The strength entries read the same record, so a change made by
 * a handler counts when attributes are next worked out.
 */
import { drivingLadder, parts, refitId, refitLadder } from '#src/Bus/ride/ladders';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import { attack, hp } from '../../content/tables/kit/attributes';
import { Deed, happened } from '../common/deeds';
import { mountOf, mountsOf } from '../common/mounts';
import { raise } from '../common/raise';
import { heroOf } from '../common/squad';
import { takeStack } from '../common/stacks';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature } from '../game/Feature';
import type { HeroRecord, PlayerRecord } from '../game/PlayerRecord';

/** Mounts: their keys, who drives, how well, and what each hero has refitted. */
export default {
  opens: { 381501: [10170002], 381502: [10170004], 381503: [10170006] },
  handlers: {
    // a mount needs one key, however many lie there
    10030008: ({ id }, client) => {
      // The key is taken before it is known to fit; the refusals below count on a refused request
      // leaving the bag as it was.
      const { base_id } = takeStack(client, id, 1);
      const ride_id = mountOf(client.game.st, base_id);
      if (!ride_id) throw new Refusal(ErrorCode.NOT_TO_USE);
      const { owned } = mountsOf(client.player);
      if (owned.includes(ride_id)) throw new Refusal(ErrorCode.MOUNT_KNOWN);
      owned.push(ride_id);
      return { ride_id };
    },

    10170001: (_, { player }) => {
      const { owned, driven, driving } = mountsOf(player);
      // state is 1 for the mount that is driven and 0 for the others; driven is 0 while none is.
      return {
        ride_lv: driving,
        ride_msg: owned.map((ride_id) => ({ ride_id, state: Number(ride_id === driven) })),
      };
    },

    10170002: ({ ride_id }, { player }) => {
      const mounts = mountsOf(player);
      if (!mounts.owned.includes(ride_id)) throw new Refusal(ErrorCode.MOUNT_UNKNOWN);
      if (mounts.driven === ride_id) throw new Refusal(ErrorCode.MOUNT_DRIVEN);
      mounts.driven = ride_id;
      return { ride_id };
    },

    10170003: ({ ride_id }, { player }) => {
      const mounts = mountsOf(player);
      // A ride_id of 0 would equal driven while nobody drives, so it is refused on its own.
      if (!ride_id || mounts.driven !== ride_id) throw new Refusal(ErrorCode.MOUNT_NOT_DRIVEN);
      mounts.driven = 0;
      return { ride_id };
    },

    10170004: (_, client) => {
      const mounts = mountsOf(client.player);
      const { now, next } = drivingLadder.at(client.game.st, mounts.driving);
      if (!next) throw new Refusal(ErrorCode.DRIVING_HIGHEST);
      // The limit stands in the present row, not in the one to be reached; without a present row
      // there is none.
      if (mounts.owned.length < (now?.num_limit ?? 0)) throw new Refusal(ErrorCode.MOUNTS_TOO_FEW);
      mounts.driving = raise(client, drivingLadder, mounts.driving);
      happened(client, Deed.raiseDriving);
      return { ride_lv: mounts.driving };
    },

    10170005: (_, { player }) => ({
      hero_ride: player.heroes.map((hero) => ({
        hid: hero.id,
        hero_id: hero.hero_id,
        refit_msg: parts.map((part) => ({ part, refit_id: rowAt(player, hero, part) })),
      })),
    }),

    10170006: ({ hid, part }, client) => {
      const { player, game } = client;
      const hero = heroOf(player, hid);
      // Must come before rowAt, which would build a row id from any number.
      if (!parts.includes(part)) throw new Refusal(ErrorCode.BAD_REQUEST);
      // Rows go by the hero's hero_id, saved levels by his own id, so both are needed to find the
      // row.
      const id = rowAt(player, hero, part);
      const { now, next } = refitLadder.at(game.st, id);
      if (!next) throw new Refusal(ErrorCode.PART_HIGHEST);
      const { num_limit = 0, previous_lv_limit = 0 } = now ?? {};
      // For part 1 this asks for part 0, which has no record and so counts as level 0; its rows
      // pass as long as their limit is 0.
      if (levelOf(player, hid, part - 1) < previous_lv_limit) {
        throw new Refusal(ErrorCode.PART_BEFORE_TOO_LOW);
      }
      const { owned, refits } = mountsOf(player);
      if (owned.length < num_limit) throw new Refusal(ErrorCode.MOUNTS_TOO_FEW);
      // Stands before the level is written, so a raise that throws leaves the part as it was.
      raise(client, refitLadder, id);
      const refit = refits.find((one) => one.hid === hid && one.part === part);
      // A part has no record until its first raise, which therefore starts it at level 1.
      if (refit) refit.level++;
      else refits.push({ hid, part, level: 1 });
      happened(client, Deed.refitMount);
      return {};
    },
  },

  players: {
    rich: { mounts: { owned: [1, 2, 3, 4], driven: 3, driving: 27, refits: refitted(5, [5, 4, 4, 3]) } },
    end: {
      mounts: {
        owned: [1, 2, 3, 4, 5, 6],
        driven: 6,
        driving: 84,
        refits: refitted(5, [58, 58, 57, 56, 55, 54, 52, 50]),
      },
    },
  },

  strength: [
    {
      about: 'mounts',
      // The hero is not looked at: each one gets the same, whichever mount is driven.
      attributes: (player, _, st) => {
        const { owned, driving } = mountsOf(player);
        const { now, gives } = drivingLadder.at(st, driving);
        const care: Pairs = [
          [hp, now?.ride_hp_add ?? 0],
          [attack, now?.ride_att_add ?? 0],
        ];
        // The ladder's own gifts count once, but care is added for each owned mount: with an hp
        // care of 10 and four mounts that makes 40, besides what each mount gives by itself.
        return [...gives, ...owned.flatMap((mount) => [...care, ...givenBy(st, mount)])];
      },
    },
    {
      about: 'refit',
      attributes: (player, hero, st) =>
        parts.flatMap((part) => refitLadder.at(st, rowAt(player, hero, part)).gives),
    },
  ],
} satisfies Feature;

/** What a mount gives every hero, with its skills. */
function givenBy(st: Lookups, mount: number): Pairs {
  // A mount or skill that the tables lack adds nothing.
  const { ride_attribute = [], ride_skill_id = [] } = st.getRideItem(mount) ?? {};
  return [
    ...ride_attribute,
    ...ride_skill_id.flatMap((id) => st.getSkillItem(id)?.permanent_attribute ?? []),
  ];
}

function levelOf(player: PlayerRecord, hid: number, part: number): number {
  // No record means level 0, so callers need not tell an untouched part from a missing one.
  return mountsOf(player).refits.find((one) => one.hid === hid && one.part === part)?.level ?? 0;
}

function rowAt(player: PlayerRecord, { id, hero_id }: HeroRecord, part: number): number {
  return refitId(hero_id, part, levelOf(player, id, part));
}

/** So many heroes, by their places, have their parts at these levels. */
function refitted(heroes: number, levels: readonly number[]) {
  // Heroes are numbered from 1, as are parts: refitted(5, [5, 4, 4, 3]) makes 20 records, with
  // part 4 of each hero at level 3.
  return Array.from({ length: heroes }, (_, i) =>
    levels.map((level, j) => ({ hid: i + 1, part: j + 1, level })),
  ).flat();
}
