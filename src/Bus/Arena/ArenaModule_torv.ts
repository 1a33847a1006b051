import { Language } from '#src/Const/Language';
import { FUNC_OPEN_EVENT_KEY, type IFuncOpenEvent } from '#src/Const/playerEvents';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import { watchDot } from '../Common/watchDot';
import { ETabBtn } from '../CommonBg/ETabBtn';
import { TopCoinType } from '../const/coins';
import { ArenaModel } from './ArenaModel';
import { ArenaMain } from './view/ArenaMain';

/** Key of the arena's window. */
const TAB_ARENA_NAME = 'arena';
const viewId = 392601;
const mainButton = 314;

/** The arena, where players fight those of their server for places in a weekly list. */
export class ArenaModule extends ArenaModel implements AppModule {
  static readonly _name = 'arena_m';

  start(): void {}

  /** Before the first login. */
  initModule(): void {
    m.gEventMgr.on(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
  }

  /** Opens the arena's home. */
  showArenaUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(TAB_ARENA_NAME, ArenaMain._name);
  }

  private onFuncOpen({ view_id }: IFuncOpenEvent): void {
    if (view_id !== viewId) return;
    m.gEventMgr.off(FUNC_OPEN_EVENT_KEY, this.onFuncOpen, this);
    const { honner, gold_coin, diamond } = TopCoinType;
    const tab = (view: typeof ArenaMain, text: number, icon: string): ETabBtn => {
      const name = m.st.getLanguage(text);
      const path = `uiRes/common-tabs-icon/icon_sys_${icon}.png`;
      return ETabBtn.create(TAB_ARENA_NAME, view, name, path, name, [honner, gold_coin, diamond]);
    };
    const home = Object.assign(tab(ArenaMain, Language.ARENA_TITLE, 'jingjichang'), {
      isShowDot: () => this.displayRedDot(),
    });
    m.common_tab.registETabView({ type: TAB_ARENA_NAME, isShowTabBar: true, tabBtns: [home] });
    watchDot(mainButton, this.info.changed);
  }
}

declare global {
  interface Registry {
    arena_m: ArenaModule;
  }
}
