/*
 * Shows one hero's general or elite suit and opens the windows about it. Clicks are bound once in
 * `afterInit`; after that `draw` derives the whole page from the current hero, the chosen `suit`
 * and what `m.equipbuild_m` holds. `sides` pairs each suit with its button, view and dot, so both
 * run through the same code.
 */
import { CellAttrBoxLayout } from '#layouts/Scenes/equipbuild/CellAttrBox';
import { EquipBuildMainViewLayout } from '#layouts/Scenes/equipbuild/EquipBuildMainView';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { HeroPage } from '../../Common/pages/HeroPage';
import { showRules } from '../../Common/pages/showRules';
import type { Suit } from '../suits';
import { choiceSkin } from './choiceSkin';
import { cellsOf, drawSuit } from './drawSuit';
import { SuitAttrDialog } from './SuitAttrDialog';

/** The pieces of a hero's suits; one of the two shows. */
export class EquipBuildMainView extends HeroPage<EquipBuildMainViewLayout> {
  static readonly _name = 'EquipBuildMainView';
  static readonly layout = EquipBuildMainViewLayout;
  /** For the windows that open from here. */
  static readonly ress = CellAttrBoxLayout.files;
  override layerType = LayerType.UseCommonTabViewLayer;
  /**
   * Readiness depends on the pieces and on the materials in the bag, so a change of either matters
   * to the dots.
   */
  protected override readonly follows = [m.equipbuild_m.suits.changed, m.bag_m.item_num_change];
  /** The one that shows, also the next time. */
  private suit: Suit = 'general';

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { rule_tips } = this.ui;
    rule_tips.on('click', () => showRules(Language.FORGE_RULE, Language.FORGE_RULE_DES_2), this);
    // The handlers keep their side's `suit` but read `this.hid` at the click, so they stay right
    // when another hero is chosen.
    for (const { suit, button, view } of this.sides) {
      button.on('click', () => this.switchTo(suit), this);
      view.box_attr_btn.on('click', () => void openWith(SuitAttrDialog, { hid: this.hid, suit }), this);
      for (const [cell, part] of cellsOf(view)) {
        cell.on('click', () => m.equipbuild_m.showPiece({ hid: this.hid, suit, part }), this);
      }
    }
  }

  override afterShow(): void {
    super.afterShow();
    void this.showHeads(this.ui.role_box, (hid) => m.equipbuild_m.getRoleDotByUid(hid));
  }

  protected override load() {
    return m.equipbuild_m.suits.load();
  }

  protected override draw(): void {
    const { ui, hid } = this;
    // A hero that isn't found leaves just the two dashes.
    ui.job_name.text = `-${m.role_m.getRoleById(hid)?.h_name ?? ''}-`;
    for (const { suit, button, view, dot } of this.sides) {
      const isChosen = suit === this.suit;
      button.skin = choiceSkin(isChosen);
      view.visible = isChosen;
      // The hidden suit isn't drawn, so its view may be out of date until it is chosen.
      if (isChosen) drawSuit(view, hid, suit);
      // Set for both sides, so the hidden suit can still call for attention.
      dot.visible = m.equipbuild_m.isAnyReady(hid, suit);
    }
  }

  private get sides() {
    const { btn_equip, btn_add, general_view, elite_view, dot1, dot2 } = this.ui;
    return [
      { suit: 'general', button: btn_equip, view: general_view, dot: dot1 },
      { suit: 'elite', button: btn_add, view: elite_view, dot: dot2 },
    ] as const;
  }

  private switchTo(suit: Suit): void {
    this.suit = suit;
    // Needed since the choice shows only through `draw`, which sets skins and visibility from it.
    this.redraw();
  }
}
