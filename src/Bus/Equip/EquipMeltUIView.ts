import type { Node } from '#engine';
import { EquipMeltViewLayout } from '#layouts/Scenes/Bag/EquipMeltView';
import type { vorlane_pt } from '#messages';
import { ResConfig } from '#src/Config/ResConfig';
import { Language } from '#src/Const/Language';
import { rareFrameSrc } from '#src/Const/rareFrameSrc';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { returnAttrValItem } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { sortItems } from '../Common/goods/itemOrder';
import { PagedGrid } from '../Common/pages/PagedGrid';
import { PopupView } from '../Common/pages/PopupView';
import { showRules } from '../Common/pages/showRules';

const { atlas } = ResConfig.engineUIRes;
const freePlace = { frame: 'uiRes/common2/ui_cell_empty.png', skin: '', dot: false };

/** Takes gear that nobody needs, for attributes that stay. All of it is ticked until the player keeps a piece. */
export class EquipMeltUIView extends PopupView<EquipMeltViewLayout> {
  static readonly _name = 'EquipMeltUIView';
  static readonly layout = EquipMeltViewLayout;
  static readonly ress = [atlas.goods, atlas.headicon];
  protected override readonly follows = [m.equip_m.furnace.changed];
  private grid: PagedGrid<Node, object> | undefined;
  /** What the furnace would take, the best first. */
  private pieces: readonly vorlane_pt.Pt_GoodsList[] = [];
  /** What the player has taken the tick from. */
  private readonly kept = new Set<number>();

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { list_panel, goodsList, l_arrow, r_arrow, goback, melt_sure, melt_rule } = this.ui;
    this.grid = new PagedGrid<Node, object>(list_panel, goodsList, [l_arrow, r_arrow]);
    this.grid.clickHandler = (index) => this.toggle(index);
    goback.on('click', this.onHide, this);
    melt_sure.on('click', () => this.press(melt_sure, () => this.melt()), this);
    melt_rule.on('click', () => showRules(Language.RECYCLE_RULE, Language.RECYCLE_RULED_DES_1), this);
  }

  override afterShow(): void {
    super.afterShow();
    this.beginAnew();
  }

  protected override load() {
    return m.equip_m.furnace.load();
  }

  protected override draw(): void {
    const offered = m.equip_m.furnace.value?.item_list ?? [];
    const known = new Map(offered.map((piece) => [piece.id, piece]));
    const keysOf = (id: number) => m.st.GetItemSort(known.get(id)?.item_id) ?? [0, 0];
    this.pieces = sortItems([...known.keys()], keysOf).flatMap((id) => known.get(id) ?? []);
    this.ui.nothing.visible = m.equip_m.furnace.value?.item_list.length === 0;
    this.drawChoice();
  }

  /** Pieces that were kept have a tick again once the others are gone. */
  private async melt(): Promise<Answer<unknown> | undefined> {
    const answer = await m.equip_m.EquipMelt(this.chosen);
    if (answer?.ok) this.beginAnew();
    return answer;
  }

  private beginAnew(): void {
    this.kept.clear();
    this.grid?.turnTo(0);
  }

  private get chosen(): vorlane_pt.Pt_GoodsList[] {
    return this.pieces.filter(({ id }) => !this.kept.has(id));
  }

  private toggle(index: number): void {
    const piece = this.pieces[index];
    if (!piece) return;
    if (!this.kept.delete(piece.id)) this.kept.add(piece.id);
    this.drawChoice();
  }

  /** Shows the pieces, and what those with a tick would give. */
  private drawChoice(): void {
    const cells = this.pieces.map(({ id, item_id }) => {
      const { rare = 1, src = 'uiRes/headicon/head_icon.png' } = m.st.GetItemData(item_id) ?? {};
      return { frame: rareFrameSrc[rare], skin: src, dot: !this.kept.has(id) };
    });
    const perPage = this.ui.goodsList.repeatX * this.ui.goodsList.repeatY;
    const places = perPage * Math.max(1, Math.ceil(cells.length / perPage));
    this.grid?.show([...cells, ...Array<object>(places - cells.length).fill(freePlace)]);
    this.drawHeat(
      this.chosen.reduce((sum, { item_id }) => sum + (m.st.getEquipItem(item_id)?.melting ?? 0), 0),
    );
  }

  private drawHeat(gain: number): void {
    const { melting_lvl = 1, melting_exp = 0 } = m.equip_m.furnace.value ?? {};
    const { melting = 0, attribute_melting = [] } = m.st.getMeltItem(melting_lvl) ?? {};
    const { melt_lvl, cur_percent, melt_progress, curBar, addBar, addExpNum, add_rank, melt_attr_list } =
      this.ui;
    // at the top there is nothing left to gain
    const isTop = melting === 0;
    const after = melting_exp + gain;
    const widthOf = (experience: number): number =>
      (melt_progress.width - 4) * (isTop ? 1 : Math.min(1, experience / melting));
    melt_lvl.text = `等级：${melting_lvl}`;
    cur_percent.text = isTop ? 'MAX' : `${melting_exp}/${melting}`;
    curBar.width = widthOf(melting_exp);
    addBar.width = widthOf(after);
    addExpNum.text = `本次回收值：${isTop ? 0 : gain}`;
    add_rank.visible = !isTop && after >= melting;
    add_rank.text = `+${m.st.getAddRank(melting_lvl, after)}`;
    melt_attr_list.fill(
      attribute_melting.map(([id, value]) => {
        const { name, val = '' } = returnAttrValItem(id, value);
        return { name, val: `+${val}` };
      }),
    );
  }
}
