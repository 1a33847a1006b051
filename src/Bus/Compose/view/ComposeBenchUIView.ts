/*
 * Shows the recipe laid out in m.compose_m, with its materials, terms and result, and makes it in
 * batches. The window keeps no recipe of its own: draw reads it from the workshop, so it has to be
 * laid out before the window opens, and closing takes it off again. The opening argument is just
 * the tab's type, which settles title and help. Buttons and typed text all pass through count,
 * which limits the number, writes it back and redraws; compose then sends that number to the
 * workshop.
 */
import { set } from '#engine';
import { ComposeBenchViewLayout } from '#layouts/Scenes/Compose/ComposeBenchView';
import { ComposeType } from '#src/Const/craftTabs';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { showMaterials } from '../../Common/crafting/showMaterials';
import { showTerms } from '../../Common/crafting/showTerms';
import { openItemsTip } from '../../Common/goods/detailTips';
import SkillDescDialog from '../../Common/goods/SkillDesDialog';
import { PopupView } from '../../Common/pages/PopupView';
import { showRules } from '../../Common/pages/showRules';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';
import { appearanceOf } from './appearance';
import { countIn, mostOf } from './batch';

const titles = {
  [ComposeType.EQUIP]: Language.COMPOSE_EQUIP_RULE,
  [ComposeType.WING]: Language.COMPOSE_WING_RULE,
  [ComposeType.ITEM]: Language.COMPOSE_ITEM_RULE,
};

/** Where the button stands beside the automatic choice, and alone. */
const [beside, alone] = [396, 250];

