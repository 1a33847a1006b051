import { EquipAttributeDialogLayout } from '#layouts/Scenes/equipbuild/EquipAttributeDialog';
import { LayerType } from '#src/Const/LayerType';
import { toChineseNum } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { PopupView } from '../../Common/pages/PopupView';
import { type Group, groups } from '../sets';
import { suits } from '../suits';
import { choiceSkin } from './choiceSkin';
import { describeSet } from './describeSet';
import type { Place } from './PieceDialog';
import { showTiers } from './showTiers';

/** The sets of a hero's suit: a tab for each group, and there a button for each level of which he has a piece. */
export class SuitAttrDialog extends PopupView<EquipAttributeDialogLayout> {
  static readonly _name = 'SuitAttrDialog';
  static readonly layout = EquipAttributeDialogLayout;
  override layerType = LayerType.TopUILayer;
  private place: Omit<Place, 'part'> = { hid: 0, suit: 'general' };
  private group: Group = groups.armour;
  /** Which of the group's levels shows. */
  private chosen = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (const [button, group] of this.tabs) button.on('click', () => this.choose(group), this);
    this.ui.box_btn.pointerHandler = ({ kind }, index) => {
      if (kind === 'click') this.choose(this.group, index);
    };
  }

  override onUpdateUI(place: Omit<Place, 'part'>): void {
    this.place = place;
    this.choose(groups.armour);
  }

  protected override draw(): void {
    const { ui, group, place } = this;
    for (const [button, its] of this.tabs) button.skin = choiceSkin(its === group);
    const pieces = m.equipbuild_m.piecesOf(place.hid, place.suit);
    const held = pieces.filter(({ part }) => group.parts.some((one) => one === part));
    const levels = [...new Set(held.map(({ level }) => level))].filter(Boolean).sort((a, b) => a - b);
    ui.box_btn.fill(levels.map((level) => ({ txt: `${toChineseNum(level)}阶` })));
    ui.box_btn.visible = levels.length > 0;
    // where nothing is made yet, the first level shows what there will be
    const shown =
      held.find(({ level }) => level === levels[this.chosen]) ??
      suits[place.suit].piece(m.st, (held[0]?.id ?? 0) + 1);
    const set = shown && describeSet(place.suit, pieces, shown);
    ui.txt_suitname.text = set?.title ?? '';
    ui.list_armer.fill(set?.parts ?? []);
    showTiers(ui.vbox_attr, set?.tiers ?? []);
  }

  private get tabs() {
    const { btn_defen, btn_adorn, btn_weapon } = this.ui;
    return [
      [btn_defen, groups.armour],
      [btn_adorn, groups.jewellery],
      [btn_weapon, groups.weapons],
    ] as const;
  }

  private choose(group: Group, level = 0): void {
    this.group = group;
    this.chosen = level;
    this.redraw();
  }
}
