import { tierId } from '#src/Bus/Common/growth/tierId';
import { geneBonds, geneStars } from '#src/Bus/Gene/geneLadders';
import { levelAttributes } from '#src/Bus/Gene/levelAttributes';
import { skillDamage } from '#src/Bus/Gene/skillDamage';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { GeneRecord } from '../../common/genes';
import { slotsOf } from '../../common/heroGenes';
import type { Skills, Strength } from '../../game/Feature';

/** What genes, bonds and open slots make of a hero. */
export const strength: Strength = {
  about: 'genes',
  attributes: (player, { id, hero_id }, st) =>
    slotsOf(player, id).flatMap(({ gene, lv }) => {
      const bond = tierId(hero_id, lv);
      const { gives } = geneBonds.at(st, bond);
      if (!gene) return gives;
      const stars = geneStars.at(st, gene.star_rank).gives;
      return [...gives, ...stars, ...levelAttributes(st, gene.strg_rank, bond)];
    }),

  skills: (player, { id, hero_id }, st) => {
    const slots = slotsOf(player, id);
    const talents = st.getAllTalentSkills(hero_id).filter(({ lv }) => lv <= slots.length);
    return [
      ...slots.flatMap(({ gene }) => (gene ? skillOf(st, gene) : [])),
      ...talents.flatMap(({ skill = [] }) => skill.map((one) => [one, 1] as const)),
    ];
  },
};

function skillOf(st: Lookups, { base_id, star_rank, strg_rank }: GeneRecord): Skills {
  const kind = st.GetGeneItemData(base_id);
  if (!kind?.skill_id) return [];
  return [[kind.skill_id, st.getGeneFuseItem(star_rank)?.skill_lv ?? 1, skillDamage(kind, strg_rank)]];
}
