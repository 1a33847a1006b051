import { Box, gameClock, type Node, set } from '#engine';
import { BossHpViewLayout } from '#layouts/Scenes/BossCommon/BossHpView';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { barOf } from '../../../BossCommon/barOf';
import { FighterUIType } from '../Comps/FighterComp';
import type { IFighterUIInfo } from '../Comps/RoleInfoComp';
import { EAFCompType } from '../Const/CompType';
import { BaseHud } from './BaseHud';
import { floatHpInfoLabel } from './floatHpInfoLabel';
import { showHurts, tellFall } from './showHurts';

/** ms for which the empty bar of a beaten boss still shows. */
const lastSight = 1200;

/** Of a boss that fights: its life is a bar at the edge of the screen, and only numbers rise from its head. */
export class BossFightHud extends BaseHud {
  static readonly _name = 'BossFightHud';
  static readonly ress = BossHpViewLayout.files;
  /** Whose life the bar shows; there is one bar for all. */
  private static shown: BossFightHud | null = null;

  private isShowHuded = false;
  private campType = 0;
  private monsterId = 0;
  private bars: IFighterUIInfo | undefined;

  override afterInit(): void {
    this.ui = set(new Box(), { width: 100, height: 100, touchable: false });
  }

  override initHud(root: Node, entity: IEntity): void {
    if (this.isInited) return;
    super.initHud(root, entity);
    const role = entity[EAFCompType.RoleInfoComp];
    this.monsterId = role?.info && 'heroId' in role.info ? role.info.heroId : 0;
    this.follow(role?.fighterUIInfo);
    this.isInited = true;
  }

  override updateView(entity: IEntity, seconds: number): void {
    const bars = entity[EAFCompType.RoleInfoComp]?.fighterUIInfo;
    this.follow(bars);
    if (!bars) return;
    if (bars.showType === FighterUIType.UN_UPDATE_HP) bars.hurtQueue = [];
    else tellFall(entity.id, showHurts(bars, seconds * 1000), bars.now_ui_hp);
    if (bars.needUpdate) this.updateFightStat(bars);
  }

  override onClick(_entity: IEntity): void {}

  /** Shows this boss's life in place of any other's. */
  override showHud(): void {
    BossFightHud.shown = this;
    m.bossCommon_m.hideBossHpUI();
    void this.showBar();
  }

  override hideHud(): void {
    gameClock.clear(this, this.hideHud);
    if (BossFightHud.shown !== this) return;
    BossFightHud.shown = null;
    m.bossCommon_m.hideBossHpUI();
  }

  override onFree(): void {
    this.hideHud();
    this.isShowHuded = false;
    this.bars = undefined;
    super.onFree();
  }

  /** Some fights show the bar themselves. */
  private follow(bars: IFighterUIInfo | undefined): void {
    this.bars = bars;
    if (!bars || this.isShowHuded) return;
    this.isShowHuded = true;
    this.campType = bars.campType;
    if (bars.showType !== FighterUIType.UN_SHOW) this.showHud();
  }

  private async showBar(): Promise<void> {
    const bloodNum = m.st.getMoster(this.monsterId)?.show_blood ?? 1;
    await m.bossCommon_m.showBossHpUI({ ...barOf(this.monsterId), bloodNum, top: 216, centerX: -20 });
    // what came before the bar was there is lost
    if (this.bars) this.bars.needUpdate = true;
  }

  private updateFightStat(bars: IFighterUIInfo): void {
    bars.needUpdate = false;
    if (bars.showType !== FighterUIType.UN_SHOW) {
      m.bossCommon_m.updateBossHpBar({ curHp: bars.now_ui_hp, initHp: bars.maxHp });
      if (bars.now_ui_hp > 0) gameClock.clear(this, this.hideHud);
      else gameClock.once(lastSight, this, this.hideHud);
    }
    for (const { hurt, hurtEffectType } of bars.nowHurtInfos.splice(0)) {
      floatHpInfoLabel(this.ui, hurt, this.campType, hurtEffectType);
    }
  }
}
