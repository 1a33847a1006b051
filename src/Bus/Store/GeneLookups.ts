import type { IT_compound, IT_compoundAll, IT_geneaffinity, IT_geneunlock } from '#tables';
import { isNull } from '../../Torv/TorvCore/utils/TypeUtil';
import { tierId } from '../Common/growth/tierId';
import type { ConfigTables, Id } from './ConfigTables';

export type GeneLookups = ReturnType<typeof geneLookups>;

/** Genes, and the recipes of crafting. */
export function geneLookups(tables: ConfigTables) {
  const allGenes = tables.all('cfg_gene');
  const affinity = tables.byId('cfg_geneaffinity');
  const unlock = tables.byId('cfg_geneunlock');
  const categories = tables.all('cfg_compoundAll');
  const recipeOf = tables.byId('cfg_compound');
  const genes = {
    GetGeneItemData: tables.byId('cfg_gene'),
    GetGeneSort: tables.field('cfg_gene', 'sort'),
    /** Star from which a gene can be strengthened. */
    GetGeneStrgNeeds: tables.field('cfg_gene', 'evolve__needs'),
    /** Star from which it can be fused. */
    GetGeneStarNeeds: tables.field('cfg_gene', 'fuse_needs'),
    GetGeneSkill: tables.field('cfg_gene', 'skill_id'),
    GetGeneGroup: tables.field('cfg_gene', 'good_partners'),
    GetGeneResolveNeed: tables.field('cfg_gene', 'resolve_needs'),
    GetGeneResolveGain: tables.field('cfg_gene', 'resolve_item'),
    GetGeneResolveItem: tables.field('cfg_gene', 'resolve_item'),

    getGeneResolveItem: tables.byId('cfg_geneBreak'),
    getAllGeneResolve: tables.all('cfg_geneBreak'),
    getGeneLvItem: tables.byId('cfg_genelv'),
    /** Hero level needed to carry a gene of the level. */
    getGeneWearGrade: tables.field('cfg_genelv', 'hero_lv'),
    getGeneFuseItem: tables.byId('cfg_genefuse'),
    getGeneFuseCostSelfGene: tables.field('cfg_genefuse', 'cost_self_gene'),
    getGeneFuseCostOtherGene: tables.field('cfg_genefuse', 'cost_other_gene'),

    /** What the first gene of all breaks down into. */
    GetGeneOneResolveItem() {
      const [first] = allGenes().values();
      return first?.resolve_item;
    },

    ifHadGeneLvItem(level: Id): boolean {
      return genes.getGeneLvItem(level) !== undefined;
    },

    getGeneAffineItem(level?: number | null, classId?: number | null): IT_geneaffinity | undefined {
      return isNull(level) || isNull(classId) ? undefined : affinity(tierId(classId, level));
    },

    getGeneAffineExpLimit(level?: number | null, classId?: number | null): number | undefined {
      return genes.getGeneAffineItem(level, classId)?.affinity_need;
    },

    getGeneUnlockItem(classId?: number | null, tier?: number | null): IT_geneunlock | undefined {
      return classId && tier ? unlock(tierId(classId, tier)) : undefined;
    },

    /** Skills that the next tier unlocks. */
    getCurLockSkill(classId: number, tier: number): IT_geneunlock['skill'] {
      return unlock(tierId(classId, tier + 1))?.skill;
    },

    /** The tiers of a class, up to the first gap. */
    getAllTalentSkills(classId: number): IT_geneunlock[] {
      const tiers: IT_geneunlock[] = [];
      for (;;) {
        const next = unlock(tierId(classId, tiers.length + 1));
        if (!next) return tiers;
        tiers.push(next);
      }
    },

    /** Every category, the highest `sort` first. */
    getSynTheticAllData(): IT_compoundAll[] {
      return [...categories().values()].sort((a, b) => b.sort - a.sort);
    },

    /** The categories of a tab. */
    getComposeAllDataByTypeId(tab: number): IT_compoundAll[] {
      return [...categories().values()]
        .filter((category) => category.open_id === tab)
        .sort((a, b) => a.sort - b.sort);
    },

    /** The categories tab by tab, in the order in which the tabs begin. */
    getComposeAllDataSortByType(): IT_compoundAll[][] {
      const tabs: IT_compoundAll[][] = [];
      let current = 0;
      for (const { open_id } of categories().values()) {
        if (open_id === current) continue;
        current = open_id;
        tabs.push(genes.getComposeAllDataByTypeId(open_id));
      }
      return tabs;
    },

    getSynTheticData(recipeId: number): IT_compound[] {
      const recipe = recipeOf(recipeId);
      return recipe ? [recipe] : [];
    },

    /** The recipes of a category. */
    getSynTheticSmallData(category: IT_compoundAll): IT_compound[] {
      return category.group_id.flatMap((id) => recipeOf(id) ?? []);
    },
  };
  return genes;
}
