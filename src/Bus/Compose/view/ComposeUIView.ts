/*
 * Lists a tab's recipes in folding categories, with red dots on what can be made. The module opens
 * it with a type and perhaps a recipe; onUpdateUI picks the recipe to mark, unfolds its category,
 * draws and scrolls there. The outer list asks heightOf for the height of each place and has
 * drawRecipes fill the inner list. Both go by opened and categories, so height and content agree.
 * A tap on a recipe runs choose, which lays it out in m.compose_m and opens the bench.
 */
import { List } from '#engine';
import { ComposeViewLayout } from '#layouts/Scenes/Compose/ComposeView';
import { ComposeType } from '#src/Const/craftTabs';
import { LayerType } from '#src/Const/LayerType';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_compound } from '#tables';
import type { Category } from '../../Common/crafting/Recipes';
import { LiveView } from '../../Common/pages/LiveView';
import { ComposeBenchUIView } from './ComposeBenchUIView';

/** Heights of a category's title and of one of its recipes. */
const [titleHeight, recipeHeight] = [61, 65];

/** The recipes of a tab by categories, which open and close. A tap on a recipe lays out the bench. */
export class ComposeUIView extends LiveView<ComposeViewLayout> {
  static readonly _name = 'ComposeUIView';
  static readonly layout = ComposeViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.compose_m.list.changed,
    m.bag_m.item_num_change,
    m.YMain.coinItemChange,
    m.equip_m.equip_change,
  ];
  private type: ComposeType = ComposeType.EQUIP;
  /**
   * The current tab's categories by place. Set before the outer list is filled, because heightOf
   * and drawRecipes look their place up here.
   */
  private categories: readonly Category[] = [];
  /** Whether the category in each place is open, whichever tab shows; later places begin closed. */
  private readonly opened = m.compose_m.recipes.of(ComposeType.EQUIP).map(() => true);
  /**
   * Id of the recipe with the select frame; 0 marks none.
   */
  private chosen = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { parentList } = this.ui;
    parentList.lineLength = (place) => this.heightOf(place);
    parentList.renderHandler = (cell, place) => {
      const rows = cell.getChildByName('childBoxList');
      if (rows instanceof List) this.drawRecipes(rows, place);
    };
    parentList.pointerHandler = ({ kind, target }, place) => {
      // Only the title folds a category; taps on the recipes below it belong to the inner list.
      if (kind !== 'click' || target.name !== 'titleBox') return;
      // A place beyond the initial ones is undefined, which counts as closed, so its first tap
      // opens it.
      this.opened[place] = !this.opened[place];
      this.redraw();
    };
  }

  /** Shows a tab, and in it a recipe that somebody has asked for, else the first that can be made. */
  override onUpdateUI({
    type,
    recipe,
  }: {
    readonly type: ComposeType;
    readonly recipe?: number | undefined;
  }): void {
    this.type = type;
    this.categories = m.compose_m.recipes.of(type);
    const all = this.categories.flatMap(({ recipes }) => recipes);
    const ready = all.find((one) => m.compose_m.recipes.isReady(one));
    // An id that this tab doesn't have falls through like a missing one. With nothing ready the
    // first recipe is marked, and an empty tab leaves chosen at 0.
    const chosen = all.find(({ id }) => id === recipe) ?? ready ?? all[0];
    this.chosen = chosen?.id ?? 0;
    // Gives -1 when the tab is empty; then nothing is unfolded and the list scrolls to 0.
    const place = this.categories.findIndex(({ recipes }) => chosen && recipes.includes(chosen));
    if (place >= 0) this.opened[place] = true;
    // Has to come before the scrolling, which needs the new categories and the unfolded height in
    // the list.
    this.draw();
    // a whole category fits on the page
    this.ui.parentList.scrollTo(Math.max(0, place));
  }

  override afterHide(): void {
    // The bench belongs to this page and mustn't outlive it; its own afterHide clears the laid-out
    // recipe.
    if (m.uiMgr.isShowing(ComposeBenchUIView)) m.uiMgr.hideUI(ComposeBenchUIView);
    super.afterHide();
  }

  protected override load() {
    return m.compose_m.list.load();
  }

  protected override draw(): void {
    const { recipes } = m.compose_m;
    // Read again, because the list may have changed since the tab was opened.
    this.categories = recipes.of(this.type);
    this.ui.parentList.fill(
      this.categories.map(({ row, recipes: rows }, place) => ({
        titleBox: {
          title: row.name,
          toggleBtn: { rotation: this.opened[place] ? 180 : 0 },
          smallRedDot: rows.some((recipe) => recipes.isReady(recipe)),
        },
      })),
    );
  }

  /**
   * An open category with 4 recipes takes 61 + 4 * 65 = 321, a closed one 61.
   */
  private heightOf(place: number): number {
    const { length = 0 } = this.categories[place]?.recipes ?? {};
    return titleHeight + (this.opened[place] ? length * recipeHeight : 0);
  }

  private drawRecipes(rows: List, place: number): void {
    // A closed category fills its inner list with nothing, which fits the bare title height.
    const recipes = this.opened[place] ? (this.categories[place]?.recipes ?? []) : [];
    rows.fill(recipes.map((recipe) => this.rowOf(recipe)));
    // Set at each rendering, so that the index is looked up in the recipes now in this cell and
    // not in those of an earlier category.
    rows.pointerHandler = ({ kind }, index) => {
      const recipe = recipes[index];
      if (kind === 'click' && recipe) this.choose(recipe);
    };
  }

  private rowOf(recipe: IT_compound) {
    const { name = '', rare = 0, src = '' } = m.st.GetItemData(recipe.item_id) ?? {};
    return {
      frame: rareFrameSrc[rare],
      skin: src,
      itemname: { text: name, color: QualityColor[rare] ?? '' },
      itemRedDot: m.compose_m.recipes.isReady(recipe),
      selectFrame: recipe.id === this.chosen,
    };
  }

  private choose(recipe: IT_compound): void {
    this.chosen = recipe.id;
    // Must precede the opening, since the bench gets only the tab's type and takes the recipe from
    // the workshop.
    m.compose_m.layOut(recipe);
    void openWith(ComposeBenchUIView, this.type);
    // Moves the select frame to the new choice.
    this.redraw();
  }
}
