import { SelEquipViewLayout } from '#layouts/Scenes/equip/SelEquipView';
import { Colors } from '#src/Const/Colors';
import { equipItemType, equipItemTypeStr } from '#src/Const/equipItemType';
import { General } from '#src/Const/General';
import { QualityColor } from '#src/Const/QualityColor';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import { PagedGrid } from '../Common/pages/PagedGrid';
import { PopupView } from '../Common/pages/PopupView';
import { showWays } from '../Common/prices/showWays';
import { equipFuncBtn, openPieceTip } from './gearTips';

const better = 'uiRes/headicon/ty_arrow_up.png';
const worse = 'uiRes/headicon/ty_arrow_down.png';

/** Where there is more for a slot; weapons and jewellery come from the same places. */
const waysFor: { readonly [pos: number]: number } = {
  [equipItemType.pets]: General.petWays,
  [equipItemType.armor]: General.mechaWays,
  [equipItemType.helmet]: General.clothesWays,
  [equipItemType.clothes]: General.clothesWays,
  [equipItemType.boots]: General.clothesWays,
  [equipItemType.shoes]: General.clothesWays,
  [equipItemType.wrister]: General.clothesWays,
};

/** What the bag holds for a slot of the shown hero, to choose from, and where there is more. */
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
    const worn = m.role_m.getRoleEquipBySlot(m.equip_m.getCurHId(), this.pos);
    const score = worn?.score ?? 0;
    const now = { selectImg: true, more: { text: '穿戴中', color: Colors.ORANGE } };
    ui.worn.fill(worn ? [{ ...recordOf(worn.item_id, score), ...now }] : []);
    pages.show(
      pieces.map((piece) => ({ ...recordOf(piece.base_id, piece.score), ...gain(piece.score - score) })),
    );
    const isEmpty = pieces.length === 0;
    for (const part of [ui.list_panel, ui.scrollTips_box]) part.visible = !isEmpty;
    ui.nothing.visible = isEmpty;
    this.showWays();
  }

  /** The best first; what has run out can't be worn. */
  private get pieces() {
    const pieces = m.bag_m.getBagEquipsByPart(this.pos) ?? [];
    return pieces.filter(({ id }) => !m.bag_m.isOverTime(id));
  }

  private showWays(): void {
    const [views = []] = m.st.generalCfgItem(waysFor[this.pos] ?? General.weaponWays)?.value2 ?? [];
    this.ui.box_gain.visible = views.length > 0;
    showWays(this.ui.list_access, views, () => this.onHide());
  }

  private choose(index: number): void {
    const piece = this.pieces[index];
    if (!piece) return;
    this.onHide();
    void openPieceTip(piece.id, piece.base_id, equipFuncBtn.unwear);
  }
}

/** A piece with what one compares. */
function recordOf(id: number, score: number) {
  const { name = '', rare = 1, src = 'uiRes/headicon/head_icon.png' } = m.st.GetItemData(id) ?? {};
  const level = m.st.GetRoleRankData(m.st.getEquipItem(id)?.equip_lvl);
  return {
    frame: rareFrameSrc[rare] ?? '',
    skin: src,
    name: { text: name, color: QualityColor[rare] ?? Colors.WHITE },
    level: level ? `${level.name}${level.rank_lvl}级` : '',
    score: `评分 ${score}`,
  };
}

/** How much better a piece is than the one that is worn. */
function gain(more: number) {
  if (more === 0) return { more: { text: '持平', color: Colors.GRAY } };
  const [arrow, color] = more > 0 ? [better, Colors.GREEN] : [worse, Colors.RED];
  return { arrow, more: { text: String(Math.abs(more)), color } };
}

const pagesOf = ({ list_panel, page, l_arrow, r_arrow }: SelEquipViewLayout) =>
  new PagedGrid(list_panel, page, [l_arrow, r_arrow]);
