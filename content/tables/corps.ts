import { corpsCounts } from '#src/Const/corpsCounts';
import type { Rows, Written } from '#src/Its/tables';
import {
  alloy,
  crystals,
  diamonds,
  drills,
  fuel,
  gears,
  manuals,
  refitParts,
  samples,
  serum,
  shards,
  tapes,
} from './kit/goods';
import { pack } from './kit/offers';

/** Who gets something, what it is worth in diamonds, and how many things it is. */
const tiers = [
  { name: '第一名', over: 100, worth: 200, things: 5 },
  { name: '超过90%', over: 90, worth: 140, things: 5 },
  { name: '超过75%', over: 75, worth: 90, things: 4 },
  { name: '超过50%', over: 50, worth: 50, things: 3 },
  { name: '全体参战', over: 0, worth: 20, things: 2 },
] as const;

/** What each count brings beside diamonds; who is not so far gets the first of it. */
const materials = [
  [alloy, samples, manuals, crystals],
  [gears, serum, shards, drills],
  [refitParts, tapes, fuel, crystals],
] as const;

const rows = corpsCounts.flatMap(({ activity }, count) =>
  tiers.map(({ name, over, worth, things }, place) => {
    const each = worth / things;
    const drop = 1200 + 10 * count + place;
    const packs = (materials[count] ?? []).slice(0, things - 1).map((material) => pack(material, each));
    const award: Written<'cfg_rankingAward'> = {
      type: 1,
      activity_id: activity,
      over,
      award_name: name,
      icon_path: `uiRes/corps/tier_${place + 1}.png`,
      awards: [[drop]],
    };
    const show_item: [number, number][] = [[diamonds, Math.round(each)], ...packs];
    return { drop, award, show_item };
  }),
);

/** How far squads have come, and what that brings. */
export default {
  cfg_rankingAward: Object.fromEntries(rows.map(({ award }, i) => [i + 1, award])),
  cfg_drop: Object.fromEntries(rows.map(({ drop, show_item }) => [drop, { show_item }])),
} satisfies Rows;
