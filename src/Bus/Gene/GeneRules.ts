import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import type { Attributes } from '../Common/growth/Ladder';
import { setStars } from '../Common/growth/setStars';
import { tierId } from '../Common/growth/tierId';
import { fitsBeside } from './fitsBeside';
import { type GeneItem, GeneRecords, type GeneSlot, type RoleGeneItem } from './GeneRecords';
import {
  filter_rule_decompose,
  filter_rule_level,
  filter_rule_star,
  gene_filter,
  withoutFirst,
} from './geneFilters';

/** What a new star costs: genes of a kind (0 is any other), or an item. */
type MergeMaterial =
  readonly [star: number, count: number, kind: number] | readonly [item: number, count: number];

const carries = ({ gene_item }: GeneSlot): boolean => Boolean(gene_item);

/** What holds for genes: who may carry them, what they become, and how they look. */
export class GeneRules extends GeneRecords {
  readonly filter_rule_star = filter_rule_star;
  readonly filter_rule_level = filter_rule_level;
  readonly filter_rule_decompose = filter_rule_decompose;
  /** Shows the stars of a gene in a `starRow` of the kit. */
  readonly setStars = setStars;

  /** Row of `cfg_geneinjection`: how somebody of a class shows so many genes. */
  getRoleGeneUnlockIDByTalentLv(classId?: number | null, talentLv?: number | null): string | undefined {
    if (typeof classId !== 'number' || typeof talentLv !== 'number') return undefined;
    return String(tierId(classId, talentLv));
  }

  /** The same for one of the player's heroes, as many genes as he carries. */
  getRoleGeneUnlockID(hid: number): string | undefined {
    const hero = this.getRoleGene(hid);
    const filled = hero?.hero_genes_info.filter(carries).length;
    return this.getRoleGeneUnlockIDByTalentLv(hero?.hero_id, filled);
  }

  /** Genes of the bag by a choice of stars and one of levels; -1 takes them all. */
  gene_bag(star = -1, level = -1): GeneItem[] {
    return gene_filter(star, level, this.geneMap.bag);
  }

  gene_repository(star = -1, level = -1): GeneItem[] {
    return gene_filter(star, level, this.geneMap.repository);
  }

  /** Genes of a kind that have just so many stars. */
  findGene(kind: number, star: number, source?: number): GeneItem[] {
    return this.genesIn(source).filter(({ base_id, star_rank }) => base_id === kind && star_rank === star);
  }

  /** The same of every other kind. */
  findExcludeGene(kind: number, star: number, source?: number): GeneItem[] {
    return this.genesIn(source).filter(({ base_id, star_rank }) => base_id !== kind && star_rank === star);
  }

  /** Genes that only one class may carry, or with 0 every class; without those of the kinds in `exclude`. */
  allGeneByProfession(profession: number, source?: number, exclude: readonly number[] = []): GeneItem[] {
    return this.genesIn(source).filter(
      ({ limit_id, base_id }) => limit_id === profession && !exclude.includes(base_id),
    );
  }

  /** The slots that hold a gene, over all heroes; of each kind the first. */
  get allInjectionGenes(): GeneSlot[] {
    const kinds = new Set<number>();
    return [...this.roleOwnGeneMap.values()]
      .flatMap(({ hero_genes_info }) => hero_genes_info)
      .filter(({ gene_item }) => {
        const isNew = gene_item && !kinds.has(gene_item.base_id);
        if (isNew) kinds.add(gene_item.base_id);
        return isNew;
      });
  }

  /** Genes of the bag that can be broken down, by a rule of `filter_rule_decompose`; -1 takes them all. */
  decompose_filter(index: number): GeneItem[] {
    const genes = this.geneMap.bag.filter(
      ({ base_id, star_rank }) => star_rank <= (m.st.GetGeneResolveNeed(base_id) ?? -1),
    );
    if (index < 0) return genes;
    const { strg_rank = 0, base_id } = filter_rule_decompose[index] ?? {};
    if (base_id) return withoutFirst(base_id, genes);
    const carried = this.allInjectionGenes.map(({ gene_item }) => gene_item?.strg_rank ?? 0);
    const limit = strg_rank < 0 && carried.length > 0 ? Math.min(...carried) : strg_rank;
    return genes.filter((gene) => gene.strg_rank < limit);
  }

