import { stage } from '#engine';
import { Module } from '#src/Torv/TorvCore/Module';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { type BossHpInitData, BossHpUIView, type BossHpUpdateData } from './BossHpUIView';

/** What all fights against bosses share. */
export class BossCommonModule extends Module {
  static readonly _name = 'bossCommon_m';
  /** The life of a boss has come up or gone. */
  readonly barChange = new Signal('barChange');

  get isBarShown(): boolean {
    return m.uiMgr.isShowing(BossHpUIView);
  }

  /** Where the bar ends, when it stands in the upper half; 0 without one. */
  get barEnd(): number {
    const bar = this.isBarShown ? m.uiMgr.getUI(BossHpUIView)?.ui.bossHpBox : undefined;
    return bar && bar.y < stage.height / 2 ? bar.y + bar.height : 0;
  }

  /** Shows the life of a boss, full; what it has now is for `updateBossHpBar` to tell, once this is done. */
  async showBossHpUI(initData: BossHpInitData): Promise<void> {
    await openWith(BossHpUIView, { initData });
    this.barChange.dispatch();
  }

  updateBossHpBar(updateData: BossHpUpdateData): void {
    if (this.isBarShown) m.uiMgr.updateUI(BossHpUIView, { updateData });
  }

  hideBossHpUI(): void {
    m.uiMgr.hideUI(BossHpUIView);
    this.barChange.dispatch();
  }
}

declare global {
  interface Registry {
    bossCommon_m: BossCommonModule;
  }
}
