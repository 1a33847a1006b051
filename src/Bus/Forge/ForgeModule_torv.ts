import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { ForgeMain } from './ForgeMain';

/** Leads to the forge, whose window also holds the pages on which gear is made. */
export class ForgeModule implements AppModule {
  static readonly _name = 'forge_m';

  start(): void {}

  /** Opens the strengthening of gear. */
  showModule(): Promise<void> {
    return m.common_tab.showETabViewByType(TabViewType.Forge, ForgeMain._name);
  }

  /** 1 while something can be strengthened or forged. */
  getActiveNum(): number {
    return m.forge.displayRedDot() || m.composeForge_m.hasItemComposeForge() ? 1 : 0;
  }

  addTab(): void {
    const title = m.st.getLanguage(Language.EQU_TITLE_STRONG);
    const icon = 'uiRes/main-view/icon_sys_qianghua.png';
    addTab(TabViewType.Forge, ForgeMain, title, icon, {
      // before the pages on which gear is made, whichever opens first
      sortPriority: -1,
      isShowDot: () => m.forge.displayRedDot(),
    });
  }
}

declare global {
  interface Registry {
    forge_m: ForgeModule;
  }
}
