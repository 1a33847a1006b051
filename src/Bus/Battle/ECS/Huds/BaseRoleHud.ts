/*
 * Draws name, health and energy over a head and lets damage numbers and skill names fly from
 * there. Each step `updateView` passes the time on: queued hits are taken into the shown health
 * first, then the bars are redrawn if asked for, and the visibility is settled last. The shown
 * health lives in the role's bars, not in the view, and may lag behind the fighter's real one. The
 * view itself is pooled, so what it remembers of one figure has to be reset before it serves the
 * next.
 */
import { type Image, type Label, type Node, sineIn, tween } from '#engine';
import type { EProgressBarRuntime } from '#src/Bus/Common/EProgressBarRuntime';
import { MainViewState } from '#src/Const/MainViewState';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { FighterUIType } from '../Comps/FighterComp';
import type { IFighterUIInfo, RoleInfoComp } from '../Comps/RoleInfoComp';
import { EAFCompType } from '../Const/CompType';
import { BaseHud } from './BaseHud';
import { floatHpInfoLabel } from './floatHpInfoLabel';
import { flySkillName, SkillNameBox } from './SkillNameBox';
import { showHurts, tellFall } from './showHurts';

const lifeBar = 'uiRes/common2/ui_life.png';
const foeLifeBar = 'uiRes/common2/ui_life_foe.png';
/** Milliseconds for which a hit brings hidden bars back. */
const hitShows = 1800;

/** Hits that come meanwhile are dropped, or they would all show at once afterwards. */
const leavesHits = new Set<FighterUIType>([FighterUIType.UN_UPDATE_HP, FighterUIType.UN_SHOW_ALL]);

/** What every layout of this kind has. */
export interface RoleHudLayout extends Node {
  readonly fightStatBox: Node;
  readonly hpBox: EProgressBarRuntime;
  readonly apBox: EProgressBarRuntime;
  /** Glows while the energy is full. */
  readonly fullEf: Image;
  readonly fName: Label;
}

/** Name, health and energy over a head, with the numbers and skill names that fly from there. */
export abstract class BaseRoleHud<L extends RoleHudLayout = RoleHudLayout> extends BaseHud<L> {
  /** How high names of skills rise. */
  static tweenH = 120;

  /**
   * No real share is negative, so -1 makes the first write to the bar go through.
   */
  private nowHpPer = -1;
  private nowMpPer = -1;
  private campType = 0;
  /**
   * Kept apart from `ui.visible`, which is written anew with each update; without it a hidden view
   * would come back in the next step.
   */
  private isHidden = false;
  /** Milliseconds for which the last hit still shows the view. */
  private showsFor = 0;

  override afterInit(): void {
    const { hpBox, apBox } = this.ui;
    hpBox.init(1, null, 1, false, true);
    hpBox.setTweenParam(250, sineIn);
    apBox.init(1);
    this.hideFighterStat();
  }

  override initHud(root: Node, entity: IEntity): void {
    super.initHud(root, entity);
    const { [EAFCompType.RoleInfoComp]: role, [EAFCompType.RoleHUDComp]: hud } = entity;
    const bars = role?.fighterUIInfo;
    if (hud) hud.isShowFighterStated = Boolean(bars);
    if (bars) {
      this.showFighterStat();
      bars.needUpdate = true;
      this.initFightStat(bars);
    }
    if (role?.info) {
      role.needUpdate = true;
      this.updateRoleInfoView(role);
    }
    this.isInited = true;
  }

  /**
   * The time comes in seconds, but hits and timers below count in milliseconds.
   */
  override updateView(entity: IEntity, seconds: number): void {
    const role = entity[EAFCompType.RoleInfoComp];
    if (!role) return;
    this.updateStat(entity, role.fighterUIInfo, seconds * 1000);
    this.updateRoleInfoView(role);
  }

  /** Writes the name plate when it is out of date. */
  updateRoleInfoView({ info }: RoleInfoComp): void {
    this.ui.fName.text = info?.nickName ?? '';
  }

  override onClick(_entity: IEntity): void {}

  override showHud(): void {
    this.isHidden = false;
    super.showHud();
  }

  override hideHud(): void {
    this.isHidden = true;
    super.hideHud();
  }

  /** Shows both bars. */
  showFighterStat(): void {
    this.ui.fightStatBox.visible = true;
  }

  hideFighterStat(): void {
    this.ui.fightStatBox.visible = false;
  }

  /** In the idle field no names rise, unless a height is given. */
  override floatSkillName(name: string, height?: number): void {
    if (height) BaseRoleHud.tweenH = height;
    else if (m.main_m.curViewState === MainViewState.FIELD) return;
    flySkillName(name, this.ui, BaseRoleHud.tweenH);
  }

  override onGet(): void {
    // The next figure may have the same shares as the last one, so the remembered values are
    // dropped to have its bars drawn anyway.
    super.onGet();
    this.nowHpPer = -1;
    this.nowMpPer = -1;
    this.campType = 0;
    this.isHidden = false;
    this.showsFor = 0;
  }

