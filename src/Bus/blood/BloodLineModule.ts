import type { AppModule } from '#src/Torv/TorvCore/Module';
import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { canPay } from '../Common/prices/purse';
import { addTab } from '../CommonBg/addTab';
import { BloodLineUIView } from './BloodLineUIView';
import { Bloodlines } from './Bloodlines';
import { bloodLadder } from './bloodLadder';

const viewId = 392004;
const mainButton = 405;

/** Bloodlines, which wake step by step and make the whole squad stronger. */
export class BloodLineModule implements AppModule {
  static readonly _name = 'blood_m';
  readonly levels = new Bloodlines();

  start(): void {}

  afterStart(): void {
    onceOpen(viewId, this.onFuncOpen, this);
  }

  showBloodLineUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(BloodLineUIView._name, BloodLineUIView._name);
  }

  /** Whether some bloodline can take its next step. */
  hasBloodCanUp(): boolean {
    return this.levels.known()?.blood_list.some((id) => this.isCanUp(id)) ?? false;
  }

  isCanUp(id: number): boolean {
    const { price } = bloodLadder.at(m.st, id);
    return price.length > 0 && canPay(price);
  }

  /** Takes the next step of the bloodline that stands on a row. */
  async upBloodRankAndLv(id: number): Promise<Answer<unknown>> {
    const answer = await ask(10290002, { id });
    const list = this.levels.value?.blood_list ?? [];
    const place = list.indexOf(id);
    if (answer.ok && place >= 0) {
      list[place] = answer.data.id;
      this.levels.set();
    }
    return answer;
  }

  private onFuncOpen(): void {
    const icon = 'uiRes/main-view/blood.png';
    addTab(BloodLineUIView._name, BloodLineUIView, '血脉', icon, { coinTypes: [], isAlone: true });
    watchDot(mainButton, this.levels.changed, m.bag_m.item_num_change);
    void this.levels.load();
  }
}

declare global {
  interface Registry {
    blood_m: BloodLineModule;
  }
}