/** The bench: one recipe, what it takes, and what comes out. */
export class ComposeBenchUIView extends PopupView<ComposeBenchViewLayout> {
  static readonly _name = 'ComposeBenchUIView';
  static readonly layout = ComposeBenchViewLayout;
  /** The stage of the models. */
  static readonly ress = ['d3Res/d3Scenes/character_gene.ls', 'res/atlas/uiRes/skill.atlas'];
  override layerType = LayerType.TopUILayer;
  protected override readonly follows = [
    m.compose_m.changed,
    m.compose_m.list.changed,
    m.bag_m.item_num_change,
    m.YMain.coinItemChange,
  ];
  /**
   * Pieces to make at one press, from 1 to mostCrafted; count keeps it in that range.
   */
  private several = 1;
  /** The thing whose model shows. */
  private shown = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { composeBtn, autoSelectBtn, helpBox, icon, numBatchBox, list_skill } = this.ui;
    composeBtn.on('click', () => void this.press(composeBtn, () => this.compose()), this);
    autoSelectBtn.on('click', () => m.compose_m.fill(), this);
    helpBox.on(
      'click',
      () => showRules(Language.COMPOSE_EQUIP_RULE, Language.COMPOSE_EQUIP_RULE_DES_1),
      this,
    );
    icon.on('click', () => void openItemsTip(m.compose_m.recipe?.item_id ?? 0), this);
    const { _add, _sub, _max, _num } = numBatchBox;
    // Steps may leave the range, as countIn brings them back: minus at 1 asks for 0 and gets 1.
    _add.on('click', () => this.count(this.several + 1), this);
    _sub.on('click', () => this.count(this.several - 1), this);
    _max.on('click', () => this.count(mostOf(m.compose_m.recipe?.props)), this);
    // Read when the field loses focus, so that a number still being typed isn't corrected halfway.
    _num.on('blur', () => this.count(_num.text), this);
    // The cells were filled in the order of appearance.skills, so the place of a cell finds its
    // skill.
    list_skill.pointerHandler = ({ kind }, index) => {
      const skill = this.appearance?.skills[index];
      if (kind === 'click' && skill) SkillDescDialog.onShow(skill);
    };
  }

  override onUpdateUI(type: ComposeType): void {
    this.popup?.updateTitle(m.st.getLanguage(titles[type]));
    this.ui.helpBox.visible = type === ComposeType.EQUIP;
    // Each opening starts from one piece; count also asks for the redraw.
    this.count(1);
  }

  override afterShow(): void {
    super.afterShow();
    // Forgets the last model, otherwise drawAppearance would skip an item that equals the one
    // shown before the window closed.
    this.shown = 0;
  }

  override afterHide(): void {
    // Clears the workshop's recipe, so draw stops early until another one is laid out.
    m.compose_m.layOut(undefined);
    super.afterHide();
  }

  protected override load() {
    return m.compose_m.list.load();
  }

  protected override draw(): void {
    const { ui, several } = this;
    const { recipe, slots, recipes } = m.compose_m;
    if (!recipe) return;
    // An item missing from the table gives an empty name, rarity 0 and no picture instead of an
    // error.
    const { name = '', rare = 0, src = '' } = m.st.GetItemData(recipe.item_id) ?? {};
    set(ui.itemTitle, { text: name, color: QualityColor[rare] ?? '' });
    const hasAppearance = recipe.show_appearance === 1;
    ui.content.visible = !hasAppearance;
    ui.contentSpecial.visible = hasAppearance;
    ui.iconBg.skin = rareFrameSrc[rare] ?? '';
    ui.icon.skin = src;
    if (hasAppearance) this.drawAppearance(recipe.item_id);
    // The two panels have separate cost lists, and the one filled must be the one made visible
    // above.
    showMaterials(hasAppearance ? ui.specialCostList : ui.costList, m.compose_m, several);
    showTerms(ui, recipe, several);
    ui.numBatchBox.visible = m.compose_m.isBatch;
    ui.autoSelectBtn.visible = slots.length > 0;
    // Without slots there is nothing to fill automatically, so the button moves from 396 to 250,
    // into the room of the hidden one.
    ui.composeBtn.x = slots.length > 0 ? beside : alone;
    ui.composeBtn.disabled = !recipes.isLeft(recipe);
  }

  /**
   * Texts and lists are written at each draw, but the model is set up only when the item changes.
   */
  private drawAppearance(item: number): void {
    const { appearance, ui } = this;
    if (!appearance) return;
    const { name, state, captions, attributes, skills, model, turn, lift } = appearance;
    ui.label_name.text = name;
    // Armour has no state, so the empty text wipes what a mount may have left in the label.
    set(ui.label_active, state ?? { text: '' });
    const [attributeText, skillText] = captions.map((id) => m.st.getLanguage(id));
    ui.lab_attr.text = attributeText;
    ui.lab_skill.text = skills.length > 0 ? skillText : '';
    ui.lab_cost.text = m.st.getLanguage(Language.COMPOSE_MATIRIAL);
    ui.list_attr.fill(attributes);
    ui.list_skill.fill(skills.map((skill) => ({ icon: m.st.getSkillSkin(skill) ?? '' })));
    // Changes of the bag or coins redraw too; without this stop each of them would show the same
    // model again.
    if (item === this.shown) return;
    this.shown = item;
    // The lift counts upwards and centerY downwards: armour's 96 becomes -96.
    ui.model_texture.centerY = -lift;
    const { preview } = this;
    if (!preview) return;
    preview.turn = turn;
    preview.show();
    preview.showModel(model ?? []);
  }

  /**
   * Looked up anew at each access, so the state of a mount activated meanwhile is right at the
   * next draw.
   */
  private get appearance() {
    return appearanceOf(m.compose_m.recipe?.item_id ?? 0);
  }

  private get preview(): UID3ModelShowComp | null {
    return this.ui.box_model.getScript(UID3ModelShowComp);
  }

  /**
   * Numbers and typed text take the same way through countIn: "12x" gives 12, an empty field 1.
   * Writing the result back replaces whatever was typed.
   */
  private count(count: number | string): void {
    this.several = countIn(String(count));
    this.ui.numBatchBox._num.text = this.several;
    this.redraw();
  }

  private async compose() {
    const answer = await m.compose_m.make(this.several);
    // An answer puts the count back to one; undefined leaves the chosen count standing.
    if (answer) this.count(1);
    return answer;
  }
}
