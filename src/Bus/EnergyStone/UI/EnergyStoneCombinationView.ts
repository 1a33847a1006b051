import { EnergyStoneCombinationViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneCombinationView';
import { Colors } from '#src/Const/Colors';
import { QualityColor } from '#src/Const/QualityColor';
import type { IT_energystoneConbination } from '#tables';
import { PopupView } from '../../Common/pages/PopupView';
import { stonePictures } from './stoneRecord';

/** Letters of the sets, by quality from 1 on. */
const letters = ['B', 'A', 'S', 'SS', 'SSS'];
/** Height of a tier, and what the box has around them. */
const [tierHeight, edges] = [112, 37];

/** All sets of energy stones, and what those give that a hero wears. */
export class EnergyStoneCombinationView extends PopupView<EnergyStoneCombinationViewLayout> {
  static readonly _name = 'EnergyStoneCombinationView';
  static readonly layout = EnergyStoneCombinationViewLayout;
  static readonly ress = [stonePictures];
  private hid = 0;
  /** `type` of the sets that show. */
  private type = 1;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list, detailsBox } = this.ui;
    list.combox = detailsBox;
    list.judgeFunc = (index) => this.showDetails(index);
    list.updateHandler = () => this.redraw();
    list.renderHandler = (cell, index) => {
      const { worn } = this;
      const stones = this.sets[index]?.energystone_id ?? [];
      cell
        .getChildByName('list1')
        .fill(
          stones.map((item) => ({ icon: { skin: m.st.GetItemHeadIcon(item), grey: !worn.includes(item) } })),
        );
    };
    for (const [i, button] of this.buttons.entries()) button.on('click', () => this.showType(i + 1), this);
  }

  override onUpdateUI(hid: number): void {
    this.hid = hid;
    this.showType(1);
  }

  protected override draw(): void {
    const { list } = this.ui;
    list.fill(this.sets.map((set, index) => this.recordOf(set, index === list.selectedIndex)));
  }

  private get buttons() {
    const { combo1, combo2, combo3 } = this.ui;
    return [combo1, combo2, combo3];
  }

  private get sets(): IT_energystoneConbination[] {
    const all = [...m.st.table.cfg_energystoneConbination.rows.values()];
    return all.filter(({ type }) => type === this.type);
  }

  private get worn(): number[] {
    const holes = m.energystone_m.getEnergyEquipDataByHid(this.hid)?.stone_list ?? [];
    return holes.map(({ item_id }) => item_id);
  }

  /** The tier of a set that the hero has; 0 for none. */
  private levelOf(set: number): number {
    const sets = m.energystone_m.getEnergyEquipDataByHid(this.hid)?.combination_info ?? [];
    return sets.find(({ combination_id }) => combination_id === set)?.combination_lvl ?? 0;
  }

  private showType(type: number): void {
    const { list } = this.ui;
    this.type = type;
    for (const [i, button] of this.buttons.entries()) button.selected = i + 1 === type;
    list.clearSelection();
    list.scrollBar.value = 0;
    this.redraw();
  }

  private recordOf({ id, rare, name, energystone_id }: IT_energystoneConbination, isOpen: boolean) {
    const worn = this.worn.filter((item) => energystone_id.includes(item));
    const color = QualityColor[rare] ?? '';
    const isActive = this.levelOf(id) > 0;
    return {
      combo_lv: { text: letters[rare - 1] ?? '', color },
      combo_name: { text: name, color },
      combo_num: `${worn.length}/${energystone_id.length}`,
      combo_act: isActive
        ? { text: '(已激活)', color: Colors.GAIN }
        : { text: '(未激活)', color: Colors.LOSS },
      arrow: { scaleY: isOpen ? -1 : 1 },
    };
  }

  /** Fills the box that opens under a set. */
  private showDetails(index: number): boolean {
    const set = this.sets[index];
    if (!set) return true;
    const { list, attr_list } = this.ui;
    const level = this.levelOf(set.id);
    const tiers = m.energystone_m.getESCombinAllAttr(set.id);
    attr_list.height = tierHeight * tiers.length + attr_list.gapY * (tiers.length - 1);
    list.setComboxSize(list.width, attr_list.height + edges);
    const colorOf = (tier: number) => (level > tier ? Colors.GAIN : Colors.GRAY);
    attr_list.renderHandler = (cell, tier) => {
      const color = colorOf(tier);
      const [, attributes = []] = tiers[tier] ?? [];
      cell.getChildByName('attr_list1').fill(
        attributes.map(([id, value]) => ({
          attr_name1: { text: m.st.getRoleSumAttr(id)?.display_name ?? '', color },
          attr_num1: { text: String(value), color },
        })),
      );
    };
    attr_list.fill(
      tiers.map(([needed], tier) => ({ num_1: { text: `【${needed}个激活】`, color: colorOf(tier) } })),
    );
    return true;
  }
}
