import type { vorlane_pt } from '#messages';
import { General } from '#src/Const/General';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { gene_sort } from './geneFilters';

/** A gene with its kind (`base_id`), stars and level (`strg_rank`); `limit_id` is the only class that may carry it. */
export type GeneItem = vorlane_pt.Pt_GeneMsg;
/** A hero's genes: his tier, his open slots in their order, and how close each slot is to its genes. */
export type RoleGeneItem = vorlane_pt.Pt_HeroGeneMsg;
/** An open slot; free without a `gene_item`. */
export type GeneSlot = vorlane_pt.Pt_RoleGeneMsg;

/** Where the genes lie that nobody carries; every other number is the warehouse. */
const bag = 1;

/** The genes as the server last told of them. */
export class GeneRecords {
  /** Genes have come, gone or grown, in the bag or in a hero. */
  readonly changed = new Signal('gene_changed');
  /** The bag is kept in order, the best first. */
  readonly geneMap: { bag: GeneItem[]; repository: GeneItem[] } = { bag: [], repository: [] };
  /** Genes that find no room in the bag are broken down. */
  breaksDown = false;
  readonly roleOwnGeneMap = new Map<number, RoleGeneItem>();

  get gene_bag_num(): number {
    return this.geneMap.bag.length;
  }

  get bagRoom(): number {
    return m.st.generalCfg(General.genes) ?? 0;
  }

  get gene_repository_num(): number {
    return this.geneMap.repository.length;
  }

  getRoleGene(hid: number): RoleGeneItem | undefined {
    return this.roleOwnGeneMap.get(hid);
  }

  /** An open slot of a hero. */
  slotOf(hid: number, pos: number): GeneSlot | undefined {
    return this.getRoleGene(hid)?.hero_genes_info.find(({ pos_id }) => pos_id === pos);
  }

  /** A gene that nobody carries. */
  oneGeneByUid(uid: number, source = bag): GeneItem | undefined {
    return this.genesIn(source).find(({ id }) => id === uid);
  }

  protected genesIn(source = bag): GeneItem[] {
    return source === bag ? this.geneMap.bag : this.geneMap.repository;
  }

  /** Takes the genes that the login brings. */
  protected FirstBagStorage({ bag_msg, entrepot_msg, if_atuo_resolve }: vorlane_pt.Sc_10100001): void {
    this.geneMap.bag = gene_sort([...bag_msg]);
    this.geneMap.repository = [...entrepot_msg];
    this.breaksDown = if_atuo_resolve === 1;
    this.changed.dispatch();
  }

  /** Takes what has come and gone since. */
  protected ListenGeneBagOneItem({ location, gene_msg }: vorlane_pt.Sc_10100002): void {
    const genes = this.genesIn(location);
    for (const gene of gene_msg) {
      const place = genes.findIndex(({ id }) => id === gene.id);
      if (gene.num) genes.push(gene);
      else if (place >= 0) genes.splice(place, 1);
    }
    gene_sort(genes);
    this.changed.dispatch();
  }

  /** Takes the genes of some heroes; the others keep theirs. */
  protected ListenRoleGene({ hero_gene_list }: vorlane_pt.Sc_10100012): void {
    for (const hero of hero_gene_list) {
      hero.hero_genes_info.sort((a, b) => a.pos_id - b.pos_id);
      this.roleOwnGeneMap.set(hero.hid, hero);
    }
    this.changed.dispatch();
  }
}
