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
