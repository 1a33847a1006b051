import { EnergyStoneInsertViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneInsertView';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { EnergyStoneModel } from '../EnergyStoneModel';
import { stoneGains } from '../stoneRules';
import { EnergyStoneCombinationView } from './EnergyStoneCombinationView';
import { EnergyStoneSelectView } from './EnergyStoneSelectView';
import { type Hole, HolePage } from './HolePage';
import { openStoneTip } from './stoneRecord';

/** The stones that a hero wears, and what they give together. */
export class EnergyStoneInsertView extends HolePage<EnergyStoneInsertViewLayout> {
  static readonly _name = 'EnergyStoneInsertView';
  static readonly layout = EnergyStoneInsertViewLayout;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.all_reward.on('click', () => openWith(EnergyStoneCombinationView, this.hid), this);
  }

  protected override heroDot(hid: number): boolean {
    return m.energystone_m.redDotInsert(hid);
  }

  protected override holeDot({ id, hole_id }: Hole): boolean {
    return id === 0 && m.energystone_m.stonesFor(this.hid, hole_id).length > 0;
  }

  protected override draw(): void {
    this.drawHoles();
    const totals = this.totals();
    this.ui.list.fill(
      [...totals].map(([id, sum]) => ({
        attr_name: `${m.st.getRoleSumAttr(id)?.display_name ?? ''}：`,
        attr_num: String(sum),
      })),
    );
    this.ui.rating.text = String([...totals.values()].reduce((sum, value) => sum + value, 0));
  }

  protected override onSelect(place: number): void {
    const hole = this.openHole(place);
    if (!hole) {
      void m.common_tips.showTipsDialog({
        content: '是否前往解锁界面',
        sureBtn: { btnName: '前往解锁', cb: () => void m.energystone_m.showPage('EnergyStoneUnlockView') },
        cancelBtn: {},
      });
      return;
    }
    this.hole = place;
    this.redraw();
    if (hole.item_id) this.showStone(hole);
    else this.pick(hole);
  }

  /** What the hero has by his stones; what was added to last stands last. */
  private totals(): Map<number, number> {
    const totals = new Map<number, number>();
    const worn = m.energystone_m.getEnergyEquipDataByHid(this.hid);
    for (const [id, value] of worn ? stoneGains(m.st, worn) : []) {
      const sum = (totals.get(id) ?? 0) + value;
      totals.delete(id);
      totals.set(id, sum);
    }
    return totals;
  }

  private showStone(hole: Hole): void {
    const { item_id, strong_lv, hole_id } = hole;
    const { hid } = this;
    const remove = () => this.press(this.boxOf(hole_id), () => EnergyStoneModel.reqRemove(hid, hole_id));
    void openStoneTip(
      item_id,
      [
        ['替 换', () => this.pick(hole)],
        ['强 化', () => m.energystone_m.showPage('EnergyStoneIntensifyView')],
        ['卸 下', remove],
      ],
      strong_lv + 1,
      m.energystone_m.getEnergyCombinBySelect(item_id, hid).length,
    );
  }

  private pick({ hole_id }: Hole): void {
    void openWith(EnergyStoneSelectView, { hid: this.hid, hole: hole_id });
  }
}
