import { TopCoinType } from '#src/Const/coins';
import { Language } from '#src/Const/Language';
import type { AppModule } from '#src/Torv/TorvCore/Module';
import type { ViewClass } from '#src/Torv/TorvEngine/EngineUI/LUIMgr';
import type { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { addTab } from '../CommonBg/addTab';
import { ArenaFight } from './ArenaFight';
import { ArenaModel } from './ArenaModel';
import { ArenaDailyRewardUIView } from './view/ArenaDailyRewardUIView';
import { ArenaMain } from './view/ArenaMain';
import { ArenaSeasonLastUIView } from './view/ArenaSeasonLastUIView';
import { ArenaSeasonUIView } from './view/ArenaSeasonUIView';

/** Key of the arena's window. */
const TAB_ARENA_NAME = 'arena';
const viewId = 392601;
const mainButton = 314;
const coinTypes = [TopCoinType.honner, TopCoinType.gold_coin, TopCoinType.diamond];

/** The arena, where players fight those of their server for places in a weekly list. */
export class ArenaModule extends ArenaModel implements AppModule {
  static readonly _name = 'arena_m';
  private readonly fight = new ArenaFight();

  start(): void {}

  /** Before the first login. */
  initModule(): void {
    onceOpen(viewId, this.onFuncOpen, this);
  }

  /** Opens the arena's home. */
  showArenaUIView(): Promise<void> {
    return m.common_tab.showETabViewByType(TAB_ARENA_NAME, ArenaMain._name);
  }

  /** Looks for an opponent, and leads into the fight against him. */
  match(): Promise<void> {
    return this.fight.match();
  }

  /** Leads into a fight against somebody, for practice. */
  send_Fight_With_Friend(role_id: number): Promise<void> {
    return this.fight.spar(role_id);
  }

  private onFuncOpen(): void {
    add(ArenaMain, Language.ARENA_TITLE, 'jingjichang', () => this.displayRedDot());
    const hasAward = () => this.displayRedDotGetAward();
    add(ArenaDailyRewardUIView, Language.ARENA_SUB_TITLE_2, 'meirijiangli', hasAward);
    add(ArenaSeasonUIView, Language.ARENA_SUB_TITLE_3, 'saijipaiming');
    add(ArenaSeasonLastUIView, Language.ARENA_SUB_TITLE_4, 'shangsaijipaiming');
    watchDot(mainButton, this.info.changed);
  }
}

/** Hangs a page into the arena's window. */
function add(page: ViewClass<UIPanel>, text: number, icon: string, isShowDot = () => false): void {
  const path = `uiRes/common-tabs-icon/icon_sys_${icon}.png`;
  addTab(TAB_ARENA_NAME, page, m.st.getLanguage(text), path, { isShowDot, coinTypes });
}

declare global {
  interface Registry {
    arena_m: ArenaModule;
  }
}
