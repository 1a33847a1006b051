import type { Label, List, Node } from '#engine';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { LiveView } from '../../Common/pages/LiveView';
import { tapRows } from '../../Common/touch/tapRows';

const { atlas } = ResConfig.engineUIRes;

interface PageLayout extends Node {
  readonly list: List;
  /** In place of an empty list. */
  readonly box_none: Node;
  readonly txt_count: Label;
}

/** One of the lists of players in the friends' window. */
export abstract class SocialPage<L extends PageLayout, Entry> extends LiveView<L> {
  static readonly ress = [atlas.headicon, 'res/atlas/uiRes/social.atlas'];
  override layerType = LayerType.UseCommonTabViewLayer;
  private shown: readonly Entry[] = [];

  /** In the order of the page; nothing before the server has told. */
  protected abstract get entries(): readonly Entry[] | undefined;
  /** Says how many there are. */
  protected abstract countText(count: number): string;
  protected abstract recordOf(entry: Entry): object;
  /** A tap on a row; `target` is the part of it under the finger. */
  protected abstract choose(entry: Entry, target: Node): void;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    tapRows(
      this.ui.list,
      () => this.shown,
      (entry, target) => this.choose(entry, target),
    );
  }

  protected override draw(): void {
    const { entries = [], ui } = this;
    this.shown = entries;
    ui.box_none.visible = this.entries?.length === 0;
    ui.txt_count.text = this.countText(entries.length);
    ui.list.fill(entries.map((entry) => this.recordOf(entry)));
  }
}
