import type { Scene3D } from '#d3';
import type { Node, Point } from '#engine';
import type { IT_uecontrol } from '#tables';

/** A node that shows an effect. */
export interface EffectNode extends Node {
  /** ms from step to step; 0 takes none. */
  interval: number;
  /** Frame animations: from a picture on. Particle effects that were shown with a clip: that part of it. */
  play?(what?: string | number | ParticleOptions): void;
}

/** How a particle effect is shown. */
export interface ParticleOptions {
  /** Its width and height, or both in one. */
  readonly scale?: readonly [x: number, y?: number];
  /** Part of an animation, as shares of it; it stands still when both are equal. Without a name the usual one. */
  readonly clip?: { readonly name?: string; readonly start?: number; readonly end?: number };
}

/** Frame animations: whether one that has played goes. Particle effects: how they are shown. */
export type EffectOptions = boolean | ParticleOptions;

/** A kind of UI effect: makes its nodes, moves them on, and keeps removed ones for their next use. */
export abstract class UIEffect<N extends EffectNode = EffectNode> {
  /** Names of effect nodes begin with "ue_". */
  abstract readonly ueName: string;
  /** Nodes that show, in the order in which they came. */
  protected readonly queue_work: N[] = [];
  /** Removed nodes, the oldest first. */
  protected readonly queue_free: N[] = [];

  /** Where the particle effects stand. */
  get scene3d(): Scene3D | undefined {
    return undefined;
  }

  /** Once, before any effect shows. */
  init(): void {}

  /** Shows an effect on a node. `offset` is where its middle goes; without one it goes to that of the parent. */
  abstract create(
    id: number,
    parent: Node,
    offset?: Point | null,
    callBack?: (() => void) | null,
    options?: EffectOptions,
  ): N | undefined;

  protected abstract makeNode(): N;

  /** A node for an effect, on its parent; nothing when that effect runs there in a loop already. */
  protected addNode(id: number, parent: Node, { loop, interval }: IT_uecontrol): N | undefined {
    if (this.existRepeat(parent, id)) return undefined;
    const node = this.queue_free.shift() ?? this.makeNode();
    node.name = this.ueName;
    node.touchable = false;
    node._ueid = id;
    node._ueLoop = Boolean(loop);
    node.ueTime = 0;
    node.interval = interval;
    parent.addChild(node);
    this.queue_work.push(node);
    return node;
  }

  removeOne(node: N): void {
    node.remove();
    const index = this.queue_work.indexOf(node);
    if (index < 0) return;
    this.queue_work.splice(index, 1);
    if (node.destroyed) return;
    this.reset(node);
    this.queue_free.push(node);
  }

  /** Removes every effect of this kind that is a child of the node, whatever its id. */
  removeAll(parent: Node): void {
    for (const node of [...this.queue_work]) if (node.parent === parent) this.removeOne(node);
  }

  pause(_node: N): void {}

  resume(_node: N): void {}

  /** Moves on every node whose interval is over. One whose parent has dropped or destroyed it is taken back. */
  onLoop(ms: number): void {
    for (const node of [...this.queue_work]) {
      if (node.destroyed || !node.parent) {
        this.removeOne(node);
        continue;
      }
      if (!node.interval) continue;
      node.ueTime = (node.ueTime ?? 0) + ms;
      if (node.ueTime < node.interval) continue;
      this.execute(node, ms);
      node.ueTime = 0;
    }
  }

  existRepeat(parent: Node, id: number): boolean {
    return parent.children.some((child) => child._ueLoop && child._ueid === id);
  }

  preload(): string[] {
    return [];
  }

  /** Clears a removed node for its next use. */
  protected reset(_node: N): void {}

  /** One step of a node; `ms` is the length of the frame in which it falls. */
  protected execute(_node: N, _ms: number): void {}
}

/** The row of an effect. */
export function effectRow(id: number): IT_uecontrol | undefined {
  return m.st.table.cfg_uecontrol.rows.get(String(id));
}

declare module '../../../../engine/nodes/Node' {
  interface Node {
    /** Id of the UI effect that this node shows. */
    _ueid?: number;
    /** The effect goes on until it is hidden. */
    _ueLoop?: boolean;
    /** ms since its last step. */
    ueTime?: number;
  }
}
