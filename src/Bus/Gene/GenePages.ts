import { General } from '#src/Const/General';
import { MainViewState } from '#src/Const/MainViewState';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { GeneDots } from './GeneDots';
import type { GeneItem } from './GeneRecords';
import { geneTabs } from './geneTabs';
import { GeneLotResolveUIView } from './UI/GeneLotResolveUIView';
import { GenePopup } from './UI/GenePopup';
import { GeneTalentUIView } from './UI/GeneTalentUIView';
import { GeneUIView } from './UI/GeneUIView';
import { GeneUnlockShowHeros } from './UI/GeneUnlockShowHeros';
import { IfGoUnLockUIView } from './UI/IfGoUnLockUIView';
import { SelGeneFuseUIView } from './UI/SelGeneFuseUIView';
import { SelGeneUIView } from './UI/SelGeneUIView';

/** Leads to the pages of the genes. */
export class GenePages extends GeneDots {
  /** The pages that have opened, in this order. */
  private readonly openList: (typeof geneTabs)[number][] = [];
  private readonly answers = new Map<(typeof geneTabs)[number], boolean>();
  /** Waits to be presented. */
  private storePopupGene: GeneItem | undefined;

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

  /** Lets the player choose a gene for a slot. */
  showGeneReplace(pos: number, hid: number): Promise<void> {
    return openWith(SelGeneUIView, [pos, hid]);
  }

  /** Lets the player choose which genes to give up for the next star of another. */
  showGeneSelectMerge(kind: number, star: number): Promise<void> {
    return openWith(SelGeneFuseUIView, [kind, star]);
  }

  /** Lets the player break many genes down at once. */
  async showGeneDecompose(): Promise<void> {
    await m.uiMgr.showUI(GeneLotResolveUIView);
  }

  /** Leads to a hero's genes, where the slots that have just opened light up. */
  async showGeneAndShowUnlockAnim(unlockPos: readonly number[], unlockRole: number): Promise<void> {
    await this.showGeneInjection();
    m.uiMgr.updateUI(GeneUIView, { unlockPos, unlockRole });
  }

  /** Tells of slots that have just opened, and leads to them. */
  showGeneUnlockPopup(pos: readonly number[], hid: number): Promise<void> {
    return openWith(IfGoUnLockUIView, { pos, hid });
  }

  /** Shows a hero off whose genes have reached another step. */
  async showHerosPopup(hid: number): Promise<void> {
    const look = m.st.table.cfg_geneinjection.rows.get(this.getRoleGeneUnlockID(hid) ?? '');
    if (look?.wear_unlock) await openWith(GeneUnlockShowHeros, { hid });
  }

  /** What a hero's class learns with its slots. */
  async showGeneTalent(hid: number): Promise<void> {
    m.role_m.setCurShowRoleId(hid, this.getRoleGene(hid)?.hero_id ?? 0);
    await m.uiMgr.showUI(GeneTalentUIView);
  }

  /**
   * Presents a new gene. While the player is in a fight it waits: without a gene, the one that waits is presented. The
   * higher the heroes, the fewer are worth it.
   */
  async showNewGene(gene = this.storePopupGene): Promise<void> {
    if (!gene?.num) return;
    const [[always, starred] = []] = m.st.generalCfgItem(General.genePopups)?.value2 ?? [];
    const level = m.role_m.tallestLevel;
    if (level > Number(always) && (level > Number(starred) || gene.star_rank < 1)) return;
    const state = m.main_m.curViewState;
    const isHome = state === MainViewState.MAIN_CITY || state === MainViewState.FIELD;
    this.storePopupGene = isHome ? undefined : gene;
    if (isHome) await openWith(GenePopup, gene);
  }

  /** On how many pages something can be done. */
  redot_all(): number {
    return this.openList.filter((tab) => this.hasDot(tab)).length;
  }

  /** Opens the first page on which something can be done, else the injection. */
  show_main(): Promise<void> {
    const page = this.openList.find((tab) => this.hasDot(tab))?.page._name;
    return page ? this.showPage(page) : this.showGeneInjection();
  }

  /** A view has opened: its page gets a tab, if it is one of the genes'. */
  protected addTab(view: number): void {
    const tab = geneTabs[view];
    if (!tab) return;
    const { page, name, icon, sortPriority } = tab;
    const path = `uiRes/main-view/icon_sys_${icon}.png`;
    addTab(TabViewType.Gene, page, name, path, { isShowDot: () => this.hasDot(tab), sortPriority });
    this.openList.push(tab);
  }

  /** The button of the main screen asks, and at once the tabs ask the same. */
  private hasDot(tab: (typeof geneTabs)[number]): boolean {
    const { answers } = this;
    if (answers.size === 0) queueMicrotask(() => answers.clear());
    const answer = answers.get(tab) ?? tab.dot();
    answers.set(tab, answer);
    return answer;
  }

  private showPage(key: string): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Gene, key);
  }
}
