import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { MainViewState } from '../const/MainViewState';
import { ReportFights } from './ReportFights';

/** All fights: features start, feed and end them here. */
export class BattleModule extends ReportFights {
  static readonly _name = 'battle_m';

  /** Carries the stage that the player may challenge now. */
  readonly curBattleIdChange = new Signal<number>('curBattleIdChange');
  /** Carries the experience that the idle field brings in a minute. */
  readonly hangUpExpSpeedChange = new Signal<number>('hangUpExpSpeedChange');
  /** A stage of the main line begins. */
  readonly startBattleSignal = new Signal('startBattleSignal');

  /** Leaves the view of the idle field. */
  async hide(): Promise<void> {
    if (m.main_m.curViewState === MainViewState.FIELD) void m.main_m.showMainView(MainViewState.NONE);
  }
}

declare global {
  interface Registry {
    battle_m: BattleModule;
  }
}
