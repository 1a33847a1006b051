import { tierId } from '../Common/growth/tierId';
import { canPay } from '../Common/prices/purse';
import type { GeneItem, GeneSlot } from './GeneRecords';
import { GeneRules } from './GeneRules';
import { geneBonds, geneLevels, geneStars, geneTiers } from './geneLadders';

/** Where something can be done with genes now. The rules of pages ask one hero, or without one the whole squad. */
export class GeneDots extends GeneRules {
  redot_gene_injection(hid?: number): boolean {
    return this.anybody(hid, (hero) => !this.getRoleGene(hero) || this.slotToInject(hero) > 0);
  }

  /** The slot of a hero that most wants a gene of the bag: a free one, else one that could have a better gene; or 0. */
  slotToInject(hid: number): number {
    const { hero_genes_info = [], hero_id = 0 } = this.getRoleGene(hid) ?? {};
    const waits = ({ gene_item }: GeneSlot): boolean => this.isBetterGene(hid, gene_item, hero_id);
    // all free slots wait for the same
    const free = hero_genes_info.find(({ gene_item }) => !gene_item);
    const slot = free && waits(free) ? free : hero_genes_info.find((one) => one.gene_item && waits(one));
    return slot?.pos_id ?? 0;
  }

  /** The first hero who could use a gene. */
  heroFor(gene: GeneItem): number | undefined {
    return m.role_m.getAllHeroids()?.find((hid) => {
      const slots = this.getRoleGene(hid)?.hero_genes_info ?? [];
      return slots.some(({ pos_id }) => this.wanted(hid, pos_id)(gene));
    });
  }

  redot_gene_unlock(hid?: number): boolean {
    return this.anybody(hid, (hero) => {
      const genes = this.getRoleGene(hero);
      if (!genes) return true;
      const { now, price } = geneTiers.at(m.st, tierId(genes.hero_id, genes.talent_lv));
      return this.hasGrade(hero, now?.need_lv) && price.length > 0 && canPay(price);
    });
  }

  redot_gene_strong(hid?: number): boolean {
    return this.anybody(hid, (hero) =>
      this.starred(hero).some(({ strg_rank }) => this.redot_slot_strong(hero, strg_rank)),
    );
  }

  redot_gene_merge(hid?: number): boolean {
    return this.anybody(hid, (hero) => this.starred(hero).some((gene) => this.redot_slot_merge(gene)));
  }

  redot_gene_affinity(hid?: number): boolean {
    return this.anybody(hid, (hero) =>
      this.filled(hero).some(({ pos_id }) => this.redot_slot_affine(hero, pos_id)),
    );
  }

  /** The bag is full. */
  redot_gene_store(): boolean {
    return this.gene_bag_num >= this.bagRoom;
  }

  /** A gene of this level in one of the hero's slots can be raised. */
  redot_slot_strong(hid: number, strg_rank: number): boolean {
    const { next, price } = geneLevels.at(m.st, strg_rank);
    return next !== undefined && this.hasGrade(hid, next.hero_lv) && canPay(price);
  }

  /** A gene can have another star. */
  redot_slot_merge({ base_id, star_rank }: GeneItem): boolean {
    const { now, next, price } = geneStars.at(m.st, star_rank);
    const { cost_self_gene: same, cost_other_gene: others } = now ?? {};
    if (!next || !same || !others) return false;
    const hasSame = this.findGene(base_id, same[0]).length >= same[1];
    return hasSame && this.findExcludeGene(base_id, others[0]).length >= others[1] && canPay(price);
  }

  /** A slot can come closer to its genes. */
  redot_slot_affine(hid: number, pos: number): boolean {
    const hero = this.getRoleGene(hid);
    const isHighest = !hero || !geneBonds.at(m.st, tierId(hero.hero_id, this.bondLevel(hero, pos))).next;
    return !isHighest && Boolean(this.affineMaterials(hid, pos)?.some(([item]) => canPay([[item, 1]])));
  }

  /** Whether it is so for one of the player's heroes. */
  ergodicRoles(action: (hid: number) => boolean): boolean {
    return m.role_m.getAllHeroids()?.some(action) ?? false;
  }

  private anybody(hid: number | undefined, rule: (hid: number) => boolean): boolean {
    return hid === undefined ? this.ergodicRoles(rule) : rule(hid);
  }

  private hasGrade(hid: number, needed = 0): boolean {
    return (m.role_m.getRoleGrade(hid) ?? 0) >= needed;
  }

  private filled(hid: number): GeneSlot[] {
    return this.getRoleGene(hid)?.hero_genes_info.filter(({ gene_item }) => gene_item) ?? [];
  }

  /** Only genes with a star grow. */
  private starred(hid: number): GeneItem[] {
    return this.filled(hid).flatMap(({ gene_item }) => (gene_item?.star_rank ? gene_item : []));
  }
}
