import { storage } from '#engine';
import { Cachekey } from '#src/Const/CacheKey';
import { ON_MAIN_BATTLE_END } from '#src/Const/fightEvents';
import { LOGIN_END_EVENT } from '#src/Const/playerEvents';
import { ask } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { getItem, getObj, setItem, setObj } from '#src/Torv/TorvCore/utils/localItems';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { coverWhile } from '../Common/touch/coverWhile';
import { StrongerGuideTip } from './view/StrongerGuideTip';

const mainButton = 902;
const guide = 17;
const [won, lost] = [1, 2];
/** Set while the last fight that the server told of was lost. */
const lastFightKey = 'STRONGER_LAST_BATTLE_RESULT';

/** Advice on how to get stronger, after a lost fight for a stage. */
export class StrongerGuide {
  private isShowStongerDot = false;

  afterStart(): void {
    m.gEventMgr.on(LOGIN_END_EVENT, this.checkShowStrongerBtn, this);
    m.gEventMgr.on(ON_MAIN_BATTLE_END, this.onFinishBattleResult, this);
  }

  /** A player who leaves after a defeat finds the advice when he comes back. */
  reciveBattleResult(): void {
    hear(10040055, ({ results }) => {
      if (results === lost) setItem(lastFightKey, 'true');
      if (results === won) storage.remove(lastFightKey);
    });
  }

  checkShowStrongerBtn(): void {
    if (getItem(lastFightKey) === 'true') this.showStongerBtn();
    storage.remove(lastFightKey);
  }

  onFinishBattleResult(isWon: boolean): void {
    if (isWon) {
      this.hideStongerBtn();
      return;
    }
    this.showStongerBtn();
    const player = Number(m.YMain.plyId);
    const guided = guidedPlayers();
    if (guided.includes(player)) return;
    void m.nGuide.runTasksByIds([guide]);
    setObj(Cachekey.STONGER_FIRST_FAIL, [...guided, player]);
  }

  showStongerBtn(): void {
    this.setShowStongerDot(true);
    m.main_m.openStongerBtn(mainButton);
  }

  hideStongerBtn(): void {
    m.main_m.closeStongerBtn(mainButton);
  }

  showStongerDot(): boolean {
    return this.isShowStongerDot;
  }

  setShowStongerDot(isShown: boolean): void {
    this.isShowStongerDot = isShown;
    m.main_m.updateStongerRedDot();
  }

  /** Shows what helps most; nothing opens when the server doesn't tell. */
  async openStongerGuideTip(): Promise<void> {
    this.setShowStongerDot(false);
    const answer = await coverWhile(ask(10430002, {}));
    if (answer.ok) await openWith(StrongerGuideTip, answer.data.guide_info);
    else explain(answer);
  }
}

/** Who has seen the guide on this device. */
function guidedPlayers(): number[] {
  const players = getObj(Cachekey.STONGER_FIRST_FAIL);
  return Array.isArray(players) ? players.map(Number) : [];
}
