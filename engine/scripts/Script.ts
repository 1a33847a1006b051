import type { Node } from '../nodes/Node';

/** Behaviour on a node. The hooks must bear being called by feature code too, off the stage and twice. */
export abstract class Script<N extends Node = Node> {
  /** The node that carries this script; set before any hook runs. */
  readonly owner!: N;

  /** Once, before the first `onEnable`. */
  onAwake?(): void;
  /** Each time the owner comes onto the stage. */
  onEnable?(): void;
  /** Each time the owner leaves the stage. */
  onDisable?(): void;
  /** When the owner is destroyed. */
  onDestroy?(): void;
}
