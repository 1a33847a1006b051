import { realClock } from '#engine';
import { MainViewState } from '#src/Const/MainViewState';
import type { Goods } from '#src/Its/Goods';
import { Module } from '#src/Torv/TorvCore/Module';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { openWith } from '#src/Torv/TorvEngine/EngineUI/openWith';
import type { Person } from '../Common/people/Person';
import { BigSkillEffectView } from './BigSkillEffectView';
import { CommonGetWayView } from './CommonGetWayView';
import { CountDownView } from './CountDownView';
import { GainGoodsUIView } from './GainGoodsUIView';
import { type OperatEntry, OperatView } from './OperatView';
import { PersonView } from './PersonView';
import { type SkillEntry, SkillInfoDialogUIView } from './SkillInfoDialogUIView';

/** ms from one flash of a stunt to the next. */
const flashPause = 1000;
/** Names of the kinds of skills, by `skill_type`. */
const skillTypes = ['普通攻击', '主动技能', '被动技能'];
/** Side of the player's own people. */
const ownCamp = 1;

/** Popups that every feature opens with one call. */
export class CommonPopUpModule extends Module {
  static readonly _name = 'common_popUp_m';
  private lastFlash = Number.NEGATIVE_INFINITY;

  override afterStart(): void {
    m.uiMgr.registUI(CountDownView);
  }

  /** Shows what the player has been given; `closeCb` runs when he has seen it. */
  async showGainGoods(goods: Goods, closeCb?: () => void): Promise<void> {
    if (!goods.items?.length && !goods.genes?.length) return;
    AudioManager.ins.answerTap(AudioEffectType.GET_AWARD);
    await openWith(GainGoodsUIView, { goods, closeCb });
  }

  /** Shows where to go, by ids in `cfg_uiview`; `closeCb` runs just before the player leaves. */
  async showGainLinkUI(views: readonly number[], closeCb?: () => void, title?: string): Promise<void> {
    if (views.length > 0) await openWith(CommonGetWayView, { views, title, onLeave: closeCb });
  }

  /** Shows where something comes from. */
  showCommonGetWay(views: readonly number[], title?: string): Promise<void> {
    return openWith(CommonGetWayView, { views, title });
  }

  /** Tells what a skill of a list does. */
  showSkillInfoDialog(entry: SkillEntry): Promise<void> {
    const { desc, skill_type = -1 } = m.st.getSkillItem(entry.id) ?? {};
    return openWith(SkillInfoDialogUIView, { desc, typeDesc: skillTypes[skill_type] ?? '', ...entry });
  }

  /** Tells who a boss is, and what it can do. */
  async showBossInfoDialog(boss: number | undefined): Promise<void> {
    if (boss !== undefined) await openWith('BossInfoDialogUIView', boss);
  }

  hideBossInfoDialog(): void {
    for (const view of ['BossInfoDialogUIView', SkillInfoDialogUIView] as const) m.uiMgr.hideUI(view);
  }

  /** A menu under the finger. */
  showOperatList(entries: readonly OperatEntry[]): Promise<void> {
    return openWith(OperatView, entries);
  }

  /** Shows what is known of a player. */
  showPerson(person: Person): Promise<void> {
    return openWith(PersonView, person);
  }

  /** Counts down to a fight, which `overCb` starts. */
  async startTweenCountDownTime(overCb?: () => void): Promise<void> {
    await openWith(CountDownView, overCb);
    // without its files nobody has to wait
    if (!m.uiMgr.isShowing(CountDownView)) overCb?.();
  }

  /** The fight isn't wanted any more. */
  stopCountDown(): void {
    m.uiMgr.hideUI(CountDownView);
  }

  /** Has the flashes of a fight ready, with the pictures that they will show. */
  async preloadBigSkills(pictures: readonly string[]): Promise<void> {
    await Promise.all([m.uiMgr.loadUIAsync(BigSkillEffectView, true), m.resMgr.load(pictures)]);
  }

  /** Flashes who casts a stunt; not for fights in the background, and not one upon the other. */
  async startTweenBigSkillTime(
    overCb: (() => void) | undefined,
    modelId: number,
    nameUrl: string,
    campType: number,
  ): Promise<void> {
    if (m.main_m.curViewState === MainViewState.FIELD) return;
    const { now } = realClock;
    if (now - this.lastFlash < flashPause || m.uiMgr.isShowing(BigSkillEffectView)) return;
    this.lastFlash = now;
    const heroUrl = m.st.getModelBodyPic(modelId) ?? '';
    await openWith(BigSkillEffectView, { heroUrl, nameUrl, isOwn: campType === ownCamp, overCb });
  }
}

declare global {
  interface Registry {
    common_popUp_m: CommonPopUpModule;
  }
}
