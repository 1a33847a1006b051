import { gameClock, type Node, type Point } from '#engine';
import { ON_ENEMY_DEAD } from '#src/Const/fightEvents';
import { LayerType } from '#src/Const/LayerType';
import { fly, middleOf } from '../../../Common/goods/fly';

/** Least time in ms between two flights. */
const flightPause = 300;

/** What the monsters of the idle field leave flies into the box that it fills. */
export class Loot {
  private lastFlight = 0;

  constructor(private readonly box: Node) {}

  /** Follows the deaths of monsters while the player stands before the field. */
  follow(isInField: boolean): void {
    if (isInField) m.gEventMgr.on(ON_ENEMY_DEAD, this.onMonsterDead, this);
    else m.gEventMgr.off(ON_ENEMY_DEAD, this.onMonsterDead, this);
  }

  flyFrom(places: readonly Point[], count = 3): void {
    if (places.length === 0 || gameClock.now - this.lastFlight < flightPause) return;
    this.lastFlight = gameClock.now;
    const layer = LayerType.OverPageUILayer;
    const skin = 'uiRes/common2/coin.png';
    void fly(places, middleOf(this.box), { skin, count, layer });
  }

  private onMonsterDead({ mPos = [] }: GlobalEvents[typeof ON_ENEMY_DEAD]): void {
    this.flyFrom(mPos);
  }
}
