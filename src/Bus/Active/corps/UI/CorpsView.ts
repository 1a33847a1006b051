/*
 * Shows the ranking of the corps, with one tab for each count and a list of tiers with their
 * awards. The standing is loaded by `Corps` before the page shows; `draw` then picks a tab if none
 * is selected, paints the tabs and fills the list. The selected index ties the parts together: the
 * texts, the awards in each cell and the time left are all looked up by it. Choosing a tab
 * therefore only has to redraw.
 */
import { CorpsViewLayout } from '#layouts/Scenes/Corps/CorpsView';
import { ResConfig } from '#src/Config/ResConfig';
import { corpsCounts } from '#src/Const/corpsCounts';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { ServerTime } from '#src/Sys/ServerTime';
import { showHMS2 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { rowWidth } from '../../../Common/goods/showRewards';
import { tellOnTap } from '../../../Common/goods/tellOnTap';
import { itemThing, type Thing } from '../../../Common/goods/things';
import { LiveView } from '../../../Common/pages/LiveView';
import { showRules } from '../../../Common/pages/showRules';
import { surpassed } from '../../../Common/people/surpassed';
import { tierOf, tiersOf } from '../tiers';

/** Where a tier's label stands: alone, and before the leader's name. */
const [alone, beforeName] = [301, 212];

/** How far all squads have come, and what each of the three counts brings. */
export class CorpsView extends LiveView<CorpsViewLayout> {
  static readonly _name = 'CorpsView';
  static readonly layout = CorpsViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.goods];
  override layerType = LayerType.UseCommonTabViewLayer;
  /**
   * Read when the page is made, so `m.active_m` has to exist by then.
   */
  protected override readonly follows = [m.active_m.corps.standing.changed];
  /**
   * Worked out once for each page, in the order of `corpsCounts`; the same index also picks the
   * entry of `campaign_info`.
   */
  private readonly tiers = corpsCounts.map(({ activity }) => tiersOf(m.st, activity));

  static get data() {
    return m.active_m.corps.standing.value;
  }

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { tab, list, btn_go, helpBtn } = this.ui;
    tab.selectEnable = true;
    tab.selectHandler = () => {
      this.ui.list.scrollBar.value = 0;
      this.redraw();
    };
    // The awards depend on the selected tab as well as on the row, so they are looked up anew
    // whenever a cell is rendered.
    list.renderHandler = (cell, index) => {
      const things = this.thingsOf(index);
      const awards = cell.getChildByName('list');
      awards.fill(things.map(({ frame, skin: icon, num }) => ({ frame, icon, num })));
      awards.width = rowWidth(awards, things.length);
      tellOnTap(awards, things);
    };
    btn_go.on('click', goOn, this);
    helpBtn.on('click', () => showRules(Language.CORPS_RULE, Language.CORPS_RULE_DES_1), this);
  }

  override afterShow(): void {
    super.afterShow();
    ServerTime.on(this.showTime, this);
  }

  override afterHide(): void {
    ServerTime.off(this.showTime, this);
    // `draw` picks a count only while none is selected; a selection that stayed would be kept at
    // the next opening.
    this.ui.tab.clearSelection();
    super.afterHide();
  }

  protected override draw(): void {
    const { tab } = this.ui;
    if (tab.selectedIndex < 0) {
      // The first count with time left: for 0, 3700 and 9000 seconds that is index 1.
      tab.selectedIndex = corpsCounts.findIndex((_, count) => m.active_m.corps.standing.left(count) > 0);
    }
    const selected = tab.selectedIndex;
    // Filled on every draw, because the background depends on which tab is selected.
    tab.fill(
      corpsCounts.map(({ day }, count) => ({
        title: `${day}日奖励`,
        bg: `uiRes/common2/ty_btn_paging${count === selected ? '' : '2'}.png`,
      })),
    );
    this.drawCount(selected);
  }

  private drawCount(count: number): void {
    const { ui } = this;
    const info = CorpsView.data?.campaign_info[count];
    const tiers = this.tiers[count];
    if (!info || !tiers) return;
    const { rank, role_name, state } = info;
    // First place is told by name, not by rank: the leader of the count must be called like the
    // squad's first role.
    const isFirst = m.role_m.getRoleByIndex(0)?.h_name === role_name;
    const place = isFirst ? '第一名' : `超过${surpassed(rank).toFixed(2)}%`;
    ui.my_rank.text = state === 0 ? '未参加' : place;
    ui.account.text = `${corpsCounts[count]?.day}日结算`;
    this.showTime();
    // State 0 means that the player takes no part; -1 equals no index, so no tier is marked.
    const own = state === 0 ? -1 : tierOf(tiers, isFirst, rank);
    ui.list.fill(
      tiers.map(({ award_name, icon_path }, index) => {
        // Only the top tier can carry the leader's name. Without one its label stands at 301 like
        // the others, not at 212.
        const name = index === 0 ? role_name : '';
        return {
          rank: { text: award_name, x: name ? beforeName : alone },
          name: { text: name, visible: name !== '' },
          icon: icon_path,
          mine: index === own,
        };
      }),
    );
  }

  /** What a tier of the selected count brings. */
  private thingsOf(place: number): Thing[] {
    // The first number of the tier's first award is the drop whose items are listed; without items
    // the row stays empty.
    const drop = this.tiers[this.ui.tab.selectedIndex]?.[place]?.awards[0]?.[0];
    return (m.st.getGiftAllItemsAndGenes(drop).items ?? []).flatMap(itemThing);
  }

  private showTime(): void {
    // Also runs between draws, through `ServerTime`, so it looks up the selected count itself.
    const left = m.active_m.corps.standing.left(this.ui.tab.selectedIndex);
    this.ui.time.text = left > 0 ? `剩余时间：${showHMS2(left)}` : '活动已结束';
  }
}

/** Leads to the fights of the main line. */
function goOn(): void {
  m.common_tab.hideETabView();
  void m.battle_m.showMatchUI();
}
