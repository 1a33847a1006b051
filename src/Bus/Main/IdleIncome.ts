import type { TopFrameUIView } from './UI/MainUIView';

/** Shows what the idle fight brings in more since a new stage is open. */
export class IdleIncome {
  /** Stage whose income the player has seen last; 0 while it isn't known. */
  private preBattleId = 0;

  /** A new stage is open since the player last saw his income. */
  get isHandBossOver(): boolean {
    return m.battle_m.getCurBattleId() > this.preBattleId;
  }

  /** What the server tells first is no rise. */
  afterLogin(): void {
    m.battle_m.curBattleIdChange.addOnce((stage) => {
      this.preBattleId = stage;
    });
    void m.battle_m.GetBattleId();
  }

  /** Compares the income with what it was before the last stage. */
  compare(view: Pick<TopFrameUIView, 'upDateIncome' | 'showHandIncome'>): void {
    if (!this.isHandBossOver) return;
    const current = m.battle_m.getCurBattleId();
    const [before, now] = [this.preBattleId, current].map((id) => m.st.getBattleItem(id));
    if (!current || !before || !now) return;
    view.upDateIncome(before.drop_exp, now.drop_exp, before.drop_gold, now.drop_gold);
    view.showHandIncome();
    this.preBattleId = current;
  }
}
