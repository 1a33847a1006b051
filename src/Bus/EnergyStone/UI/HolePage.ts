import { type Node, realClock, set } from '#engine';
import type { vorlane_pt } from '#messages';
import { LayerType } from '#src/Const/LayerType';
import { HeroPage } from '../../Common/pages/HeroPage';
import { holeCount } from '../stoneRules';

export type Hole = vorlane_pt.Pt_embed_stone;

type Place = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/** What a layout has in it: `receiver` of the kit, and room for the squad's heads. */
type WithHoles = Node & Readonly<Record<'role_parent' | 'box10' | `box${Place}` | `wave${Place}`, Node>>;

const ring = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

/** ms in which light runs once around the ring. */
const round = 2400;

/** What stands in a hole without a stone. */
export const signs = {
  free: 'uiRes/common2/ty_icon_add.png',
  shut: 'uiRes/common2/ty_icon_lock.png',
} as const;

/** A page on which something is done with one of a hero's ten holes. */
export abstract class HolePage<L extends WithHoles> extends HeroPage<L> {
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.energystone_m.equip.changed,
    m.energystone_m.bag.changed,
    m.bag_m.item_num_change,
  ];
  /** The chosen hole, from 1 on; 0 while there is none. */
  protected hole = 0;
  protected readonly freeSign: string = signs.free;

  /** Whether something can be done here for a hero, and with one of his open holes. */
  protected abstract heroDot(hid: number): boolean;
  protected holeDot(_: Hole): boolean {
    return false;
  }
  /** A tap on a hole, open or not. */
  protected abstract onSelect(hole: number): void;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    for (let hole = 1; hole <= holeCount; hole++) {
      this.boxOf(hole).on('click', () => this.onSelect(hole), this);
    }
  }

  override afterShow(): void {
    this.hole = 0;
    super.afterShow();
    const dot = (hid: number): boolean => this.heroDot(hid);
    // from tab to tab the hero stays, as long as something is to be done for him
    const current = m.role_m.getCurHid() ?? 0;
    void this.showHeads(this.ui.role_parent, dot, dot(current) ? current : undefined);
  }

  override afterHide(): void {
    realClock.clear(this, this.hum);
    super.afterHide();
  }

  protected override load() {
    return m.energystone_m.load();
  }

  protected override choose(hid: number): void {
    if (hid !== this.hid) this.hole = 0;
    super.choose(hid);
  }

  /** What the hero has in his open holes. */
  protected get holes(): readonly Hole[] {
    return m.energystone_m.getEnergyEquipDataByHid(this.hid)?.stone_list ?? [];
  }

  /** An open hole; nothing for one that is shut. */
  protected openHole(hole: number): Hole | undefined {
    return this.holes.find(({ hole_id }) => hole_id === hole);
  }

  protected drawHoles(): void {
    for (let hole = 1; hole <= holeCount; hole++) this.boxOf(hole).data = this.recordOf(hole);
    // the wave runs from the second hole to the last, and back to where it began
    const isFull = (place: number): boolean => Boolean(this.openHole(place + 1)?.item_id);
    for (const place of ring) {
      const next = (place % ring.length) + 1;
      set(this.ui[`wave${place}`], { visible: isFull(place) && isFull(next), alpha: 1 });
    }
    // ten stones hum together
    if (this.openHole(1)?.item_id && ring.every(isFull)) realClock.everyFrame(this, this.hum);
    else realClock.clear(this, this.hum);
  }

  /** The first hole stands in the middle, the others around it. */
  protected boxOf(hole: number): Node {
    const place = ring[hole - 2];
    return place ? this.ui[`box${place}`] : this.ui.box10;
  }

  private hum(): void {
    for (const place of ring) {
      const turn = realClock.now / round - place / ring.length;
      this.ui[`wave${place}`].alpha = 0.65 + 0.35 * Math.cos(2 * Math.PI * turn);
    }
  }

  private recordOf(place: number) {
    const hole = this.openHole(place);
    const img_select = place === this.hole;
    const item = hole && m.energystone_m.getESInfoById(hole.item_id) && m.st.GetItemData(hole.item_id);
    if (!hole || !item) {
      const stone_islock = hole ? this.freeSign : signs.shut;
      return { stone_frame: { stone_islock }, img_select, red_dot: hole !== undefined && this.holeDot(hole) };
    }
    return {
      stone_frame: false,
      stone_icon: { visible: true, skin: item.src },
      stone_bg: true,
      stone_lv: { visible: true, text: `+${hole.strong_lv + 1}` },
      img_select,
      red_dot: this.holeDot(hole),
    };
  }
}
