import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { IT_drop } from '#tables';
import type { ConfigTables, Id } from './ConfigTables';
import type { GeneLookups } from './GeneLookups';
import type { HeroLookups } from './HeroLookups';
import type { ItemLookups } from './ItemLookups';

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
export function dropLookups(
  tables: ConfigTables,
  items: ItemLookups,
  genes: GeneLookups,
  heros: HeroLookups,
) {
  const dropPackage = tables.byId('cfg_dropPackage');

  function leaveOut(drop: Id, row: string): [] {
    tables.reportMissing(`cfg_drop ${drop}: ${row} 不存在`);
    return [];
  }
  const drops = {
    getGiftItem: tables.byId('cfg_drop'),
    getGiftContItem: tables.field('cfg_drop', 'show_item'),
    getGiftContGene: tables.field('cfg_drop', 'show_gene'),
    getDropTipsItem: tables.byId('cfg_itemdroptips'),

    /** Type of the group's package; 0 without a package, or with several. */
    getGiftType(id?: Id): number {
      return dropPackage(drops.getGiftItem(id)?.package_id?.join())?.type ?? 0;
    },

    /** What the group names itself; only when that is nothing, what its packages hold. */
    getGiftAllItemsAndGenes(id?: Id): DropContents {
      const drop = drops.getGiftItem(id);
      if (!drop || drop.show_item || drop.show_gene || !drop.package_id) {
        return { items: drop?.show_item, genes: drop?.show_gene };
      }
      const packages = drop.package_id.map(dropPackage);
      return {
        items: packages.flatMap((part) => part?.item ?? []),
        genes: packages.flatMap((part) => part?.genome ?? []),
      };
    },

    getDetailAllItemsAndGenes(id?: Id): { items: IItemDropAward[]; genes: IGeneDropAward[] } {
      return { items: drops.getDetailAllItems(id), genes: drops.getDetailAllGenes(id) };
    },

    getDetailAllItems(id?: Id): IItemDropAward[] {
      const entries = drops.getGiftAllItemsAndGenes(id).items ?? [];
      return entries.flatMap(([item, num]) => {
        const row = items.GetItemData(item);
        if (!row) return leaveOut(id, `cfg_item ${item}`);
        return { id: item, icon: row.src, rareFrame: rareFrameSrc[row.rare] ?? rareFrameSrc[0] ?? '', num };
      });
    },

    getDetailAllGenes(id?: Id): IGeneDropAward[] {
      const entries = drops.getGiftAllItemsAndGenes(id).genes ?? [];
      return entries.flatMap(([gene, star, lv, num]) => {
        const row = genes.GetGeneItemData(gene);
        if (!row) return leaveOut(id, `cfg_gene ${gene}`);
        const roleLimitIcon = row.role_limit ? heros.GetHeroHeadRes(row.role_limit) : '';
        return { id: gene, icon: row.icon, rareFrame: '', num, lv, star, roleLimitIcon };
      });
    },
  };
  return drops;
}
