import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { loaded } from '../Common/loaded';
import { MainViewState } from '../const/MainViewState';
import { BattleStunt } from './BattleStunt';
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

  /** Lets the player swing the camera around somebody; not while a story plays. */
  open_cameraAround(target: IEntity): void {
    if (!loaded('story_m')?.playing) BattleStunt.ins.openRotateAround(target);
  }

  close_cameraAround(): void {
    BattleStunt.ins.closeRotateAround();
  }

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
