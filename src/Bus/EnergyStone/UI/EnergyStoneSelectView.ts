import { EnergyStoneSelectViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneSelectView';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { PopupView } from '../../Common/pages/PopupView';
import { EnergyStoneModel } from '../EnergyStoneModel';
import { openStoneTip, padded, type Stone, stonePictures, stoneRecord } from './stoneRecord';

/** A hole of a hero, from 1 on. */
interface Target {
  readonly hid: number;
  readonly hole: number;
}

const places = 90;

/** The stones of the bag that may go into a hole. */
export class EnergyStoneSelectView extends PopupView<EnergyStoneSelectViewLayout> {
  static readonly _name = 'EnergyStoneSelectView';
  static readonly layout = EnergyStoneSelectViewLayout;
  static readonly ress = [stonePictures];
  protected override readonly follows = [m.energystone_m.bag.changed];
  private target: Target = { hid: 0, hole: 0 };

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.list.pointerHandler = ({ kind }, index) => {
      const stone = this.stones[index];
      if (kind === 'click' && stone) this.showStone(stone);
    };
  }

  override onUpdateUI(target: Target): void {
    this.target = target;
    this.ui.list.scrollBar.value = 0;
    this.redraw();
  }

  protected override load() {
    return m.energystone_m.load();
  }

  protected override draw(): void {
    this.ui.list.fill(padded(this.stones, places).map(stoneRecord));
  }

  private get stones(): Stone[] {
    return m.energystone_m.stonesFor(this.target.hid, this.target.hole);
  }

  private showStone({ id, item_id }: Stone): void {
    const { hid, hole } = this.target;
    const worn = m.energystone_m.getEnergyEquipDataByHid(hid)?.stone_list;
    const isFree = !worn?.find(({ hole_id }) => hole_id === hole)?.id;
    const put = async (): Promise<Answer<unknown>> => {
      const answer = await (isFree ? EnergyStoneModel.reqAbsorb : EnergyStoneModel.reqChange)(id, hid, hole);
      if (answer.ok) this.onHide();
      return answer;
    };
    void openStoneTip(item_id, [[isFree ? '吸 收' : '替 换', () => this.press(this.ui.list, put)]]);
  }
}
