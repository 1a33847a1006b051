import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { loaded } from '../Common/loaded';
import { MainViewState } from '../const/MainViewState';
import { BattleStunt } from './BattleStunt';
import { BossFights } from './BossFights';
import { BrushMonsterBattle } from './WaveFight/brush-monster-battle';

/** All fights: features start, feed and end them here. */
export class BattleModule extends BossFights {
  static readonly _name = 'battle_m';
  /** Fights against waves of monsters, which their feature sets up, starts and leaves. */
  readonly brushFight = new BrushMonsterBattle(this.turns);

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