  /** What the next star of a gene costs: first genes of its kind, then others, then items. */
  mergeMaterial(kind: number, star: number): MergeMaterial[] {
    const { cost_self_gene, cost_other_gene, cost_item = [] } = m.st.getGeneFuseItem(star) ?? {};
    return [
      ...(cost_self_gene ? [[...cost_self_gene, kind] as const] : []),
      ...(cost_other_gene ? [[...cost_other_gene, 0] as const] : []),
      ...cost_item,
    ];
  }

  /** What brings a slot closer to its genes, with the points that one gives; nothing for an unknown hero. */
  affineMaterials(
    hid: number,
    pos: number,
  ): readonly (readonly [item: number, points: number])[] | undefined {
    const hero = this.getRoleGene(hid);
    return hero && (m.st.getGeneAffineItem(this.bondLevel(hero, pos), hero.hero_id)?.item_need ?? []);
  }

  /** How close a slot is to its genes. */
  bondLevel({ hero_genes_aff }: RoleGeneItem, pos: number): number {
    return hero_genes_aff.find(({ pos_id }) => pos_id === pos)?.lv ?? 0;
  }

  /**
   * Whether the bag holds something better than a gene in a slot of the hero: the same kind with more stars or levels.
   * Without a gene, whether it holds one for a free slot.
   */
  isBetterGene(hid: number, gene: GeneItem | null | undefined, profession: number): boolean {
    return this.geneMap.bag.some(this.betterThan(hid, gene, profession));
  }

  /** Tells the same of single genes, for a slot of a hero. */
  wanted(hid: number, pos: number): (gene: GeneItem) => boolean {
    return this.betterThan(hid, this.slotOf(hid, pos)?.gene_item, this.getRoleGene(hid)?.hero_id ?? 0);
  }

  /** Whether a hero's level is high enough for a gene. */
  canCarry(hid: number, { strg_rank }: GeneItem): boolean {
    return (m.role_m.getRoleGrade(hid) ?? 0) >= (m.st.getGeneWearGrade(strg_rank) ?? 0);
  }

  /** Frame of a gene, by its level. */
  geneQulity(level: number): string {
    return `uiRes/gene/lab_genes_0${3 + (m.st.getGeneLvItem(level)?.quality ?? 1)}.png`;
  }

  /** Attributes as texts. */
  attribute(attributes: Attributes): { name: string; value: string }[] {
    return attributes.map(([id, amount]) => {
      const { name, val } = returnAttrValItem(id, amount);
      return m.st.getRoleSumAttr(id)
        ? { name, value: `+${val}` }
        : { name: String(id), value: String(amount) };
    });
  }

  /** What a gene of a level gives, as texts. */
  geneAttribute(level: number): { name: string; value: string }[] {
    return this.attribute(m.st.getGeneLvItem(level)?.attribute ?? []);
  }

  private betterThan(hid: number, gene: GeneItem | null | undefined, profession: number) {
    const fits = gene ? beats(gene) : this.fitsFree(hid, profession);
    return (other: GeneItem): boolean => fits(other) && this.canCarry(hid, other);
  }

  private fitsFree(hid: number, profession: number): (gene: GeneItem) => boolean {
    const hero = this.getRoleGene(hid);
    if (!hero) return () => false;
    const carried = hero.hero_genes_info.flatMap(({ gene_item }) => gene_item ?? []);
    return fitsBeside(carried, profession);
  }
}

const beats =
  ({ base_id, star_rank, strg_rank }: GeneItem) =>
  (gene: GeneItem): boolean =>
    gene.base_id === base_id &&
    (gene.star_rank > star_rank || (gene.star_rank === star_rank && gene.strg_rank > strg_rank));
