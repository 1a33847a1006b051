import { tierId } from '#src/Bus/Common/tierId';
import { geneBonds, geneLevels, geneStars } from '#src/Bus/Gene/geneLadders';
import { skillDamage } from '#src/Bus/Gene/skillDamage';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { Pairs } from '#src/Its/Goods';
import type { GeneRecord } from '../../common/genes';
import { slotsOf } from '../../common/heroGenes';
import type { Skills, Strength } from '../../game/Feature';

/** What a bond says when it doubles what the levels of its gene give. */
const wholeBond = 1_000_000;

/** What genes, bonds and open slots make of a hero. */
export const strength: Strength = {
  attributes: (player, { id, hero_id }, st) =>
    slotsOf(player, id).flatMap(({ gene, lv }) => {
      const bond = geneBonds.at(st, tierId(hero_id, lv));
      if (!gene) return bond.gives;
      const more = 1 + (bond.now?.skill ?? 0) / wholeBond;
      const levels = geneLevels.at(st, gene.strg_rank).gives;
      return [
        ...bond.gives,
        ...levels.map(([key, value]): Pairs[number] => [key, Math.round(more * value)]),
        ...geneStars.at(st, gene.star_rank).gives,
      ];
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
