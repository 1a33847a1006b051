import { EnergyStoneUnlockViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneUnlockView';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { showGains } from '../../Common/growth/showGains';
import { canPay, isShort } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { EnergyStoneModel } from '../EnergyStoneModel';
import { holeCount, holePrice, partOf } from '../stoneRules';
import { HolePage } from './HolePage';

/** Opens the holes of a hero. */
export class EnergyStoneUnlockView extends HolePage<EnergyStoneUnlockViewLayout> {
  static readonly _name = 'EnergyStoneUnlockView';
  static readonly layout = EnergyStoneUnlockViewLayout;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_unlock } = this.ui;
    btn_unlock.on('click', () => void this.press(btn_unlock, () => this.unlock()), this);
  }

  protected override heroDot(hid: number): boolean {
    return m.energystone_m.redDotUnlock(hid);
  }

  protected override onSelect(hole: number): void {
    if (this.openHole(hole)) tell('孔位已经开启');
    else {
      this.hole = hole;
      this.redraw();
    }
  }

  protected override draw(): void {
    const { ui, holes } = this;
    if (!this.hole || this.openHole(this.hole)) {
      const all = Array.from({ length: holeCount }, (_, i) => i + 1);
      this.hole = all.find((hole) => !this.openHole(hole)) ?? 0;
    }
    this.drawHoles();
    const price = holePrice(m.st, holes.length);
    const open = { name: '已开孔位', now: String(holes.length) };
    const chosen = [
      { name: '选中的孔', now: this.hole === 1 ? '中间' : `外圈第${this.hole - 1}个` },
      { name: '可以放入', now: namesFor(partOf(this.hole)) },
    ];
    showGains(ui.gains, [], [], price ? [{ ...open, next: String(holes.length + 1) }, ...chosen] : [open]);
    showPrice(ui.list, price ?? []);
    Object.assign(ui.btn_unlock, { label: price ? '解  锁' : '全部解锁', disabled: !price });
    ui.btn_unlock.data = { dot: canPay(price) };
  }

  private async unlock(): Promise<Answer<unknown> | undefined> {
    const { hid, hole } = this;
    if (!hole || isShort(holePrice(m.st, this.holes.length) ?? [])) return undefined;
    return EnergyStoneModel.reqUnlock(hid, hole);
  }
}

/** What the stones are called that fit into a kind of hole, without their elements. */
function namesFor(part: number | undefined): string {
  const rows = [...m.st.table.cfg_energystone.rows.values()].filter((row) => row.part === part);
  const names = new Map(rows.map(({ id, subclass }) => [subclass, m.st.GetItemName(id)?.slice(2)]));
  return [...names.values()].join(' ');
}
