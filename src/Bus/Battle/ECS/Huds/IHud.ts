import type { Node, Point } from '#engine';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';

/** A view that floats over somebody's head. */
export interface IHud {
  /** Bound to somebody, until it goes back to its pool. */
  isInited: boolean;
  initHud(root: Node, entity: IEntity): void;
  /** Where the head is. */
  updatePos(point: Readonly<Point>): void;
  getPos(): Point;
  /** `seconds` since the last frame. */
  updateView(entity: IEntity, seconds: number): void;
  /** The body was tapped. */
  onClick(entity: IEntity): void;
  showHud(): void;
  hideHud(): void;
  /** A height given holds for all later names. */
  floatSkillName(name: string, height?: number): void;
}
