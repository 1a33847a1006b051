import { Hangouts_PopupLayout } from '#layouts/Scenes/Hangouts/Hangouts_Popup';
import type { vorlane_pt } from '#messages';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { EffectUtil } from '#src/Torv/TorvCore/utils/EffectUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { showHMS3 } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { BattleDataStat } from '../../Battle/MainBattle/UI/BattleDataStat';
import { enterResult } from '../../Common/fights/enterResult';
import { showRewards } from '../../Common/goods/showRewards';
import { busy } from '../../Common/touch/busy';
import { countOn } from '../../Common/touch/countOn';
import { stopsAt } from '../stops';

/** What the popup shows. */
export const popupIndex = { victory: 2, defeat: 3, ranking: 4 } as const;

type Ranking = Pick<vorlane_pt.Sc_10380007, 'rank_list' | 'rank_id' | 'max_id'>;
type Content =
  | {
      readonly index: typeof popupIndex.victory;
      readonly data: { readonly id: number; readonly time: number; readonly exp: number };
    }
  | { readonly index: typeof popupIndex.defeat }
  | { readonly index: typeof popupIndex.ranking; readonly data: Ranking };

/** Kinds of how a result comes in. */
const [asVictory, asDefeat] = [1, 2];
/** Seconds after which a result closes by itself. */
const patience = 16;
/** What makes the squad stronger: screens. */
const ways = [390301, 390303, 390601];
/** Places of the confirm button: alone, and with another one. */
const [alone, beside] = [250, 119];
/** Heights of the ranking's best, of a row, and of the rest at least. */
const [bestHeight, rowHeight, restHeight] = [261, 56, 529];

/** What ends a fight of the lair, and who has come furthest. */
export class HangoutsPopup extends UIPanel<Hangouts_PopupLayout> {
  static readonly _name = 'HangoutsPopup';
  static readonly layout = Hangouts_PopupLayout;
  static readonly ress = ['res/atlas/uiRes/expDungeon.atlas', 'res/atlas/uiRes/arena.atlas'];
  override layerType = LayerType.PopUpUILayer;
  private onClose = (): void => {};

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    const next = () => m.hangouts_m.send_request_enter();
    ui.vicbtn_next.on('click', () => void busy(ui.vicbtn_next, next), this);
    for (const button of [ui.vicbtn_stat, ui.defbtn_stat]) button.on('click', this.popupStat, this);
    for (const way of [ui.vicbtn_confirm, ui.btn_confirm_def, ui.rankclose, ui.rankBg]) {
      way.on('click', this.onHide, this);
    }
  }

  override onUpdateUI(content: Content, onClose: () => void = () => {}): void {
    const { ui } = this;
    this.onClose = onClose;
    const isVictory = content.index === popupIndex.victory;
    const isDefeat = content.index === popupIndex.defeat;
    ui.visible = true;
    for (const node of [ui.bg_mask_vic, ui.bg_vic, ui.box_victory]) node.visible = isVictory;
    for (const node of [ui.bg_mask_def, ui.bg_def, ui.box_defeat]) node.visible = isDefeat;
    ui.box_ranking.visible = content.index === popupIndex.ranking;
    DateUtil.countdownClearAll(this);
    if (content.index === popupIndex.ranking) {
      this.showRank(content.data);
      return;
    }
    if (content.index === popupIndex.victory) this.showVictory(content.data);
    else this.showDefeat();
    const button = isVictory ? ui.vicbtn_confirm : ui.btn_confirm_def;
    countOn(this, button, m.st.getLanguage(Language.COM_CONFIRM), patience, () => this.onHide());
  }

  override afterHide(): void {
    super.afterHide();
    DateUtil.countdownClearAll(this);
    EffectUtil.remoreEff(this.ui.box_victory, asVictory);
    EffectUtil.remoreEff(this.ui.box_defeat, asDefeat);
    this.onClose();
  }

  private showVictory({ id, time, exp }: { id: number; time: number; exp: number }): void {
    const { ui } = this;
    const row = m.hangouts_m.rowOf(id);
    enterResult(ui.box_victory, ui.bg_vic, asVictory);
    showRewards(ui.list_reward, m.st.getGiftAllItemsAndGenes(row?.award_drop_id[0]));
    ui.challage_time.text = `挑战耗时: ${showHMS3(time)}`;
    ui.rewared_exp.text = `经验奖励: ${exp}`;
    ui.pass_name.text = `通关: ${row?.name ?? ''}${row?.instance_lv ?? ''}关`;
    ui.stops.fill(stopsAt((row?.instance_lv ?? 0) + 1));
    const hasNext = Boolean(row?.auto_challenge) && m.hangouts_m.rowOf(id + 1) !== undefined;
    ui.vicbtn_next.visible = hasNext;
    ui.vicbtn_confirm.x = hasNext ? beside : alone;
  }

  private showDefeat(): void {
    const { ui } = this;
    enterResult(ui.box_defeat, ui.bg_def, asDefeat);
    const screens = ways.flatMap((id) => m.st.getUIViewItem(id) ?? []);
    ui.list_lose.fill(screens.map(({ name, btnpath = '' }) => ({ name, icon: btnpath })));
    ui.list_lose.pointerHandler = ({ kind }, index) => {
      const screen = screens[index];
      if (kind === 'click' && screen) void m.hangouts_m.leaveFor(screen.id);
    };
  }

  private showRank({ rank_list, rank_id, max_id }: Ranking): void {
    const { ui } = this;
    const ranks = [...rank_list].sort((a, b) => a.rank_id - b.rank_id);
    const [best, rest] = [ranks.slice(0, 3), ranks.slice(3)];
    const top = best.length > 0 ? bestHeight : 0;
    ui.listtop.fill(
      best.map(({ rank_id: place, name, hero_id, config_id }) => ({
        bg: `uiRes/arena/lab_ranking_no${place}.png`,
        badge: `uiRes/arena/lab_ranking_no${place}_badge.png`,
        skin: m.st.GetHeroHeadRes(hero_id) ?? '',
        name,
        floor: floorName(config_id),
      })),
    );
    ui.list.fill(
      rest.map(({ rank_id: place, name, config_id }, i) => ({
        bg: { alpha: i % 2 ? 0 : 1 },
        rank: String(place),
        name,
        floor: floorName(config_id),
      })),
    );
    const height = Math.max(restHeight, rowHeight * rest.length);
    ui.listtop.height = top;
    ui.list.y = top;
    ui.list.height = height;
    ui.panelBox.height = top + height;
    ui.list_panel.scrollBar.value = 0;
    ui.my_ranking.text = rank_id > 0 ? `我的排名：${rank_id}` : '未上榜';
    const row = m.hangouts_m.rowOf(max_id);
    const [cleared = ''] = m.st.getLanguage(Language.HANGOUTS_UNLOCK).split(',');
    ui.my_clear.text = row ? `关卡：${format(cleared, row.name, row.instance_lv)}` : '还未通关过巢穴';
  }

  /** Who did how much; whoever closes that has seen the result too. */
  private popupStat(): void {
    DateUtil.countdownClearAll(this);
    this.ui.visible = false;
    void BattleDataStat.show(() => this.onHide());
  }
}

function floorName(id: number): string {
  const row = m.hangouts_m.rowOf(id);
  return row ? `${row.name}${row.instance_lv}关` : '';
}
