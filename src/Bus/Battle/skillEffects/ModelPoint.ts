import type { Vector3 } from '#d3';
import type { AnimModelCtrl } from '#src/Bus/D3/AnimModelCtrl';

/** A point of a model, which may have left by the time that something gets there. */
export class ModelPoint {
  private readonly use: number;

  constructor(
    readonly model: AnimModelCtrl,
    private readonly name = '',
  ) {
    this.use = model.uses;
  }

  /** False when the model has left, and when it is somebody else's now. */
  get isThere(): boolean {
    return this.model.uses === this.use && this.model.sp.activeInTree && this.model.scene !== null;
  }

  /** Where it is now; the vector is the model's own. */
  get place(): Vector3 {
    return this.model.getHelperPos(this.name);
  }
}
