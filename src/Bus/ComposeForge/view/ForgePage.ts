/*
 * Runs a forge page: categories, the recipes of one of them, and a bench for the recipe laid out
 * in m.composeForge_m. The page itself remembers the category's place, while the recipe lives in
 * the workshop, which both forge pages share, and is cleared on hiding. Showing the page or
 * tapping a category goes through choose, which picks a recipe; a requested recipe skips that.
 * Both end in layOut, which tells the workshop, draws and scrolls. Subclasses supply the type and
 * the rules.
 */
import { set } from '#engine';
import type { ComposeForgeJeweleryViewLayout } from '#layouts/Scenes/ComposeForge/ComposeForgeJeweleryView';
import type { ComposeForgeType } from '#src/Const/craftTabs';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import type { IT_compound } from '#tables';
import type { Category } from '../../Common/crafting/Recipes';
import { showMaterials } from '../../Common/crafting/showMaterials';
import { showTerms } from '../../Common/crafting/showTerms';
import { openItemsTip } from '../../Common/goods/detailTips';
import { LiveView } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { stripArrows } from '../../Common/pages/stripArrows';

const ground = { chosen: 'uiRes/common2/ty_btn_paging.png', other: 'uiRes/common2/ty_btn_paging2.png' };

/** Forges one kind of piece: its categories, the recipes of one of them, and what the chosen one takes. */
export abstract class ForgePage extends LiveView<ComposeForgeJeweleryViewLayout> {
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.composeForge_m.changed,
    m.composeForge_m.list.changed,
    m.bag_m.item_num_change,
    m.YMain.coinItemChange,
    m.equip_m.equip_change,
  ];
  protected abstract readonly type: ComposeForgeType;
  /** Text of the language table with the rules. */
  protected abstract readonly rules: number;
  /** Place of the chosen category. */
  private place = 0;
  /**
   * Made in afterInit, once the strip and its arrows exist; draw calls it after each filling.
   */
  private showArrows: (() => void) | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { syntheticBtn, autoSelectBtn, helpBtn, icon, parentList, childBoxList, leftArrow, rightArrow } =
      this.ui;
    syntheticBtn.on('click', () => void this.press(syntheticBtn, () => this.forge()), this);
    autoSelectBtn.on('click', () => m.composeForge_m.fill(), this);
    helpBtn.on('click', () => showRules(Language.FORGE_RULE, this.rules), this);
    icon.on('click', () => void openItemsTip(m.composeForge_m.recipe?.item_id ?? 0), this);
    parentList.pointerHandler = ({ kind }, place) => {
      if (kind === 'click') this.choose(place);
    };
    childBoxList.pointerHandler = ({ kind }, index) => {
      const recipe = this.recipes[index];
      // No draw is called here: the workshop's changed signal is among those the page follows.
      if (kind === 'click' && recipe) m.composeForge_m.layOut(recipe);
    };
    this.showArrows = stripArrows(childBoxList, leftArrow, rightArrow);
  }

  /** Shows a recipe that somebody has asked for. */
  override onUpdateUI(recipe: IT_compound): void {
    // Compares objects, not ids, so it needs the very row that the workshop's categories hold. A
    // recipe of another type gives -1, which marks no category and lists no recipes.
    this.place = this.categories.findIndex(({ recipes }) => recipes.includes(recipe));
    this.layOut(recipe);
  }

  override afterShow(): void {
    super.afterShow();
    this.choose(0);
  }

  override afterHide(): void {
    // Leaves the shared workshop without a recipe, so the other page doesn't start with this
    // one's.
    m.composeForge_m.layOut(undefined);
    super.afterHide();
  }

  protected override load() {
    return m.composeForge_m.list.load();
  }

  protected override draw(): void {
    const { ui, categories, recipes } = this;
    const { recipe, recipes: all } = m.composeForge_m;
    ui.parentList.fill(
      categories.map(({ row, recipes }, place) => ({
        titleBox: { titleBg: place === this.place ? ground.chosen : ground.other, title: row.name },
        smallRedDot: recipes.some((one) => all.isReady(one)),
      })),
    );
    ui.childBoxList.fill(
      recipes.map((one) => {
        const { rare = 0, src = '' } = m.st.GetItemData(one.item_id) ?? {};
        return {
          itemQuality: rareFrameSrc[rare],
          itemIcon: src,
          lv: `${levelOf(one)}级`,
          itemRedDot: all.isReady(one),
          hasForgeImg: !all.isLeft(one),
          selectFrame: one === recipe,
        };
      }),
    );
    this.showArrows?.();
    // The lists above are drawn even without a recipe; the bench below then stays as it was.
    if (!recipe) return;
    const { name = '', rare = 0, src = '' } = m.st.GetItemData(recipe.item_id) ?? {};
    set(ui.selectNameLabel, { text: name, color: QualityColor[rare] ?? '' });
    ui.iconBg.skin = rareFrameSrc[rare] ?? '';
    ui.icon.skin = src;
    showMaterials(ui.costList, m.composeForge_m);
    showTerms(ui, recipe);
    const isLeft = all.isLeft(recipe);
    // A recipe that has none left to make loses both buttons and shows the label in their stead.
    for (const button of [ui.syntheticBtn, ui.autoSelectBtn]) button.visible = isLeft;
    ui.maxLabel.visible = !isLeft;
  }

  private get categories(): readonly Category[] {
    return m.composeForge_m.recipes.of(this.type);
  }

  /**
   * Empty when the place has no category, as with -1 or an empty list.
   */
  private get recipes(): readonly IT_compound[] {
    return this.categories[this.place]?.recipes ?? [];
  }

  /** Opens a category with the best that can be forged now, else with the first that the squad can wear best. */
  private choose(place: number): void {
    // Set before recipes is read, because that getter goes by the place.
    this.place = place;
    const { recipes } = this;
    const { recipe: shown, recipes: all } = m.composeForge_m;
    // Later recipes win, and the one on the bench is passed over. With the first and third ready,
    // the third is chosen, and another tap on the category moves to the first. If only the one on
    // the bench is ready, firstOfBestTier decides.
    const ready = recipes.findLast((recipe) => recipe !== shown && all.isReady(recipe));
    this.layOut(ready ?? firstOfBestTier(recipes));
  }

  private layOut(recipe: IT_compound | undefined): void {
    m.composeForge_m.layOut(recipe);
    // Drawn at once, so that the strip holds this category's recipes when it is told to reveal
    // one.
    this.draw();
    // No recipe, or one outside this category, reveals the start of the strip.
    this.ui.childBoxList.reveal(recipe ? Math.max(0, this.recipes.indexOf(recipe)) : 0);
  }

  /** What can be forged next of the same kind comes to the bench by itself. */
  private async forge(): Promise<Answer<unknown> | undefined> {
    // Kept from before the waiting, to tell afterwards whether the bench still holds the same
    // recipe.
    const { recipe } = m.composeForge_m;
    const answer = await m.composeForge_m.make();
    // The neighbour in the category: after index 2 comes 3, and after the last there is undefined.
    const next = recipe && this.recipes[this.recipes.indexOf(recipe) + 1];
    // While the answer was on its way the player may have left the page or chosen another recipe;
    // then the bench is left alone.
    const isHere = this.isShow() && recipe === m.composeForge_m.recipe;
    if (answer?.ok && next && isHere && m.composeForge_m.recipes.isReady(next)) this.layOut(next);
    return answer;
  }
}

/** From which level on a hero can wear what the recipe makes. */
const levelOf = ({ item_id }: IT_compound): number => m.st.getEquipItem(item_id)?.equip_lvl ?? 0;

/**
 * Finds the highest level that the squad's tallestLevel allows and returns the first recipe of it.
 * With levels 10, 30, 30, 50 and a tallest of 35, best is 30 and the second recipe is returned. If
 * no level is low enough, Math.max of nothing is -Infinity, which matches none, so the first
 * recipe is taken; an empty list gives undefined.
 */
function firstOfBestTier(recipes: readonly IT_compound[]): IT_compound | undefined {
  const levels = recipes.map(levelOf).filter((level) => level <= m.role_m.tallestLevel);
  const best = Math.max(...levels);
  return recipes.find((recipe) => levelOf(recipe) === best) ?? recipes[0];
}
