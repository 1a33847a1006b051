import type { IT_drop } from '#tables';
import { rareFrameSrc } from '../../Const/rareFrameSrc';
import type { Id } from './ConfigTables';
import { ItemLookups } from './ItemLookups';

/** What a reward list shows of an item. */
export interface IItemDropAward {
  readonly id: number;
  readonly icon: string;
  readonly rareFrame: string;
  readonly num: number;
}

/** What a reward list shows of a gene. */
export interface IGeneDropAward extends IItemDropAward {
  readonly lv: number;
  readonly star: number;
  /** Head of the only class that may carry it. */
  readonly roleLimitIcon: string | undefined;
}

/** What a drop group holds, as the tables write it. */
export interface DropContents {
  readonly items: IT_drop['show_item'];
  readonly genes: IT_drop['show_gene'];
}

/** Drop groups: what gifts, stages and bosses give. */
export class DropLookups extends ItemLookups {
  readonly getGiftItem = this.byId('cfg_drop');
  readonly getGiftContItem = this.field('cfg_drop', 'show_item');
  readonly getGiftContGene = this.field('cfg_drop', 'show_gene');
  readonly getDropTipsItem = this.byId('cfg_itemdroptips');
  private readonly dropPackage = this.byId('cfg_dropPackage');

  /** Type of the group's package; 0 without a package, or with several. */
  getGiftType(id?: Id): number {
    return this.dropPackage(this.getGiftItem(id)?.package_id?.join())?.type ?? 0;
  }

  /** What the group names itself; only when that is nothing, what its packages hold. */
  getGiftAllItemsAndGenes(id?: Id): DropContents {
    const drop = this.getGiftItem(id);
    if (!drop || drop.show_item || drop.show_gene || !drop.package_id) {
      return { items: drop?.show_item, genes: drop?.show_gene };
    }
    const packages = drop.package_id.map(this.dropPackage);
    return {
      items: packages.flatMap((part) => part?.item ?? []),
      genes: packages.flatMap((part) => part?.genome ?? []),
    };
  }

  getDetailAllItemsAndGenes(id?: Id): { items: IItemDropAward[]; genes: IGeneDropAward[] } {
    return { items: this.getDetailAllItems(id), genes: this.getDetailAllGenes(id) };
  }

  getDetailAllItems(id?: Id): IItemDropAward[] {
    const entries = this.getGiftAllItemsAndGenes(id).items ?? [];
    return entries.flatMap(([item, num]) => {
      const row = this.GetItemData(item);
      if (!row) return this.leaveOut(id, `cfg_item ${item}`);
      return { id: item, icon: row.src, rareFrame: rareFrameSrc[row.rare] ?? rareFrameSrc[0] ?? '', num };
    });
  }

  getDetailAllGenes(id?: Id): IGeneDropAward[] {
    const entries = this.getGiftAllItemsAndGenes(id).genes ?? [];
    return entries.flatMap(([gene, star, lv, num]) => {
      const row = this.GetGeneItemData(gene);
      if (!row) return this.leaveOut(id, `cfg_gene ${gene}`);
      const roleLimitIcon = row.role_limit ? this.GetHeroHeadRes(row.role_limit) : '';
      return { id: gene, icon: row.icon, rareFrame: '', num, lv, star, roleLimitIcon };
    });
  }

  private leaveOut(drop: Id, row: string): [] {
    this.reportMissing(`cfg_drop ${drop}: ${row} 不存在`);
    return [];
  }
}
