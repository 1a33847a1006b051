import { ViewContainer } from 'pixi.js';
import { Node } from '../../nodes/Node';
import type { DrawPass } from '../draw/DrawPass';
import { type DrawPlace, Place } from '../draw/place';
import { joinThree } from '../draw/three';

/** What PixiJS knows of a 3D node. */
export class Display3D extends ViewContainer {
  override readonly renderPipeId = 'd3';
  readonly batched = false;
  readonly place = new Place();
  node!: Node3D;

  constructor() {
    super({});
    this.allowChildren = true;
  }

  protected override updateBounds(): void {
    this._bounds.set(0, 0, 0, 0);
  }
}

/** A 2D node whose picture is 3D. It has no size, so touches go past it. */
export abstract class Node3D extends Node {
  declare readonly display: Display3D;

  constructor() {
    super(new Display3D());
    this.display.node = this;
  }

  /** False while there is nothing to draw here. */
  abstract get showing(): boolean;

  /** Runs before each drawing. */
  onPlace(_place: DrawPlace): void {}

  /** Draws into the pass that this node shares with its 3D neighbours. */
  abstract draw(pass: DrawPass, place: DrawPlace): void;

  protected override enteredStage(): void {
    joinThree();
  }
}
