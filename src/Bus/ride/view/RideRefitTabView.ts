import { set } from '#engine';
import { RideRefitTabViewLayout } from '#layouts/Scenes/Ride/RideRefitTabView';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { Toast } from '#src/core/utils/Toast';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { IT_rideRefit } from '#tables';
import { HeroPage } from '../../Common/pages/HeroPage';
import { showRules } from '../../Common/pages/showRules';
import { canPay } from '../../Common/prices/purse';
import { showPrice } from '../../Common/prices/showPrice';
import { parts, refitLadder } from '../ladders';
import { partNames } from '../partNames';
import { RideDescDialog } from './RideDescDialog';

const arrows = { open: 'uiRes/ride/zj_a08.png', closed: 'uiRes/ride/zj_a09.png' };

/** The eight parts that a hero refits, each of which waits for the one before. */
export class RideRefitTabView extends HeroPage<RideRefitTabViewLayout> {
  static readonly _name = 'RideRefitTabView';
  static readonly layout = RideRefitTabViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [
    m.ride_m.model.refits.changed,
    m.ride_m.model.rides.changed,
    m.bag_m.item_num_change,
  ];
  /** The chosen part, from 1; 0 leaves the choice to the page. */
  private part = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { btn_refit, refitDialog, rule_tips } = this.ui;
    for (const [i, cell] of this.cells.entries()) {
      cell.on('click', () => this.choosePart(i + 1), this);
    }
    btn_refit.on('click', () => void this.climb(btn_refit, () => this.refit()), this);
    refitDialog.on('click', () => void openWith(RideDescDialog, this.hid), this);
    rule_tips.on('click', () => showRules(Language.RIDE_RULE, Language.RIDE_RULE_DES_3), this);
  }

  override afterShow(): void {
    this.part = 0;
    super.afterShow();
    const dot = (hid: number): boolean => m.ride_m.isHeroReady(hid);
    void this.showHeads(this.ui.role_box, dot, m.role_m.getAllHeroids()?.[0]);
  }

  protected override load() {
    const { rides, refits } = m.ride_m.model;
    return [rides.load(), refits.load()];
  }

  protected override choose(hid: number): void {
    this.part = 0;
    super.choose(hid);
  }

  protected override draw(): void {
    const { ui, hid } = this;
    const rows = parts.map((part) => m.ride_m.refitOf(hid, part));
    this.part ||= parts.find((part) => m.ride_m.isPartReady(hid, part)) ?? 1;
    const row = rows[this.part - 1];
    if (!row) return;
    for (const [i, cell] of this.cells.entries()) cell.data = this.cellOf(i + 1, rows[i]?.lv ?? 0);
    for (const [i, arrow] of this.arrows.entries()) {
      const [before, after] = [rows[i], rows[i + 1]];
      const isOpen = before && after && before.lv > 0 && m.ride_m.isPreviousReady(hid, after);
      arrow.skin = isOpen ? arrows.open : arrows.closed;
    }
    this.drawPart(row);
    ui.img_dot.visible = m.ride_m.isPartReady(hid, this.part);
  }

  private get cells() {
    const { ui } = this;
    return [
      ui.panel_item0,
      ui.panel_item1,
      ui.panel_item2,
      ui.panel_item3,
      ui.panel_item4,
      ui.panel_item5,
      ui.panel_item6,
      ui.panel_item7,
    ];
  }

  private get arrows() {
    const { img_line1, img_line2, img_line3, img_line4, img_line5, img_line6, img_line7 } = this.ui;
    return [img_line1, img_line2, img_line3, img_line4, img_line5, img_line6, img_line7];
  }

  private cellOf(part: number, level: number) {
    const isOff = part > 1 && level === 0;
    return {
      bg: { grey: isOff },
      icon: { grey: isOff },
      name: { text: `${partNames[part - 1]}\n ${level}/60`, alpha: isOff ? 0.6 : 1 },
      select: part === this.part,
      img_dot: m.ride_m.isPartReady(this.hid, part),
    };
  }

  private drawPart(row: IT_rideRefit): void {
    const { ui } = this;
    const { next, gives, gains, price } = refitLadder.at(m.st, row.ride_refit_lv);
    ui.list_attr.fill(
      gives.map(([id, value], i) => {
        const more = (gains[i]?.[1] ?? value) - value;
        const name = m.st.getRoleSumAttr(id)?.display_name ?? '';
        return { curAttr: `${name} + ${value}`, nextAdd: more ? `(+${more})` : '' };
      }),
    );
    showPrice(ui.list_cost, price, { enough: Colors.GAIN });
    const missing = next ? this.missing(row) : '';
    set(ui.label_needRide, { text: missing, visible: missing !== '' });
    ui.lab_cost.visible = ui.btn_refit.visible = next !== undefined;
    ui.label_tipLv_tips.visible = !next;
  }

  /** What keeps a part from its next step, beside the price. */
  private missing(row: IT_rideRefit): string {
    const { previous_lv_limit, num_limit } = row;
    if (!m.ride_m.isPreviousReady(this.hid, row)) return `上个部位需要改装至${previous_lv_limit}等级`;
    const mounts = num_limit - m.ride_m.ActiveRideNum;
    return mounts > 0 ? `您还需要激活${mounts}个座驾` : '';
  }

  private choosePart(part: number): void {
    this.part = part;
    this.redraw();
  }

  private async refit(): Promise<Answer<unknown> | undefined> {
    const { hid } = this;
    const row = m.ride_m.refitOf(hid, this.part);
    const missing = row && (canPay(row.item_cost) ? this.missing(row) : '道具不足！');
    if (missing) Toast.Show(missing);
    if (!row || missing) return undefined;
    const answer = await m.ride_m.model.sendPartRefit(hid, this.part);
    if (answer.ok && hid === this.hid) this.choosePart(0);
    return answer;
  }
}
