import { Image, Label, type Node, RichText } from '#engine';
import { TipHeadLayout } from '#layouts/prefab/tipHead';
import { DetailsViewLayout } from '#layouts/Scenes/Tip/DetailsView';
import { ResConfig } from '#src/Config/ResConfig';
import { Latest } from '#src/Torv/TorvCore/Net/Latest';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { TextBox } from './TextBox';
import { Widgets } from './Widgets';

/** Room between the edges of the tip and what it holds; a head comes close to the upper one. */
const edges = { head: 2, top: 16, bottom: 20 };

export const Const = {
  FontSize: 22,
  /** Width of all that scrolls. */
  ClipWidth: 418,
  /** What is longer scrolls. */
  MaxHeight: 860,
} as const;

/**
 * The column of a tip: what it says from top to bottom. In its middle stands the clip, which scrolls when there is
 * more to say than there is room.
 */
export abstract class TipColumn extends UIPanel<DetailsViewLayout> {
  static readonly layout = DetailsViewLayout;
  static readonly ress = [...TipHeadLayout.files, ...TextBox.files, ResConfig.engineUIRes.atlas.goods];

  protected readonly heads = new Widgets(() => new TipHeadLayout());
  protected readonly textBoxes = new Widgets(() => new TextBox());
  protected readonly richTexts = new Widgets(() => new RichText());
  protected readonly labels = new Widgets(() => new Label());
  protected readonly images = new Widgets(() => new Image());
  private readonly filling = new Latest();
  private isClean = true;
  /** Tells whoever has to wait before he goes on filling the tip whether it is still his. */
  stands = this.filling.begin();

  /** Nothing has been built since the tip was cleared. */
  get clean(): boolean {
    return this.isClean;
  }

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { column, clip_panel, clip_body } = this.ui;
    column.on('resize', this.fit, this);
    clip_body.on('resize', this.fit, this);
    clip_panel.scrollBar.on('change', this.shade, this);
  }

  /** Puts something below all that the column holds. */
  compsQueue<T extends Node>(element: T): T {
    element.visible = true;
    return this.ui.column.addChild(element);
  }

  /** Puts something into the clip, below all else or right below `above`. The first one brings the clip into the column. */
  clipQueue<T extends Node>(element: T, above?: Node): T {
    const { comp_clip, clip_body } = this.ui;
    if (!comp_clip.visible) this.compsQueue(comp_clip);
    element.visible = true;
    return clip_body.addChild(element, above && clip_body.children.indexOf(above) + 1);
  }

  /** Shows what has been queued. */
  async buildView(): Promise<this> {
    this.isClean = false;
    this.ui.tip.visible = true;
    return this;
  }

  /** Empties the tip; whoever was filling it stops. */
  clearPanel(): void {
    const { tip, column, clip_panel, clip_body } = this.ui;
    for (const kind of [this.heads, this.textBoxes, this.richTexts, this.labels, this.images])
      kind.takeBack();
    // what there is only one of stays where it is
    for (const part of [...column.children, ...clip_body.children]) part.visible = false;
    tip.visible = false;
    clip_panel.scrollBar.value = 0;
    this.isClean = true;
    this.stands = this.filling.begin();
  }

  /** Gives the clip the room that the rest of the column leaves. */
  private fit(): void {
    const { view_common, column, comp_clip, clip_body } = this.ui;
    const isHeaded = column.children.find(({ visible }) => visible) !== comp_clip;
    column.y = isHeaded ? edges.head : edges.top;
    const rest = column.height - (comp_clip.visible ? comp_clip.height : 0) + column.y + edges.bottom;
    comp_clip.height = Math.min(clip_body.height, Const.MaxHeight - rest);
    view_common.height = column.height + column.y + edges.bottom;
    this.shade();
  }

  /** The end of the clip is dark while there is more below. */
  private shade(): void {
    const { value, max } = this.ui.clip_panel.scrollBar;
    this.ui.clip_shade.visible = value < max;
  }
}
