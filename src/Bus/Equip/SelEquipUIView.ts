import { SelEquipViewLayout } from '#layouts/Scenes/equip/SelEquipView';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { PagedGrid } from '../Common/PagedGrid';
import { PopupView } from '../Common/PopupView';
import { showWays } from '../Common/showWays';
import { equipItemType, equipItemTypeStr } from './equipItemType';
import { equipFuncBtn, openPieceTip } from './gearTips';

const better = 'uiRes/headicon/ty_arrow_up.png';
const worse = 'uiRes/headicon/ty_arrow_down.png';

/** Rows of `cfg_general` that tell where there is more for a slot: of clothes, of weapons and jewellery. */
const clothes = 51;
const others = 52;
const waysFor: { readonly [pos: number]: number } = {
  [equipItemType.pets]: 54,
  [equipItemType.armor]: 53,
  [equipItemType.helmet]: clothes,
  [equipItemType.clothes]: clothes,
  [equipItemType.boots]: clothes,
  [equipItemType.shoes]: clothes,
  [equipItemType.wrister]: clothes,
};

/** What the bag holds for a slot of the shown hero, to choose from; or where there is some. */
export class SelEquipUIView extends PopupView<SelEquipViewLayout> {
  static readonly _name = 'SelEquipUIView';
  static readonly layout = SelEquipViewLayout;
  protected override readonly follows = [m.bag_m.item_num_change];
  private pos = 0;
  private pages: ReturnType<typeof pagesOf> | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.pages = pagesOf(this.ui);
    this.pages.clickHandler = (index) => this.choose(index);
  }

  override onUpdateUI(pos: number): void {
    this.pos = pos;
    this.popup?.updateTitle(`选择${equipItemTypeStr[pos]}`);
    this.pages?.turnTo(0);
    this.redraw();
  }

  protected override draw(): void {
    const { pieces, pages, ui } = this;
    if (!this.pos || !pages) return;
    const worn = m.role_m.getRoleEquipBySlot(m.equip_m.getCurHId(), this.pos)?.score ?? 0;
    const records = pieces.map(({ base_id, score }) => {
      const { rare = 1, src = 'uiRes/headicon/head_icon.png' } = m.st.GetItemData(base_id) ?? {};
      return { frame: rareFrameSrc[rare] ?? '', skin: src, arrow: score > worn ? better : worse };
    });
    const { repeatX, repeatY } = ui.page;
    const room = repeatX * repeatY;
    // the last page is filled up with free places
    const free = (room - (records.length % room)) % room;
    pages.show([...records, ...Array.from({ length: free }, () => ({}))]);
    const isEmpty = pieces.length === 0;
    for (const part of [ui.list_panel, ui.scrollTips_box]) part.visible = !isEmpty;
    ui.box_gain.visible = isEmpty;
    if (isEmpty) this.showWays();
  }

  /** The best first; what has run out can't be worn. */
  private get pieces() {
    const pieces = m.bag_m.getBagEquipsByPart(this.pos) ?? [];
    return pieces.filter(({ id }) => !m.bag_m.isOverTime(id));
  }

  private showWays(): void {
    const [views = []] = m.st.generalCfgItem(waysFor[this.pos] ?? others)?.value2 ?? [];
    showWays(this.ui.list_access, views, () => this.onHide());
  }

  private choose(index: number): void {
    const piece = this.pieces[index];
    if (!piece) return;
    this.onHide();
    void openPieceTip(piece.id, piece.base_id, equipFuncBtn.unwear);
  }
}

const pagesOf = ({ list_panel, page, l_arrow, r_arrow }: SelEquipViewLayout) =>
  new PagedGrid(list_panel, page, [l_arrow, r_arrow]);
