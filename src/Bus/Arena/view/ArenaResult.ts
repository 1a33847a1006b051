import { circularOut, set, tween } from '#engine';
import type { ArenaPopupLayout } from '#layouts/Scenes/Arena/ArenaPopup';
import { Colors } from '#src/Const/Colors';
import { Language } from '#src/Const/Language';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { escapeMarkup } from '#src/Torv/TorvEngine/utils/escapeMarkup';
import { BattleDataStat } from '../../Battle/MainBattle/UI/BattleDataStat';
import { countOn } from '../../Common/touch/countOn';
import { beSeen } from '../../Common/touch/outlastTap';
import { VictoryPopWinComp } from '../../Common/VictoryPopWinComp';
import { badgeOf, tierOf } from '../ArenaConst';
import { Outcome } from '../Outcome';

/** How the window comes in. */
const [asVictory, asDefeat] = [1, 2];

/** What is said of a fight, and on which banner, by `is_win`; all else is a defeat. */
const outcomes: { readonly [is_win: number]: readonly [text: number, banner: string] } = {
  [Outcome.won]: [Language.ARENA_RESULT_VIC, 'uiRes/battleWin/ty_flat_win.png'],
  [Outcome.draw]: [Language.ARENA_RESULT_DRAW, 'uiRes/battleWin/ty_flat_draw.png'],
};
const defeat = [Language.ARENA_RESULT_FAIL, 'uiRes/battleWin/ty_flat_lose.png'] as const;

/** Heights of the window, with the player's new standing and without. */
const [fullHeight, lowHeight] = [520, 250];
/** ms that the score takes to its new value, and seconds after which the result closes by itself. */
const countTime = 3000;
const patience = 10;

/** How a fight has ended, and what it has made of the player's standing. */
export class ArenaResult {
  private close = (): void => {};

  constructor(private readonly popup: { readonly ui: ArenaPopupLayout }) {}

  /** Settles when the player has seen it. A fight for practice changes no standing. */
  show(isRanked: boolean): Promise<void> {
    const { ui } = this.popup;
    const { rewardDatas, enemyDatas } = m.arena_m.arenaItem;
    const { is_win } = rewardDatas;
    const [text, banner] = outcomes[is_win] ?? defeat;
    ui._des.markup = parseBBCode(
      format(m.st.getLanguage(text), Colors.GAIN, escapeMarkup(enemyDatas.role_name)),
    );
    ui.panel_victory.visible = true;
    ui.box_ranked.visible = isRanked;
    ui.victoryPopWin_box.height = isRanked ? fullHeight : lowHeight;
    if (isRanked) this.showStanding();
    const window = ui.victoryPopWin.getScript(VictoryPopWinComp);
    window?.updateBg(banner);
    if (is_win === Outcome.draw) beSeen();
    else window?.tweenScale(is_win === Outcome.won ? asVictory : asDefeat);
    return new Promise((close) => {
      this.close = close;
      if (window) {
        window.submitCb = close;
        window.cancelCb = () => void this.showStatistics();
      }
      ui.analyse.label = m.st.getLanguage(Language.EXACT_DATA);
      const confirm = m.st.getLanguage(Language.COM_CONFIRM);
      countOn(this, ui.btn_sure, confirm, patience, close);
    });
  }

  end(): void {
    const { ui } = this.popup;
    this.close();
    DateUtil.countdownClearAll(this);
    tween.stop(ui.loading_img);
    const window = ui.victoryPopWin.getScript(VictoryPopWinComp);
    for (const type of [asVictory, asDefeat]) window?.remoreEff(type);
    ui.panel_victory.visible = false;
    // the statistics may have hidden all
    ui.visible = true;
  }

  /** The score runs to its new value within the tier. */
  private showStanding(): void {
    const { ui } = this.popup;
    const { total_score, level_score, config_id, rank_id, add_score, change_rank } =
      m.arena_m.arenaItem.rewardDatas;
    const tier = tierOf(config_id);
    ui.loading_icon.skin = badgeOf(config_id);
    ui.loading_name.markup = parseBBCode(tier?.name ?? '');
    ui.loading_img.value = 0;
    tween.to(ui.loading_img, { value: total_score / level_score }, countTime, { ease: circularOut });
    DateUtil.countdownMs(this, countTime, (left) => {
      ui.loading_progress.text = `${Math.floor(total_score * (1 - left / countTime))}/${level_score}`;
    });
    const isLoss = add_score < 0;
    set(ui._award, { text: `${isLoss ? '' : '+'}${add_score}`, color: isLoss ? Colors.RED : Colors.GREEN });
    ui._rank.text = rank_id ? String(rank_id) : m.st.getLanguage(Language.NOT_ON_RANK);
    const arrow = change_rank > 0 ? 'up' : 'down';
    ui._arrow.skin = change_rank ? `uiRes/headicon/ty_arrow_${arrow}.png` : '';
    ui._change.text = change_rank ? String(Math.abs(change_rank)) : '';
  }

  /** Who did how much; whoever closes that has seen the result too. */
  private async showStatistics(): Promise<void> {
    DateUtil.countdownClearAll(this);
    await BattleDataStat.show(this.close);
    // it lies below
    this.popup.ui.visible = !m.uiMgr.isShowing(BattleDataStat);
  }
}
