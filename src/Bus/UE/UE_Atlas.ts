import { type AtlasFile, FrameAnimation, frameSets, loader, type Node, type Point } from '#engine';
import { format } from '#src/Torv/TorvCore/utils/format';
import { LUEMgr } from '#src/Torv/TorvEngine/EngineUI/LUEMgr';
import { effectRow, UIEffect } from '#src/Torv/TorvEngine/EngineUI/UIEffect';
import type { IT_uecontrol } from '#tables';

/** One showing of an effect. */
interface Run {
  readonly row: IT_uecontrol;
  readonly url: string;
  readonly offset: Point | null | undefined;
  readonly callBack: (() => void) | null | undefined;
  /** Goes when it has played; otherwise it stays on its last picture. */
  readonly autoRemove: boolean;
}

/** Pictures of an atlas, one after the other. */
export class UE_Atlas extends UIEffect<FrameAnimation> {
  readonly ueName = 'ue_atlas';
  readonly #runs = new Map<FrameAnimation, Run>();
  /** The frame sets made from each atlas; they go when it does. */
  readonly #sets = new Map<string, Set<string>>();

  create(
    id: number,
    parent: Node,
    offset?: Point | null,
    callBack?: (() => void) | null,
    autoRemove = true,
  ): FrameAnimation | undefined {
    const row = effectRow(id);
    const node = row && this.addNode(id, parent, row);
    if (!node) return undefined;
    const url = format(LUEMgr.URL, `${row.ue_path}.atlas`);
    const run = { row, url, offset, callBack, autoRemove };
    this.#runs.set(node, run);
    m.resMgr.retainRes(url);
    void this.#play(node, run);
    return node;
  }

  override removeOne(node: FrameAnimation): void {
    const run = this.#runs.get(node);
    this.#runs.delete(node);
    if (run) m.resMgr.releaseRes(run.url);
    super.removeOne(node);
  }

  override pause(node: FrameAnimation): void {
    node.stop();
  }

  override resume(node: FrameAnimation): void {
    node.play(node.index);
  }

  protected makeNode(): FrameAnimation {
    const node = new FrameAnimation();
    node.manual = true;
    return node;
  }

  protected override execute(node: FrameAnimation): void {
    if (node.playing) node.step();
  }

  protected override reset(node: FrameAnimation): void {
    node.stop();
    node.offAll();
    node.source = '';
    node.skin = '';
    node.scaleX = node.scaleY = 1;
  }

  /** Starts at once when the pictures are there; not at all when the node is removed before they come. */
  async #play(node: FrameAnimation, run: Run): Promise<void> {
    const { row, url } = run;
    const set = String(row.id);
    if (!frameSets.has(set)) {
      if (!loader.get(url)) await loader.load([url]);
      if (this.#runs.get(node) !== run) return;
      this.#makeSet(set, run);
    }
    if (!frameSets.has(set)) {
      if (!row.loop) this.#end(node, run);
      return;
    }
    const { width: parentWidth = 0, height: parentHeight = 0 } = node.parent ?? {};
    node.loop = Boolean(row.loop);
    node.source = set;
    node.once('complete', () => this.#end(node, run), this);
    node.play();
    const width = row.wh?.[0] || node.width;
    const height = row.wh?.[1] || node.height;
    const { offset } = run;
    node.x = offset ? offset.x - Math.trunc(width / 2) : Math.trunc((parentWidth - width) / 2);
    node.y = offset ? offset.y - Math.trunc(height / 2) : Math.trunc((parentHeight - height) / 2);
  }

  #end(node: FrameAnimation, { autoRemove, callBack }: Run): void {
    if (autoRemove) this.removeOne(node);
    callBack?.();
  }

  /** Pictures of the whole atlas, or those that the row counts. */
  #makeSet(set: string, { row, url }: Run): void {
    const atlas = loader.get<AtlasFile>(url);
    if (!atlas) return;
    const [first, end] = row.clip ?? [0, 0];
    const pictures = row.clip
      ? Array.from(
          { length: end - first },
          (_, i) => `${row.ue_path}/${String(first + i).padStart(2, '0')}.png`,
        )
      : Object.keys(atlas.frames).sort();
    frameSets.make(set, pictures);
    this.#dropWithAtlas(set, url);
  }

  #dropWithAtlas(set: string, url: string): void {
    const sets = this.#sets.get(url) ?? new Set();
    sets.add(set);
    if (this.#sets.has(url)) return;
    this.#sets.set(url, sets);
    m.resMgr.gcCb(url, () => {
      for (const name of sets) frameSets.drop(name);
    });
  }
}
