import type { IT_compound, IT_compoundAll, IT_geneaffinity, IT_geneunlock } from '#tables';
import { isNull } from '../../Torv/TorvCore/utils/TypeUtil';
import { tierId } from '../Common/tierId';
import type { Id } from './ConfigTables';
import { NameLookups } from './NameLookups';

/** Genes, and the recipes of crafting. */
export class GeneLookups extends NameLookups {
  readonly GetGeneItemData = this.byId('cfg_gene');
  readonly GetGeneSort = this.field('cfg_gene', 'sort');
  /** Star from which a gene can be strengthened. */
  readonly GetGeneStrgNeeds = this.field('cfg_gene', 'evolve__needs');
  /** Star from which it can be fused. */
  readonly GetGeneStarNeeds = this.field('cfg_gene', 'fuse_needs');
  readonly GetGeneSkill = this.field('cfg_gene', 'skill_id');
  readonly GetGeneGroup = this.field('cfg_gene', 'good_partners');
  readonly GetGeneResolveNeed = this.field('cfg_gene', 'resolve_needs');
  readonly GetGeneResolveGain = this.field('cfg_gene', 'resolve_item');
  readonly GetGeneResolveItem = this.GetGeneResolveGain;

  readonly getGeneResolveItem = this.byId('cfg_geneBreak');
  readonly getAllGeneResolve = this.all('cfg_geneBreak');
  readonly getGeneLvItem = this.byId('cfg_genelv');
  /** Hero level needed to carry a gene of the level. */
  readonly getGeneWearGrade = this.field('cfg_genelv', 'hero_lv');
  readonly getGeneFuseItem = this.byId('cfg_genefuse');
  readonly getGeneFuseCostSelfGene = this.field('cfg_genefuse', 'cost_self_gene');
  readonly getGeneFuseCostOtherGene = this.field('cfg_genefuse', 'cost_other_gene');

  private readonly genes = this.all('cfg_gene');
  private readonly affinity = this.byId('cfg_geneaffinity');
  private readonly unlock = this.byId('cfg_geneunlock');
  private readonly categories = this.all('cfg_compoundAll');
  private readonly recipe = this.byId('cfg_compound');

  /** What the first gene of all breaks down into. */
  GetGeneOneResolveItem() {
    const [first] = this.genes().values();
    return first?.resolve_item;
  }

  ifHadGeneLvItem(level: Id): boolean {
    return this.getGeneLvItem(level) !== undefined;
  }

  getGeneAffineItem(level?: number | null, classId?: number | null): IT_geneaffinity | undefined {
    return isNull(level) || isNull(classId) ? undefined : this.affinity(tierId(classId, level));
  }

  getGeneAffineExpLimit(level?: number | null, classId?: number | null): number | undefined {
    return this.getGeneAffineItem(level, classId)?.affinity_need;
  }

  getGeneUnlockItem(classId?: number | null, tier?: number | null): IT_geneunlock | undefined {
    return classId && tier ? this.unlock(tierId(classId, tier)) : undefined;
  }

  /** Skills that the next tier unlocks. */
  getCurLockSkill(classId: number, tier: number): IT_geneunlock['skill'] {
    return this.unlock(tierId(classId, tier + 1))?.skill;
  }

  /** The tiers of a class, up to the first gap. */
  getAllTalentSkills(classId: number): IT_geneunlock[] {
    const tiers: IT_geneunlock[] = [];
    for (;;) {
      const next = this.unlock(tierId(classId, tiers.length + 1));
      if (!next) return tiers;
      tiers.push(next);
    }
  }

  /** Every category, the highest `sort` first. */
  getSynTheticAllData(): IT_compoundAll[] {
    return [...this.categories().values()].sort((a, b) => b.sort - a.sort);
  }

  /** The categories of a tab. */
  getComposeAllDataByTypeId(tab: number): IT_compoundAll[] {
    return [...this.categories().values()]
      .filter((category) => category.open_id === tab)
      .sort((a, b) => a.sort - b.sort);
  }

  /** The categories tab by tab, in the order in which the tabs begin. */
  getComposeAllDataSortByType(): IT_compoundAll[][] {
    const tabs: IT_compoundAll[][] = [];
    let current = 0;
    for (const { open_id } of this.categories().values()) {
      if (open_id === current) continue;
      current = open_id;
      tabs.push(this.getComposeAllDataByTypeId(open_id));
    }
    return tabs;
  }

  getSynTheticData(recipeId: number): IT_compound[] {
    const recipe = this.recipe(recipeId);
    return recipe ? [recipe] : [];
  }

  /** The recipes of a category. */
  getSynTheticSmallData(category: IT_compoundAll): IT_compound[] {
    return category.group_id.flatMap((id) => this.recipe(id) ?? []);
  }
}
