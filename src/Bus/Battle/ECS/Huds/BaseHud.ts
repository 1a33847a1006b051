import type { Node, Point } from '#engine';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IHud } from './IHud';

/** Shorter ways leave a view where it is, in stage units. */
const leastStep = 2;

/** What floats over somebody's head. It goes from one to the next by its pool. */
export abstract class BaseHud<L extends Node = Node> extends UIPanel<L> implements IHud {
  isInited = false;
  isShowed = false;

  initHud(root: Node, entity: IEntity): void {
    root.addChild(this.ui);
    this.ui.name = `hud_${entity.id}`;
  }

  updatePos({ x, y }: Readonly<Point>): void {
    const { ui } = this;
    if (Math.abs(x - ui.settledX) <= leastStep && Math.abs(y - ui.settledY) <= leastStep) return;
    ui.x = x;
    ui.y = y;
  }

  getPos(): Point {
    return { x: this.ui.x, y: this.ui.y };
  }

  abstract updateView(entity: IEntity, seconds: number): void;
  abstract onClick(entity: IEntity): void;

  showHud(): void {
    this.ui.visible = true;
  }

  hideHud(): void {
    this.ui.visible = false;
  }

  floatSkillName(_name: string, _height?: number): void {}

  onGet(): void {
    this.ui.visible = true;
  }

  override onFree(): void {
    this.ui.remove();
    this.ui.visible = false;
    this.isInited = false;
    this.isShowed = false;
  }
}