  override onFree(): void {
    const { hpBox, apBox, children } = this.ui;
    // Goes over a copy, so a box that leaves `children` while it is freed cannot make the loop
    // skip its neighbour.
    for (const child of [...children]) if (child instanceof SkillNameBox) m.gPoolMgr.free(child);
    // The glow has no end of its own, so it has to be stopped before the view goes to the pool.
    this.glow(false);
    hpBox.resetShow();
    apBox.resetShow();
    this.hideFighterStat();
    super.onFree();
  }

  /** Bars and numbers of a fighter, after so many ms. */
  private updateStat(entity: IEntity, bars: IFighterUIInfo | undefined, ms: number): void {
    const hud = entity[EAFCompType.RoleHUDComp];
    this.showsFor -= ms;
    // `UN_SHOW` hides the bars only. Hits are still worked off below, and name and numbers stay
    // visible.
    const showsBars = bars !== undefined && bars.showType !== FighterUIType.UN_SHOW;
    const isNew = showsBars && !hud?.isShowFighterStated;
    if (isNew) this.showFighterStat();
    else if (!showsBars && hud?.isShowFighterStated) this.hideFighterStat();
    if (hud) hud.isShowFighterStated = showsBars;
    if (bars) {
      if (isNew || bars.needInit) this.initFightStat(bars);
      this.updateBars(entity, bars, ms);
    }
    // Comes after the bars, so a hit that shows in this step makes the view visible in the same
    // step.
    this.ui.visible = !this.isHidden && this.isShowing(bars?.showType);
  }

  private updateBars(entity: IEntity, bars: IFighterUIInfo, ms: number): void {
    // Read before the hits are worked off, since the fall is recognised by comparing both values.
    const before = bars.now_ui_hp;
    if (leavesHits.has(bars.showType)) bars.hurtQueue = [];
    else showHurts(bars, ms);
    if (bars.showType === FighterUIType.UN_SHOW_ALL) return;
    const after = bars.now_ui_hp;
    const realHp = entity[EAFCompType.Fighter]?.baseData.now_hp ?? 0;
    // The bar of somebody alive must not stand empty: if the hits bring it to -20 while 25 points
    // are really left, 25 is written before drawing.
    if (realHp > 0 && after <= 0) bars.now_ui_hp = realHp;
    if (bars.needUpdate) this.updateFightStat(bars);
    // Once the shown health has fallen from above zero to zero or less, the hits still waiting are
    // dropped.
    if (before > 0 && after <= 0) bars.hurtQueue = [];
    tellFall(entity.id, before, after);
  }

  private isShowing(showType?: FighterUIType): boolean {
    if (showType === FighterUIType.UN_SHOW_ALL) return false;
    // With `ON_HURT_SHOW` the view appears for 1800 ms after a hit; figures without bars have no
    // type and stay visible.
    return showType !== FighterUIType.ON_HURT_SHOW || this.showsFor > 0;
  }

  private initFightStat(bars: IFighterUIInfo): void {
    // Remembered for the flying numbers, which are told the camp as well.
    this.campType = bars.campType;
    this.ui.hpBox.setCurBarShow(bars.campType === 2 ? foeLifeBar : lifeBar);
    bars.needInit = false;
    this.updateFightStat(bars);
  }

  private updateFightStat(bars: IFighterUIInfo): void {
    bars.needUpdate = false;
    // 0 / 0 gives NaN, which would pass every comparison below and reach the bar; `|| 0` turns it
    // into an empty one.
    this.updateMpShow(bars.nowMp / bars.maxMp || 0);
    this.updateHp(bars.now_ui_hp / bars.maxHp || 0);
    const hurts = bars.nowHurtInfos;
    // Taken out before the check below, so numbers that may not fly are gone and do not show up
    // later.
    bars.nowHurtInfos = [];
    if (hurts.length === 0 || bars.showType === FighterUIType.UN_FLOAT_HURT) return;
    this.showsFor = hitShows;
    for (const { hurt, hurtEffectType } of hurts) {
      floatHpInfoLabel(this.ui, hurt, this.campType, hurtEffectType);
    }
  }

  private updateMpShow(value: number): void {
    const share = Math.max(0, value);
    if (Math.abs(share - this.nowMpPer) < 0.0005) return;
    this.nowMpPer = share;
    this.ui.apBox.setPer(share);
    this.glow(share >= 1);
  }

  private updateHp(value: number): void {
    const share = Math.min(1, Math.max(0, value));
    // Much finer than for energy: of 100000 health one point is a share of 0.00001 and still moves
    // the bar. Smaller steps add up, because the comparison is with the last share written.
    if (Math.abs(share - this.nowHpPer) < 0.000005) return;
    this.nowHpPer = share;
    this.ui.hpBox.setPer(share);
  }

  private glow(isFull: boolean): void {
    const { fullEf } = this.ui;
    // Without this check each change of a full bar would start another pulse on the same image.
    if (fullEf.visible === isFull) return;
    fullEf.visible = isFull;
    fullEf.alpha = 1;
    if (isFull) pulse(fullEf);
    else tween.stop(fullEf);
  }
}

/** Without an end. */
function pulse(image: Image): void {
  // Fades to half in 200 ms and back in another 200, then calls itself; `glow(false)` is what
  // stops it.
  tween.to(image, { alpha: 0.5 }, 200, {
    onEnd: () => tween.to(image, { alpha: 1 }, 200, { onEnd: () => pulse(image) }),
  });
}
