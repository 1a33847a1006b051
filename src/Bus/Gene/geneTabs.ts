import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { TabBtn } from '../CommonBg/ETabViewConfig';
import { GeneUIView } from './GeneUIView';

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
};
