import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { ui } from '../../art/ui';
import { fill, node, type Place, type Props } from './node';

/** Root of a screen. Touches beside its content reach what lies under it. */
export function view(children: readonly LayoutNode[]): LayoutNode {
  return node('Box', '', { width: 750, height: 1334, hit: 'through' }, children);
}

/** Root of a screen over the 3D world, which is darker behind words: `head` and `foot` are how high at each edge. */
export function worldView(head: number, foot: number, children: readonly LayoutNode[]): LayoutNode {
  return view([
    image('', ui.headShade, { left: 0, right: 0, top: 0, height: head, hit: 'through' }),
    image('', ui.footShade, { left: 0, right: 0, bottom: 0, height: foot, hit: 'through' }),
    ...children,
  ]);
}

/** Root of a page that stands in the tab frame, before the wall of the command post. */
export function page(children: readonly LayoutNode[]): LayoutNode {
  return view([image('bg', 'uiRes/page_ground.jpg', { hit: 'area' }), ...children]);
}

/** Root of a part that views place or lists repeat. */
export function prefab(props: Props<'Box'>, children: readonly LayoutNode[]): LayoutNode {
  return node('Box', '', props, children);
}

/** Darkens what lies under a popup and keeps touches from it. */
export function cover(ref: string, props: Props<'Shape'> = {}): LayoutNode {
  return node('Shape', ref, {
    color: '#05080c',
    alpha: 0.72,
    hit: 'area',
    ...fill,
    ...props,
  });
}

export function box(ref: string, props: Props<'Box'>, children: readonly LayoutNode[] = []): LayoutNode {
  return node('Box', ref, props, children);
}

/** Children one below the other. */
export function vbox(ref: string, props: Props<'VBox'>, children: readonly LayoutNode[]): LayoutNode {
  return node('VBox', ref, { gap: 12, ...props }, children);
}

/** Children side by side. */
export function hbox(ref: string, props: Props<'HBox'>, children: readonly LayoutNode[]): LayoutNode {
  return node('HBox', ref, { gap: 12, ...props }, children);
}

/** A drawing of `content/art`, or a picture by its path. */
export function image(
  ref: string,
  picture: Picture | string,
  props: Props<'Image'> = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const look = typeof picture === 'string' ? { skin: picture } : { skin: picture.skin, grid: picture.grid };
  return node('Image', ref, { ...look, ...props }, children);
}

/** One of the equal frames of a picture: digits, ranks. */
export function clip(ref: string, { skin, frames = 1 }: Picture, props: Props<'Clip'> = {}): LayoutNode {
  return node('Clip', ref, { skin, count: frames, ...props });
}

/** Thin line between groups. */
export function divider(props: Place): LayoutNode {
  return image('', ui.divider, { height: 2, ...props });
}

/** Window on content that is longer than itself. */
export function scrollPanel(ref: string, props: Props<'Panel'>, children: readonly LayoutNode[]): LayoutNode {
  return node('Panel', ref, { scroll: 'vertical', ...props }, children);
}
