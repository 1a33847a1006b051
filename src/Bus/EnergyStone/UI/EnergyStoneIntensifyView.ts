import { EnergyStoneIntensifyViewLayout } from '#layouts/Scenes/EnergyStone/EnergyStoneIntensifyView';
import { UE } from '#src/Const/UE';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { isShort } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { EnergyStoneModel } from '../EnergyStoneModel';
import { levelPrice, stoneLadder } from '../stoneRules';
import { type Hole, HolePage, signs } from './HolePage';

const full = '已满级';

/** Strengthens the holes of a hero, one at a time. */
export class EnergyStoneIntensifyView extends HolePage<EnergyStoneIntensifyViewLayout> {
  static readonly _name = 'EnergyStoneIntensifyView';
  static readonly layout = EnergyStoneIntensifyViewLayout;
  /** Nothing can be done with a hole that has no stone. */
  protected override readonly freeSign = signs.shut;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_strong } = this.ui;
    btn_strong.on('click', () => void this.climb(btn_strong, () => this.strengthen()), this);
  }

  override afterHide(): void {
    m.ueMgr.hide(UE.UE_FORGE_MAIN_LEVEL_UP, this.boxOf(this.hole));
    super.afterHide();
  }

  protected override heroDot(hid: number): boolean {
    return m.energystone_m.redDotIntensify(hid);
  }

  protected override holeDot(hole: Hole): boolean {
    return m.energystone_m.canStrengthen(hole);
  }

  protected override onSelect(place: number): void {
    if (!this.openHole(place)?.item_id) return;
    this.hole = place;
    this.redraw();
  }

  protected override draw(): void {
    const { ui } = this;
    if (!this.openHole(this.hole)?.item_id) {
      const filled = this.holes.filter(({ item_id }) => item_id).map(({ hole_id }) => hole_id);
      this.hole = filled.length > 0 ? Math.min(...filled) : 0;
    }
    this.drawHoles();
    const hole = this.openHole(this.hole);
    ui.levels.visible = hole !== undefined;
    ui.no_stone.visible = !hole;
    if (hole) this.drawLevel(hole);
    else {
      showPrice(ui.list, []);
      Object.assign(ui.btn_strong, { label: '强  化', disabled: false });
      ui.btn_dot.visible = false;
    }
  }

  private drawLevel(hole: Hole): void {
    const { ui } = this;
    const level = hole.strong_lv + 1;
    const { now, next, gives, gains } = stoneLadder.at(m.st, level);
    const isFull = level >= (m.energystone_m.getESInfoById(hole.item_id)?.lv_limit ?? 0);
    ui.now_lv.text = String(level);
    ui.next_lv.text = isFull ? full : next ? String(level + 1) : '';
    ui.list_attr.fill(
      gives.map(([id, value], i) => ({
        attr1: `${m.st.getRoleSumAttr(id)?.display_name ?? ''}：+${value}`,
        attr2: isFull ? full : next ? String(gains[i]?.[1] ?? '') : '',
      })),
    );
    showPrice(ui.list, now?.cost ?? []);
    Object.assign(ui.btn_strong, { label: isFull ? full : '强  化', disabled: isFull });
    ui.btn_dot.visible = this.holeDot(hole);
  }

  private async strengthen(): Promise<Answer<unknown> | undefined> {
    const { hid } = this;
    const hole = this.openHole(this.hole);
    if (!hole) {
      refuse('请选择要强化的插槽');
      return undefined;
    }
    if (isShort(levelPrice(m.st, hole) ?? [])) return undefined;
    const answer = await EnergyStoneModel.reqStrong(hid, hole.hole_id);
    if (answer.ok && this.isShow() && this.hid === hid) {
      m.ueMgr.show(UE.UE_FORGE_MAIN_LEVEL_UP, this.boxOf(hole.hole_id));
    }
    return answer;
  }
}
