import { stage } from '#engine';
import type { ECopy } from '#src/Const/ECopy';
import { Module } from '#src/Torv/TorvCore/Module';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { DataOf } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import { type BossHpInitData, BossHpUIView, type BossHpUpdateData } from './BossHpUIView';
import { BossReturns } from './BossReturns';
import { type BossDetail, BossDetailPopUIView } from './UI/BossDetailPopUIView';
import { BossInfoDialogUIView } from './UI/BossInfoDialogUIView';
import { IfRelifeUIView } from './UI/IfRelifeUIView';
import { IfSureUIView } from './UI/IfSureUIView';
import { InspireUIView } from './UI/InspireUIView';
import { WorldBossLogUIView } from './UI/WorldBossLogUIView';

/** Window of the pages about bosses. */
export const bossCopyType = 'bossCopy';

/** What a kind of fight does when the player has chosen in one of the shared dialogs. */
export interface BossFightCalls {
  /** `type` 1 in the safe zone, 2 in place. */
  readonly relive?: (type: number) => unknown;
  /** `kind` 1 for diamonds, 2 for gold. */
  readonly inspire?: (kind: number) => unknown;
}

/** What all fights against bosses share. */
export class BossCommonModule extends Module {
  static readonly _name = 'bossCommon_m';
  /** The life of a boss has come up or gone. */
  readonly barChange = new Signal('barChange');
  private readonly calls = new Map<ECopy, BossFightCalls>();
  private readonly returns = new BossReturns();
  private _copy_type: ECopy | undefined;
  private _inspire_type: number | undefined;

  readonly addOneBossRelifeUI = (copy: number, type: number, goTo: () => unknown) =>
    this.returns.show(copy, type, goTo);
  /** What the question that is open does when it is answered with yes. */
  sureFunc: () => unknown = () => {};

  get isBarShown(): boolean {
    return m.uiMgr.isShowing(BossHpUIView);
  }

  /** Where the bar ends, when it stands in the upper half; 0 without one. */
  get barEnd(): number {
    const bar = this.isBarShown ? m.uiMgr.getUI(BossHpUIView)?.ui.bossHpBox : undefined;
    return bar && bar.y < stage.height / 2 ? bar.y + bar.height : 0;
  }

  /** Kind of the fight in which the squad has fallen. */
  get copy_type(): ECopy | undefined {
    return this._copy_type;
  }

  /** Row of `cfg_inspire` that the dialog shows. */
  get inspire_type(): number | undefined {
    return this._inspire_type;
  }

  override afterStart(): void {
    m.uiMgr.registUI(BossInfoDialogUIView);
    m.common_tab.registETabView({ type: bossCopyType, isShowTabBar: true, tabBtns: [] });
  }

  /** Says who does what the player chooses in fights of a kind. */
  serve(type: ECopy, calls: BossFightCalls): void {
    this.calls.set(type, calls);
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

  /** The squad lies there for the `over_num`-th time, beaten by `pk_plyer_name`. */
  async showIfRelife(over_num: number, pk_plyer_name: string, copy_type: ECopy): Promise<void> {
    this._copy_type = copy_type;
    await openWith(IfRelifeUIView, { over_num, pk_plyer_name });
  }

  hideIfRelife(): void {
    m.uiMgr.hideUI(IfRelifeUIView);
  }

  /** Closes what a fight asks the player: it is over. */
  closeDialogs(): void {
    for (const view of [IfRelifeUIView, InspireUIView]) m.uiMgr.hideUI(view);
    m.common_popUp_m.hideBossInfoDialog();
  }

  async relive(type: number): Promise<void> {
    if (this._copy_type) await this.calls.get(this._copy_type)?.relive?.(type);
  }

  /** Sells inspires, of which the player has bought so many in this fight; `several` is how many entries it has taken. */
  async showInspire(diamonSpireNum: number, copyType: ECopy, coinSpireNum = 0, several = 1): Promise<void> {
    this._inspire_type = m.vip.copyIdToInspireIdMap.get(copyType);
    await openWith(InspireUIView, { diamonSpireNum, coinSpireNum, copyType, several });
  }

  /** One more was bought; a dialog that isn't open stays away. */
  updateInspire(diamonSpireNum: number, copyType: ECopy, coinSpireNum = 0, several = 1): void {
    if (!m.uiMgr.isShowing(InspireUIView)) return;
    this._inspire_type = m.vip.copyIdToInspireIdMap.get(copyType);
    m.uiMgr.updateUI(InspireUIView, { diamonSpireNum, coinSpireNum, copyType, several });
  }

  async inspire(type: ECopy, kind: number): Promise<void> {
    await this.calls.get(type)?.inspire?.(kind);
  }

  /** Shows who has owned a boss lately. */
  async showOwners(owners: DataOf<typeof WorldBossLogUIView>[0]): Promise<void> {
    await openWith(WorldBossLogUIView, owners);
  }

  async showBossDetail(detail: BossDetail): Promise<void> {
    await openWith(BossDetailPopUIView, detail);
  }

  async showIfSure(title: string, desc: string, cb: () => unknown = () => {}): Promise<void> {
    this.sureFunc = cb;
    await openWith(IfSureUIView, { title, desc });
  }
}

declare global {
  interface Registry {
    bossCommon_m: BossCommonModule;
  }
}
