/** Hero levels at which the slots open. */
export const slotLevels = [11, 14, 18, 23, 34, 42, 55];
/** A gene's level is so far behind its hero's. */
export const behind = 10;
export const mostStars = 6;

/** Ids of the kinds. */
export const firstKind = 1001;
export const kinds = 10;

/** Genes that a hero of a level has by then: a kind in each open slot, all with the same stars and level. */
export function genesDue(level: number) {
  const star = Math.min(mostStars, Math.max(1, Math.round((level - 48) / 14)));
  return slotLevels
    .filter((from) => level >= from)
    .map((_, i) => ({ base_id: firstKind + i, star_rank: star, strg_rank: Math.max(1, level - behind) }));
}

/**
 * The skills of the kinds: the id of the first, the damage of a hit, what each gene level adds to it, the share of the
 * attack in percent that comes with each skill level, and the seconds between two hits.
 */
export const geneSkill = { first: 1801, start: 6, damage: 4, share: 5, pause: 12 };

/** Tiers at which a class learns something. */
const talentTiers = [2, 4, 6];
/** What a class learns at a tier; nothing at most of them. */
export function talentSkill(hero: number, tier: number): number | undefined {
  const place = talentTiers.indexOf(tier);
  return place < 0 ? undefined : 1810 + 10 * hero + place + 1;
}
