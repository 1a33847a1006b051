import type { Node } from '../../nodes/Node';

/** A node of a list that shows one record. */
export interface Cell<T = unknown> extends Node {
  readonly data: T | null;
  index: number;
}
