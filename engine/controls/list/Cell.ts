import type { Node } from '../../nodes/Node';

/** A node of a list that shows one record. */
export type Cell<N extends Node = Node> = N & { index: number };
