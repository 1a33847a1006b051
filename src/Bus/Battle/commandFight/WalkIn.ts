import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { EAFCompType } from '../ECS/Const/CompType';
import { setRotation } from '../ECS/facing';
import { MovementSystem, onEntityMoveEnd } from '../ECS/Systems/MovementSystem';

/** Sends fighters to where they stand before the first round. */
export class WalkIn {
  /** Who is on his way. */
  private readonly walking = new Set<number>();
  private onEnd: (() => void) | undefined;

  /** `onEnd` follows when all are there, looking at `center`; at once when nobody has to go. */
  start(fighters: readonly IEntity[], center: Readonly<IPos>, onEnd: () => void): void {
    this.stop();
    this.onEnd = onEnd;
    onEntityMoveEnd.add(this.onArrival, this);
    for (const fighter of fighters) this.send(fighter, center);
    this.endIfThere();
  }

  stop(): void {
    this.walking.clear();
    this.onEnd = undefined;
    onEntityMoveEnd.remove(this.onArrival, this);
  }

  private send(entity: IEntity, center: Readonly<IPos>): void {
    const {
      [EAFCompType.Fighter]: fighter,
      [EAFCompType.Transform]: trans,
      [EAFCompType.Motion]: motion,
    } = entity;
    const to = fighter?.standPos;
    if (!to) ELog.w('[战报战斗]单位的站位点为空');
    if (to && trans && motion?.speed && (to.x !== trans.x || to.y !== trans.y)) {
      this.walking.add(entity.id);
      MovementSystem.setLookTarMove(entity, to, center);
    } else if (trans) {
      setRotation(trans, center);
    }
  }

  private onArrival(id: number): void {
    if (this.walking.delete(id)) this.endIfThere();
  }

  private endIfThere(): void {
    if (this.walking.size > 0) return;
    const { onEnd } = this;
    this.stop();
    onEnd?.();
  }
}
