import type { AppModule } from '#src/Torv/TorvCore/Module';
import { onceOpen } from '../Common/opening/onceOpen';
import { addTab } from '../CommonBg/addTab';
import { NatureModel } from './NatureModel';
import { NatureUIView } from './UI/NatureUIView';

const natureView = 400601;

/** Talents: what each hero learns with the points of his levels. */
export class NatureModule implements AppModule {
  static readonly _name = 'nature_m';
  readonly model = new NatureModel();

  start(): void {}

  initModule(): void {
    onceOpen(natureView, this.onFuncOpen, this);
  }

  showNatureView(): Promise<void> {
    return m.common_tab.showETabViewByType(NatureUIView._name, NatureUIView._name);
  }

  /** Points may be saved: nothing calls for them. */
  showNatureDot(): boolean {
    return false;
  }

  private onFuncOpen(): void {
    addTab(NatureUIView._name, NatureUIView, '天赋', 'uiRes/main-view/talents.png');
  }
}

declare global {
  interface Registry {
    nature_m: NatureModule;
  }
}
