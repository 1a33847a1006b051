import type { Node } from '#engine';
import { EnergyStoneBagViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneBagView';
import { General } from '#src/Const/General';
import { LayerType } from '#src/Const/LayerType';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { LiveView } from '../../Common/pages/LiveView';
import { PagedGrid } from '../../Common/pages/PagedGrid';
import { EnergyStoneModel } from '../EnergyStoneModel';
import { EnergyStoneDecomView } from './EnergyStoneDecomView';
import { openStoneTip, padded, type Stone, stonePictures, stoneRecord } from './stoneRecord';

/** The stones that no hero wears. */
export class EnergyStoneBagView extends LiveView<EnergyStoneBagViewLayout> {
  static readonly _name = 'EnergyStoneBagView';
  static readonly layout = EnergyStoneBagViewLayout;
  static readonly ress = [stonePictures];
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.energystone_m.decomposed];
  private grid: PagedGrid<Node, object> | undefined;
  private stones: readonly Stone[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_panel, stones, page_list, btn_Decom } = this.ui;
    const grid = new PagedGrid<Node, object>(list_panel, stones);
    grid.clickHandler = (index) => {
      const stone = this.stones[index];
      if (stone) this.showStone(stone);
    };
    grid.dots = page_list;
    btn_Decom.on('click', () => m.uiMgr.showUI(EnergyStoneDecomView), this);
    this.grid = grid;
  }

  override afterShow(): void {
    super.afterShow();
    this.grid?.open();
  }

  /** Shows what was known at once, and what the answer tells: whoever has gone on by then meets no page of old. */
  protected override async load(): Promise<Answer<unknown>> {
    const answer = await m.energystone_m.bag.load();
    this.redraw();
    return answer;
  }

  /** Begins with the first page each time. */
  protected override draw(): void {
    const { ui, grid } = this;
    const room = m.st.generalCfg(General.stones) ?? 0;
    this.stones = m.energystone_m.bagData?.stone_list ?? [];
    grid?.show(padded(this.stones, room).slice(0, room).map(stoneRecord));
    grid?.turnTo(0);
    ui.bag_num.text = `背包容量：${this.stones.length}/${room}`;
  }

  private showStone({ id, item_id }: Stone): void {
    void openStoneTip(item_id, [
      ['吸 收', () => m.energystone_m.showPage('EnergyStoneInsertView')],
      ['分 解', () => this.press(this.ui.list_panel, () => EnergyStoneModel.reqDecom([id]))],
    ]);
  }
}
