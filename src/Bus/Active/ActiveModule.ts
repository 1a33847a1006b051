/*
 * Gathers four timed features behind one module and keeps no state besides the four objects.
 * `afterStart` and `onMonitor` only pass the signal on: the corps and the appraisal, for instance,
 * add their tab in the first and subscribe to their campaign in the second. Other code then
 * reaches the features through the arrow fields, which hand back whatever the feature returns.
 */
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { Appraisal, type DealAction } from './appraise/Appraisal';
import { Corps } from './corps/Corps';
import { LimitedGifts } from './gifts/LimitedGifts';
import { TimeLimlitedType } from './gifts/TimeLimlitedType';
import { Hunt } from './treasures/Hunt';

/** Whatever goes on for some days only: the ranking of the corps, appraisals, the hunt, and gifts for a time. */
export class ActiveModule implements AppModule {
  static readonly _name = 'active_m';
  readonly corps = new Corps();
  readonly appraisal = new Appraisal();
  readonly hunt = new Hunt();
  readonly gifts = new LimitedGifts();

  start(): void {}

  afterStart(): void {
    this.corps.afterStart();
    this.appraisal.afterStart();
    this.hunt.afterStart();
  }

  /** Hears what opens and closes. */
  onMonitor(): void {
    this.corps.listen();
    this.appraisal.listen();
    this.hunt.listen();
    this.gifts.timeLimitedGift();
  }

  /**
   * Arrow fields keep their `this`, so each can be handed over alone as a callback.
   */
  readonly showCorpsView = () => this.corps.show();
  readonly corpsRedDot = () => this.corps.hasDot();
  readonly reqCorps = () => this.corps.reqCorps();
  /**
   * `action` runs only after a good answer; otherwise the failure is explained and the promise
   * gives false.
   */
  readonly reqRank = (action?: () => void) => this.corps.reqRank(action);
  readonly showAppraiseView = () => this.appraisal.show();
  readonly appraiseRedDot = () => this.appraisal.hasDot();
  readonly reqLottery = (action?: () => void) => this.appraisal.reqLottery(action);
  readonly reqDeal = (action: DealAction) => this.appraisal.reqDeal(action);
  readonly reqGetAward = (chest: number, action?: () => void) => this.appraisal.reqGetAward(chest, action);
  readonly showTreasuresView = () => this.hunt.show();
  readonly treasuresDot = () => this.hunt.hasDot();

  // Gifts for a time, by the kind of success that they follow
  readonly isTimeLimlitedOpen = (type: TimeLimlitedType) => this.gifts.isTimeLimlitedOpen(type);
  readonly showTimeLimlitedWin = (type: TimeLimlitedType) => this.gifts.showTimeLimlitedWin(type);
  /**
   * These six only fix the type and take the same way as a direct call of `showTimeLimlitedWin`.
   */
  readonly checkRedTimeLimlitByType1 = () => this.showTimeLimlitedWin(TimeLimlitedType.ROLE_LEVEL);
  readonly checkRedTimeLimlitByType2 = () => this.showTimeLimlitedWin(TimeLimlitedType.SCENE_LEVEL);
  readonly checkRedTimeLimlitByType3 = () => this.showTimeLimlitedWin(TimeLimlitedType.STORY);
  readonly checkRedTimeLimlitByType4 = () => this.showTimeLimlitedWin(TimeLimlitedType.REWARD);
  readonly checkRedTimeLimlitByType5 = () => this.showTimeLimlitedWin(TimeLimlitedType.MAT);
  readonly checkRedTimeLimlitByType6 = () => this.showTimeLimlitedWin(TimeLimlitedType.EQUIP_PET);
}

declare global {
  interface Registry {
    /**
     * The key under which pages reach the module, as in `m.active_m.appraisal`; it equals `_name`.
     */
    active_m: ActiveModule;
  }
}
