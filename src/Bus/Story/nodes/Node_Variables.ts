/*
 * Copies the props of a node into one map, where a later value replaces an earlier one under the
 * same key.
 */
import type { NodeID, StoryNode } from '#src/Its/StoryFile';
import { Node_Base } from './Node_Base';

/** Keeps values, beyond the end of the story. */
export class Node_Variables extends Node_Base<typeof NodeID.VARIABLES> {
  private readonly map = new Map<string, unknown>();

  getValue(key: string): unknown {
    return this.map.get(key);
  }

  protected execute(node: StoryNode<typeof NodeID.VARIABLES>): void {
    for (const [key, value] of Object.entries(node.props)) {
      const isNext = key === 'node' && String(value).includes('@next');
      this.map.set(key, isNext ? node.child : value);
    }
    this.complete(node);
  }
}
