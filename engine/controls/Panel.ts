import { Box } from '../nodes/Box';
import type { Rect } from '../nodes/coordinates';
import { askToDraw, type Drawable } from '../nodes/drawing';
import type { Node } from '../nodes/Node';
import { tellWhenSettled } from '../nodes/settling';
import type { Scroller } from '../pointer/Scroller';
import type { ScrollBar } from './ScrollBar';
import { Scrolling, type ScrollMode } from './Scrolling';

/** What children may stick out of their own rectangle and still be drawn at the edge. */
const margin = 60;

/** The inner box of a panel; it moves, and tells the panel when its children or its size change. */
class Content extends Box {
  constructor(
    private readonly childrenChanged: () => void,
    private readonly resizedContent: () => void,
  ) {
    super();
    this.name = 'content';
    this.hit = 'through';
    this.display.isRenderGroup = true;
  }

  override childChanged(): void {
    super.childChanged();
    this.childrenChanged();
  }

  override settled(): void {
    this.resizedContent();
    super.settled();
  }

  protected override sizeChanged(width: number, height: number): void {
    super.sizeChanged(width, height);
    tellWhenSettled(this);
  }
}

/** Shows a part of its content, which may scroll. Children are put into the content. */
export class Panel extends Box implements Drawable {
  readonly content: Box = new Content(
    () => askToDraw(this),
    () => this.fitRange(),
  );
  private readonly frame: Rect = { x: 0, y: 0, width: 0, height: 0 };
  private readonly scrolling = new Scrolling(this, () => this.moveContent());

  constructor() {
    super();
    super.addChild(this.content);
    this.clip = this.frame;
  }

  override get children(): readonly Node[] {
    return this.content.children;
  }

  get scroll(): ScrollMode {
    return this.scrolling.mode;
  }
  set scroll(mode: ScrollMode) {
    this.scrolling.mode = mode;
    this.fitContent();
  }

  get scrollBar(): ScrollBar {
    return this.scrolling.bar;
  }

  override get scroller(): Scroller | null {
    return this.scrolling.mode === 'none' ? null : this.scrolling;
  }

  override addChild<T extends Node>(child: T, index?: number): T {
    return this.content.addChild(child, index);
  }

  override removeChild(child: Node): void {
    this.content.removeChild(child);
  }

  override getChildByName(name: string): Node | null {
    return name === this.content.name ? this.content : super.getChildByName(name);
  }

  override settled(): void {
    this.fitRange();
    super.settled();
  }

  /** Leaves out of the drawing what lies outside the frame. 3D effects have no size and may reach into it. */
  drawContent(): void {
    const { x, y } = this.content.display.position;
    const { width, height } = this.frame;
    for (const child of this.content.children) {
      const left = child.display.position.x - child.display.pivot.x * child.scaleX + x;
      const top = child.display.position.y - child.display.pivot.y * child.scaleY + y;
      const right = left + child.settledWidth * child.scaleX;
      const bottom = top + child.settledHeight * child.scaleY;
      const sized = child.settledWidth > 0 || child.settledHeight > 0;
      const seen = right > -margin && bottom > -margin && left < width + margin && top < height + margin;
      child.display.culled = !seen && sized && child.rotation === 0;
    }
  }

  protected override enteredStage(): void {
    askToDraw(this);
  }

  protected override sizeChanged(width: number, height: number): void {
    super.sizeChanged(width, height);
    this.frame.width = width;
    this.frame.height = height;
    this.fitContent();
    tellWhenSettled(this);
    askToDraw(this);
  }

  /** Across its way the content is as large as the panel, so that children can keep to both edges. */
  private fitContent(): void {
    const { scroll, frame, content } = this;
    content.width = scroll === 'horizontal' ? null : frame.width;
    content.height = scroll === 'vertical' ? null : frame.height;
  }

  /** The range is the part of the content that does not fit. */
  private fitRange(): void {
    const { content, scroll, scrollBar } = this;
    scrollBar.max = scroll === 'horizontal' ? content.width - this.width : content.height - this.height;
  }

  private moveContent(): void {
    this.scrolling.place(this.content);
    askToDraw(this);
  }
}
