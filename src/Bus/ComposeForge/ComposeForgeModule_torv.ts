/*
 * Runs the forge for weapons and jewellery on top of Workshop. Once a type is open, its page
 * becomes a tab of the forge window, with a red dot while one of its recipes is ready. A request
 * for a certain recipe first shows the tab and then hands the recipe to its page. The overrides
 * openPicker and present let the shared workshop code open the forge's own windows.
 */
import { ComposeForgeType } from '#src/Const/craftTabs';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_compound } from '#tables';
import { type Made, Workshop } from '../Common/crafting/Workshop';
import { onceOpen } from '../Common/opening/onceOpen';
import { addTab } from '../CommonBg/addTab';
import { TabViewType } from '../const/TabViewType';
import { ComposeForgeEquipUIView } from './view/ComposeForgeEquipUIView';
import { ComposeForgeFinishedUIView } from './view/ComposeForgeFinishedUIView';
import { ComposeForgeJeweleryUIView } from './view/ComposeForgeJeweleryUIView';
import { ComposeForgeSelectedUIView } from './view/ComposeForgeSelectedUIView';

/** Button of the main screen that leads to the forge's window. */
const mainButton = 400;

/**
 * What differs between the two types. The page's _name also serves as the key by which its tab is
 * shown.
 */
const tabs = {
  [ComposeForgeType.WEAPON]: {
    page: ComposeForgeEquipUIView,
    title: Language.COMPOSEFORGE_TITLE_1,
    icon: 'wuqidazao',
    open: (recipe: IT_compound) => openWith(ComposeForgeEquipUIView, recipe),
  },
  [ComposeForgeType.JEWELERY]: {
    page: ComposeForgeJeweleryUIView,
    title: Language.COMPOSEFORGE_TITLE_2,
    icon: 'shipindazao',
    open: (recipe: IT_compound) => openWith(ComposeForgeJeweleryUIView, recipe),
  },
};

/** Forges weapons and jewellery, on pages beside the strengthening. */
export class ComposeForgeModule extends Workshop implements AppModule {
  static readonly _name = 'composeForge_m';

  /**
   * Takes over the list object that ComposeModule fills, so m.compose_m has to exist before this
   * module is constructed.
   */
  constructor() {
    // one list names the recipes of both
    super(m.compose_m.list, true);
  }

  start(): void {}

  afterStart(): void {
    for (const type of Object.values(ComposeForgeType)) onceOpen(type, () => this.addTab(type), this);
    this.watch(mainButton);
  }

  /**
   * One ready recipe of either type is enough; jewellery is asked only when no weapon is ready.
   */
  hasItemComposeForge(): boolean {
    return this.hasWeaponItemComposeForge() || this.hasJeweleryItemComposeForge();
  }

  hasWeaponItemComposeForge(): boolean {
    return this.recipes.hasReady(ComposeForgeType.WEAPON);
  }

  hasJeweleryItemComposeForge(): boolean {
    return this.recipes.hasReady(ComposeForgeType.JEWELERY);
  }

  /** Opens a tab with a recipe, by its category's place and its own; the first places leave it to the page. */
  async showComposeForgeEquipUIView(
    category = 0,
    recipe = 0,
    type: ComposeForgeType = ComposeForgeType.WEAPON,
  ): Promise<void> {
    const { page, open } = tabs[type];
    // Comes first because the page chooses a recipe by itself when it shows; the one asked for
    // then replaces it.
    await m.common_tab.showETabViewByType(TabViewType.Forge, page._name);
    const wanted = this.recipes.at(type, category, recipe);
    // Without a match the page keeps its own choice.
    if (wanted) await open(wanted);
  }

  protected override openPicker(): void {
    void m.uiMgr.showUI(ComposeForgeSelectedUIView);
  }

  protected override present(made: Made): void {
    void openWith(ComposeForgeFinishedUIView, made);
  }

  /**
   * Each type has a page of its own, so unlike the workbench's tabs these need no callbacks for
   * selecting and leaving.
   */
  private addTab(type: ComposeForgeType): void {
    const { page, title, icon } = tabs[type];
    addTab(TabViewType.Forge, page, m.st.getLanguage(title), `uiRes/main-view/icon_sys_${icon}.png`, {
      isShowDot: () => this.recipes.hasReady(type),
    });
  }
}

/**
 * Types m.composeForge_m; the key has to equal the module's _name.
 */
declare global {
  interface Registry {
    composeForge_m: ComposeForgeModule;
  }
}
