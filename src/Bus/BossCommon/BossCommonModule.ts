import { Module } from '#src/Torv/TorvCore/Module';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { type BossHpInitData, BossHpUIView, type BossHpUpdateData } from './BossHpUIView';

/** What all fights against bosses share. */
export class BossCommonModule extends Module {
  static readonly _name = 'bossCommon_m';

  /** Shows the life of a boss, full; what it has now is for `updateBossHpBar` to tell, once this is done. */
  showBossHpUI(initData: BossHpInitData): Promise<void> {
    return openWith(BossHpUIView, { initData });
  }

  updateBossHpBar(updateData: BossHpUpdateData): void {
    if (m.uiMgr.isShowing(BossHpUIView)) m.uiMgr.updateUI(BossHpUIView, { updateData });
  }

  hideBossHpUI(): void {
    m.uiMgr.hideUI(BossHpUIView);
  }
}

declare global {
  interface Registry {
    bossCommon_m: BossCommonModule;
  }
}
