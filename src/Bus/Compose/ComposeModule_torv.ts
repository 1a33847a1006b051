import { ComposeType } from '#src/Const/craftTabs';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { Held } from '#src/Torv/TorvCore/Net/Held';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { refuse, showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { IT_item } from '#tables';
import { type Made, Workshop } from '../Common/crafting/Workshop';
import { onceOpen } from '../Common/opening/onceOpen';
import { addTab } from '../CommonBg/addTab';
import { ComposeFinishedUIView } from './view/ComposeFinishedUIView';
import { ComposeSelectedUIView } from './view/ComposeSelectedUIView';
import { ComposeUIView } from './view/ComposeUIView';

/** Button of the main screen that leads here. */
const mainButton = 401;

/** The tabs, which share one page: it goes when none of them is open any more. */
const tabs = {
  [ComposeType.EQUIP]: {
    uiKey: ComposeUIView._name,
    title: Language.COMPOSE_EQUIP_RULE,
    icon: 'zhuangbeihecheng',
  },
  [ComposeType.WING]: {
    uiKey: 'ComposeWingUIView',
    title: Language.COMPOSE_WING_RULE,
    icon: 'chibanghecheng',
  },
  [ComposeType.ITEM]: { uiKey: 'ComposeItemUIView', title: Language.COMPOSE_ITEM_RULE, icon: 'daojuhecheng' },
};

/** Makes gear, armour and other things by recipes. */
export class ComposeModule extends Workshop implements AppModule {
  static readonly _name = 'compose_m';
  /** The recipe with which the page is to open, instead of its first. */
  private wanted: number | undefined;
  private readonly opening = new Latest();

  constructor() {
    super(new Held(10060009, { id: 1 }), false);
  }

  start(): void {}

  afterStart(): void {
    onceOpen(ComposeType.EQUIP, this.onFuncOpen, this);
    for (const type of Object.values(ComposeType)) onceOpen(type, () => this.addTab(type), this);
    this.watch(mainButton);
  }

  hasItemCompose(): boolean {
    return Object.values(ComposeType).some((type) => this.recipes.hasReady(type));
  }

  hasEquipItemCompose(): boolean {
    return this.recipes.hasReady(ComposeType.EQUIP);
  }

  hasWingItemCompose(): boolean {
    return this.recipes.hasReady(ComposeType.WING);
  }

  hasItemItemCompose(): boolean {
    return this.recipes.hasReady(ComposeType.ITEM);
  }

  /** Opens a tab with a recipe, by its category's place and its own; the first places leave it to the page. */
  async showComposeUIView(category = 0, recipe = 0, type: ComposeType = ComposeType.EQUIP): Promise<void> {
    await this.showRecipe(type, this.recipes.at(type, category, recipe)?.id);
  }

  /** Opens the recipe of what the bag offers to make of an item. */
  async showComposeUIViewByBagBtn({ compose_ui }: Pick<IT_item, 'compose_ui'>): Promise<void> {
    if (!Object.values(ComposeType).some((type) => m.YMain.get_is_open(type))) {
      showTipsDownToUp(m.st.getLanguage(Language.COM_NOT_FUNCTION), 30, true);
      return;
    }
    const recipes = [...m.st.table.cfg_compound.rows.values()];
    const recipe = recipes.findLast(({ item_id }) => item_id === compose_ui);
    const type = Object.values(ComposeType).find((type) =>
      m.st.getComposeAllDataByTypeId(type).some(({ group_id }) => recipe && group_id.includes(recipe.id)),
    );
    if (!recipe || !type) return;
    await this.showRecipe(type, recipe.id);
  }

  protected override openPicker(): void {
    void m.uiMgr.showUI(ComposeSelectedUIView);
  }

  protected override present(made: Made): void {
    void openWith(ComposeFinishedUIView, made);
  }

  private async showRecipe(type: ComposeType, recipe: number | undefined): Promise<void> {
    this.wanted = recipe;
    await m.common_tab.showETabViewByType(ComposeUIView._name, tabs[type].uiKey);
    // the tab was open already
    if (this.wanted) this.open(type);
  }

  private onFuncOpen(): void {
    hear(10060009, (list) => this.list.set(list));
    void this.list.load();
  }

  private addTab(type: ComposeType): void {
    const { uiKey, title, icon } = tabs[type];
    const name = m.st.getLanguage(title);
    addTab(ComposeUIView._name, ComposeUIView, name, `uiRes/main-view/icon_sys_${icon}.png`, {
      uiKey,
      sortPriority: type,
      isShowDot: () => this.recipes.hasReady(type),
      onSelect: () => this.open(type),
      onUnSelect: () => {
        if (!m.common_tab.isOpen(ComposeUIView._name)) m.uiMgr.hideUI(ComposeUIView);
      },
      onClickBackBtn: () => m.uiMgr.hideUI(ComposeUIView),
    });
  }

  /** Shows the page of a tab, if there is anything to make. */
  private async open(type: ComposeType): Promise<boolean> {
    const recipe = this.wanted;
    this.wanted = undefined;
    const matters = this.opening.begin();
    if (!this.list.value) explain(await this.list.load());
    // another tab may be open by now, or none
    if (!matters() || !m.common_tab.isOpen(ComposeUIView._name)) return false;
    if (this.recipes.of(type).length === 0) {
      if (this.list.value) refuse(m.st.getLanguage(Language.COMPOSE_SYSTEM_NOT_OPEN));
      return false;
    }
    await openWith(ComposeUIView, { type, recipe });
    return m.uiMgr.isShowing(ComposeUIView);
  }
}

declare global {
  interface Registry {
    compose_m: ComposeModule;
  }
}
