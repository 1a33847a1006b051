import { ETabBtn } from '../CommonBg/ETabBtn';
import { TabViewType } from '../const/TabViewType';
import { GeneDots } from './GeneDots';
import { geneTabs } from './geneTabs';

/** Leads to the pages of the genes. */
export class GenePages extends GeneDots {
  /** The pages that have opened, in this order. */
  private readonly openList: (typeof geneTabs)[number][] = [];

  showGeneInjection(): Promise<void> {
    return this.showPage('GeneUIView');
  }

  showGeneUnlock(): Promise<void> {
    return this.showPage('GeneUnlockUIView');
  }

  showGeneStrong(): Promise<void> {
    return this.showPage('GeneStrongUIView');
  }

  showGeneMerge(): Promise<void> {
    return this.showPage('GeneFuseUIView');
  }

  showGeneAffinity(): Promise<void> {
    return this.showPage('GeneAffineUIView');
  }

  showGeneStore(): Promise<void> {
    return this.showPage('GeneBagUIView');
  }

  /** On how many pages something can be done. */
  redot_all(): number {
    return this.openList.filter(({ dot }) => dot()).length;
  }

  /** Opens the first page on which something can be done, else the injection. */
  show_main(): Promise<void> {
    const page = this.openList.find(({ dot }) => dot())?.page._name;
    return page ? this.showPage(page) : this.showGeneInjection();
  }

  /** A view has opened: its page gets a tab, if it is one of the genes'. */
  protected addTab(view: number): void {
    const tab = geneTabs[view];
    if (!tab) return;
    const { page, name, icon, dot, sortPriority } = tab;
    const button = ETabBtn.create(TabViewType.Gene, page, name, `uiRes/main-view/icon_sys_${icon}.png`);
    m.common_tab.registETabBtn(Object.assign(button, { isShowDot: dot, sortPriority }));
    this.openList.push(tab);
  }

  private showPage(key: string): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Gene, key);
  }
}
