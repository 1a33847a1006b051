import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { fill, middle, node, type Place, type Props } from './node';
import { caption, label, typeScale } from './texts';

/** Says that something waits here. Hidden until code shows it. */
export function redDot(ref: string, props: Props<'Image'> = {}): LayoutNode {
  const edge = props.left === undefined ? { right: -8 } : {};
  return image(ref, ui.redDot, { ...edge, top: -8, visible: false, ...props });
}

/** Frames the one that is chosen. Hidden until code shows it. */
export function chosenFrame(
  ref: string,
  props: Props<'Image'> = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const edges = { left: -4, right: -4, top: -4, bottom: -4 };
  const look = { grid: '18,18,18,18', visible: false, ...edges, ...props };
  return image(ref, 'uiRes/common2/ty_clip_select_01.png', look, children);
}

/** A short word that a row can bear. Hidden until code shows it. */
export function wordTag(text: string, props: Place): LayoutNode {
  const fontSize = 20;
  return box('', { width: text.length * fontSize + 24, height: 34, visible: false, ...props }, [
    image('', ui.pill, fill),
    label('', text, { ...middle, fontSize }),
  ]);
}

/** A picture that stands free before the world, on a soft dark spot; in a box of 88 × 96 its name has room below. */
export function freeSign(skin: string, name = ''): LayoutNode[] {
  return [
    image('', 'uiRes/main-view/spot.png', { centerX: 0, top: -6, width: 92, height: 92, hit: 'through' }),
    image('', skin, { name, centerX: 0, top: 2, width: 68, height: 68 }),
  ];
}

/** In place of a list that holds nothing: says so, or better what would fill it; `way` does so in a second line. */
export function emptyNote(
  ref: string,
  text: string,
  { way, ...props }: Place & { readonly way?: string } = {},
): LayoutNode {
  const height = way ? 216 : 176;
  return box(ref, { ...middle, width: 520, height, visible: false, ...props }, [
    image('', ui.nothing, { centerX: 0, top: 0 }),
    caption('', text, { centerX: 0, top: 146, fontSize: 24 }),
    ...(way ? [caption('', way, { centerX: 0, bottom: 0, fontSize: 24 })] : []),
  ]);
}

/** How often something can still be done, behind its sign. */
export function timesLeft(ref: string, sign: string, props: Place = {}): LayoutNode {
  return box('', { width: 150, height: 84, ...props }, [
    image('', sign, { left: 0, centerY: 0, width: 64, height: 64 }),
    node('Label', ref, { left: 76, centerY: 0, ...typeScale.title }),
  ]);
}

/**
 * To both sides of what a finger turns, so far from the edges: they lead to the page before and after. Each is as large
 * as a finger, most of it away from what it turns.
 */
export function turnArrows(
  edge: number,
  top: number,
  [left, right]: readonly [string, string] = ['l_arrow', 'r_arrow'],
): readonly LayoutNode[] {
  const room = 32;
  const arrow = (ref: string, side: 'left' | 'right', scaleX: number) =>
    box(ref, { [side]: edge - room, top: top - room, width: 72, height: 120 }, [
      image('', 'uiRes/common2/ty_btn_arrow_01.png', { [side]: room, centerY: 0, scaleX, anchorX: 0.5 }),
    ]);
  return [arrow(left, 'left', -1), arrow(right, 'right', 1)];
}

/** Which of several pages is open. */
export function pageDots(ref: string, count: number, props: Props<'Tab'> = {}): LayoutNode {
  return node('Tab', ref, { skin: ui.pageDots.skin, count, gap: 10, selectedIndex: 0, ...props });
}

/** Of the row of stars. */
const [starsWidth, starSize] = [81, 26];

/** Room for the stars of a gene, which `setStars` shows. */
export function starRow(props: Place = {}): LayoutNode {
  const star = (x: number) =>
    image('', 'uiRes/gene/icon_star_light.png', { x, width: starSize, height: starSize });
  return box('', { name: 'stars', width: starsWidth, height: starSize, visible: false, ...props }, [
    star(27),
    star(0),
    star(55),
  ]);
}

/** The same in the middle of the foot of a square cell. */
export function starsBelow(size: number, scale: number): LayoutNode {
  const left = Math.round((size - starsWidth * scale) / 2);
  const top = Math.round(size - 5 - starSize * scale);
  return starRow({ left, top, scaleX: scale, scaleY: scale });
}
