import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { TabBtn } from '../CommonBg/ETabViewConfig';
import { GeneAffineUIView } from './UI/GeneAffineUIView';
import { GeneBagUIView } from './UI/GeneBagUIView';
import { GeneFuseUIView } from './UI/GeneFuseUIView';
import { GeneStrongUIView } from './UI/GeneStrongUIView';
import { GeneUIView } from './UI/GeneUIView';
import { GeneUnlockUIView } from './UI/GeneUnlockUIView';

/** A page in the window of the genes. */
interface GeneTab extends Pick<TabBtn, 'sortPriority'> {
  readonly page: ViewClass;
  readonly name: string;
  /** Picture in "uiRes/main-view/", without what all have in common. */
  readonly icon: string;
  /** Something can be done there. */
  readonly dot: () => boolean;
}

/** The pages, by the view that opens each. */
export const geneTabs: { readonly [view: number]: GeneTab } = {
  390301: {
    page: GeneUIView,
    name: '基因组注射',
    icon: 'jiyinzu',
    dot: () => m.gene_m.redot_gene_injection(),
  },
  390302: {
    page: GeneUnlockUIView,
    name: '基因组解锁',
    icon: 'jiyinzujiesuo',
    dot: () => m.gene_m.redot_gene_unlock(),
  },
  390303: {
    page: GeneStrongUIView,
    name: '基因组强化',
    icon: 'jiyinzuqianghua',
    dot: () => m.gene_m.redot_gene_strong(),
  },
  390304: {
    page: GeneFuseUIView,
    name: '基因融合',
    icon: 'jiyinzuronghe',
    dot: () => m.gene_m.redot_gene_merge(),
  },
  390305: {
    page: GeneAffineUIView,
    name: '基因亲和',
    icon: 'jiyinzuqinhe',
    dot: () => m.gene_m.redot_gene_affinity(),
  },
  390306: {
    page: GeneBagUIView,
    name: '基因组存储',
    icon: 'jiyinzuchucun',
    dot: () => m.gene_m.redot_gene_store(),
    sortPriority: 1,
  },
};
