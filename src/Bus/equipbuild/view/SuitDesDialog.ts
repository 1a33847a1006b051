import { EquipBuildExplainDialogLayout } from '#layouts/Scenes/equipbuild/EquipBuildExplainDialog';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import { showPrice } from '../../Common/prices/showPrice';
import { type SuitPiece, suits } from '../suits';
import { describeSet } from './describeSet';
import { EquipBuildMaxLvDialog } from './EquipBuildMaxLvDialog';
import { EquipPartTipDialog } from './EquipPartTipDialog';
import { PieceDialog, type Place } from './PieceDialog';
import { SuitUpgradeDialog } from './SuitUpgradeDialog';
import { SuitZeroUpgradeDialog } from './SuitZeroUpgradeDialog';
import { showTiers } from './showTiers';

/** Height from which the tiers scroll. */
const mostTiers = 440;
/** Room below what the window holds. */
const foot = 24;

export interface ShownPiece extends Place {
  /** Only to be read, above the window of a step: the piece as it is, or as the step makes it. */
  readonly only?: 'now' | 'next';
}

/** A piece of a suit: what is reached of its set, what the next piece brings, and the way to its next level. */
export class SuitDesDialog extends PieceDialog<EquipBuildExplainDialogLayout> {
  static readonly _name = 'SuitDesDialog';
  static readonly layout = EquipBuildExplainDialogLayout;
  override layerType = LayerType.PopUpUILayer;
  private only: ShownPiece['only'];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_upgrade, btn_split, column, box_content, main_box } = this.ui;
    btn_upgrade.on('click', () => void this.leadOn(() => this.openStep()), this);
    btn_split.on('click', () => void this.leadOn(() => openWith(EquipPartTipDialog, this.place)), this);
    const fit = (): void => {
      main_box.height = box_content.height = column.y + column.height + foot;
    };
    column.on('resize', fit, this);
  }

  override afterShow(): void {
    super.afterShow();
    m.battle_m.startBattleSignal.add(this.close, this);
  }

  override afterHide(): void {
    m.battle_m.startBattleSignal.remove(this.close, this);
    super.afterHide();
  }

  override onUpdateUI({ only, ...place }: ShownPiece): void {
    this.only = only;
    super.onUpdateUI(place);
  }

  protected override show(held: SuitPiece): void {
    const { ui, only } = this;
    const next = suits[this.place.suit].piece(m.st, held.id + 1);
    const isMade = held.level > 0;
    const shown = (isMade && only !== 'next' ? held : next) ?? held;
    this.showHead(shown, isMade);
    const set = describeSet(this.place.suit, this.pieces, shown);
    ui.txt_suitname.text = set?.title ?? '';
    ui.list_armer.fill(set?.parts ?? []);
    showTiers(ui.vbox_attr, set?.tiers ?? []);
    ui.vbox_attr.height = Math.min(ui.vbox_attr.vBox.height, mostTiers);
    ui.txt_next.text = set?.next ?? '';
    ui.txt_next.visible = Boolean(set?.next);
    ui.box_cost.visible = !only && next !== undefined;
    showPrice(ui.list_cost, held.price ?? [], { enough: Colors.GREEN });
    ui.btn_upgrade.visible = !only;
    ui.btn_split.visible = !only && isMade;
    ui.box_content.left = only ? (ui.main_box.width - ui.box_content.width) / 2 : 0;
  }

  private showHead({ name, icon, level, part }: SuitPiece, isMade: boolean): void {
    const { ui } = this;
    const frame = rareFrameSrc[level] ?? '';
    ui.head.skin = frame.replace('.png', '_bg.png');
    ui.bg.skin = frame;
    ui.icon.skin = icon;
    const missing = isMade ? '' : `<span color='${Colors.RED}'>(未获得)</span>`;
    ui.m_name.markup = escapeMarkup(name) + missing;
    ui.lv.text = `${level}阶套装`;
    ui.partName.text = `部位：${m.st.getLanguage(Language.EQU_PARTS).split(',')[part] ?? ''}`;
  }

  /** Makes room for the next window once that is there. */
  private async leadOn(open: () => Promise<void>): Promise<void> {
    await open();
    this.close();
  }

  private openStep(): Promise<void> {
    const { level = 0, price } = this.piece ?? {};
    if (level === 0) return openWith(SuitZeroUpgradeDialog, this.place);
    return openWith(price ? SuitUpgradeDialog : EquipBuildMaxLvDialog, this.place);
  }
}
