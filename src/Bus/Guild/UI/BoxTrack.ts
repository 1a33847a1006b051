import { Image, type Node, type Panel, set } from '#engine';
import type { vorlane_pt } from '#messages';
import { openItemsTip } from '../../Common/goods/detailTips';

type Points = Pick<vorlane_pt.Sc_10270004, 'treasure_integral' | 'integral_state'>;

/** Places of the steps: from one to the next, the first one, and their heights, which alternate. */
const [pace, first] = [195, 270];
const [even, odd, way] = [144, 57, 93];
const size = 96;
/** Room beside the steps, and where the shown one stands in the track. */
const [margin, middle] = [636, 318];

/** A step with the way to the next one, which the last doesn't have. */
interface Step {
  readonly node: Image;
  readonly icon: Image;
  readonly light: Image;
  readonly way: Image | undefined;
}

/** The way of rewards for box points: steps light up as they are reached, and go out when they are claimed. */
export class BoxTrack {
  /** The one that is shown, from 0. */
  chosen = 0;
  /** The one to which the track was last scrolled; from there a finger may move it. */
  private inMiddle = -1;
  private readonly steps: readonly Step[];
  private readonly rows = [...m.st.getGuildBox().values()];

  constructor(
    private readonly panel: Panel,
    track: Node,
    private readonly frame: Node,
    onChoose: () => void,
  ) {
    track.width = margin + pace * (this.rows.length - 1);
    this.steps = this.rows.map(({ award: [[item = 0] = []] }, index) => {
      const x = first + pace * index;
      const isEven = index % 2 === 0;
      const node = picture(track, 'common2/ty_lab_quality', {
        x,
        y: isEven ? even : odd,
        width: size,
        height: size,
      });
      const skin = m.st.GetItemData(item)?.src ?? '';
      const icon = picture(node, '', { skin, x: 8, y: 8, width: 80, height: 80, grey: true });
      const light = { x: -9, y: -10, width: 115, height: 115, grid: '21,21,21,21', visible: false };
      node.hit = 'area';
      node.on(
        'click',
        () => {
          if (this.chosen === index) void openItemsTip(item);
          this.chosen = index;
          onChoose();
        },
        this,
      );
      return {
        node,
        icon,
        light: picture(node, 'guild1/clip_feat_03', light),
        way:
          index < this.rows.length - 1
            ? picture(track, 'guild1/clip_feat_02', {
                y: way,
                grey: true,
                ...(isEven ? { x: x + 76 } : { x: x + 217, scaleX: -1 }),
              })
            : undefined,
      };
    });
  }

  get row() {
    return this.rows[this.chosen];
  }

  /** Chooses what can be claimed, or else what comes next. */
  begin(points: Points): void {
    const open = this.rows.findIndex((_, index) => isOpen(this.rows, points, index));
    const ahead = this.rows.findIndex(({ integral_need }) => integral_need > points.treasure_integral);
    this.chosen = open >= 0 ? open : ahead >= 0 ? ahead : this.rows.length - 1;
  }

  /** Whether there is a step that isn't claimed yet. */
  hasLeft({ integral_state }: Points): boolean {
    return integral_state.length < this.rows.length;
  }

  draw(points: Points): void {
    for (const [index, { icon, light, way: road }] of this.steps.entries()) {
      const isLit = isOpen(this.rows, points, index);
      icon.grey = !isLit;
      light.visible = isLit;
      if (road) road.grey = (this.rows[index + 1]?.integral_need ?? 0) > points.treasure_integral;
    }
    const { node } = this.steps[this.chosen] ?? {};
    if (!node) return;
    set(this.frame, { x: node.x - 1, y: node.y - 2, visible: true });
    if (this.chosen === this.inMiddle) return;
    this.inMiddle = this.chosen;
    this.panel.scrollBar.value = node.x + size / 2 - middle;
  }
}

/** Whether a step is reached and not claimed yet. */
const isOpen = (
  rows: readonly { readonly integral_need: number }[],
  { treasure_integral, integral_state }: Points,
  index: number,
): boolean =>
  (rows[index]?.integral_need ?? Number.POSITIVE_INFINITY) <= treasure_integral &&
  integral_state.every(({ integral_id }) => integral_id !== index + 1);

function picture(parent: Node, file: string, props: object): Image {
  const image = set(new Image(), { skin: `uiRes/${file}.png`, ...props });
  parent.addChild(image);
  return image;
}
