import type { Point, Solid } from '../../kit/solids';
import type { Clip } from './moves/Clip';
import type { Rig } from './rigs/Rig';

/** What a model is for; each kind has clips and points that code counts on. */
export type ModelKind = 'hero' | 'monster' | 'boss' | 'npc' | 'mount' | 'companion' | 'item';

/** A place on the model that effects and the interface go to. */
export interface HelpPoint {
  readonly at: Point;
  /** Bone that moves it; without one it stands in the list of helpers. */
  readonly bone?: string;
}

/** Everything that the build needs to write one model file. */
export interface Model {
  readonly name: string;
  readonly kind: ModelKind;
  readonly rig: Rig;
  readonly solids: readonly Solid[];
  readonly points: Readonly<Record<string, HelpPoint>>;
  readonly clips: Readonly<Record<string, Clip>>;
  /** Radius of the faint disc below it; 0 for none. */
  readonly shadow: number;
  /** Opacity of that disc in its middle; 0.3 when absent. */
  readonly darkness?: number;
}

/** All models by their names. */
export const models = new Map<string, Model>();

export function addModel(model: Model): void {
  if (models.has(model.name)) throw new Error(`there are two models called "${model.name}"`);
  models.set(model.name, model);
}
