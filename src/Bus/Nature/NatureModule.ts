import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { ETabBtn } from '../CommonBg/ETabBtn';
import { NatureModel } from './NatureModel';
import { NatureUIView } from './UI/NatureUIView';

const natureView = 400601;

/** Talents: what each hero learns with the points of his levels. */
export class NatureModule implements AppModule {
  static readonly _name = 'nature_m';
  readonly model = new NatureModel();

  start(): void {}

  initModule(): void {
    m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
  }

  showNatureView(): Promise<void> {
    return m.common_tab.showETabViewByType(NatureUIView._name, NatureUIView._name);
  }

  /** Points may be saved: nothing calls for them. */
  showNatureDot(): boolean {
    return false;
  }

  private onFuncOpen({ view_id }: IFuncOpenEvent): void {
    if (view_id !== natureView) return;
    m.gEventMgr.off(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
    const icon = 'uiRes/main-view/talents.png';
    m.common_tab.registETabBtn(ETabBtn.create(NatureUIView._name, NatureUIView, '天赋', icon));
  }
}

declare global {
  interface Registry {
    nature_m: NatureModule;
  }
}
