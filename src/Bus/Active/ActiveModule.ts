import type { AppModule } from '#src/Torv/TorvCore/Module';
import { Appraisal } from './appraise/Appraisal';
import { Corps } from './corps/Corps';
import { LimitedGifts } from './gifts/LimitedGifts';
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

  /** Before each login; listens from the first one on. */
  onMonitor(): void {
    if (this.isListening) return;
    this.isListening = true;
    this.corps.listen();
    this.appraisal.listen();
    this.hunt.listen();
    this.gifts.listen();
  }

  readonly showCorpsView = () => this.corps.show();
  readonly corpsRedDot = () => this.corps.hasDot();
  readonly reqCorps = () => this.corps.reqCorps();
  readonly reqRank = (action?: () => void) => this.corps.reqRank(action);
  readonly showAppraiseView = () => this.appraisal.show();
  readonly appraiseRedDot = () => this.appraisal.hasDot();
  readonly showTreasuresView = () => this.hunt.show();
  readonly treasuresDot = () => this.hunt.hasDot();
  readonly showTimeLimlitByType1 = () => this.gifts.show(1);

  private isListening = false;
}

declare global {
  interface Registry {
    active_m: ActiveModule;
  }
}
