import type { LayoutNode } from '#engine';
import { ui } from '../../art/ui';
import { image } from './boxes';
import { node, type Place, type Props } from './node';
import { typeScale } from './texts';

/** Says that something waits here. Hidden until code shows it. */
export function redDot(ref: string, props: Props<'Image'> = {}): LayoutNode {
  return image(ref, ui.redDot, { right: -8, top: -8, visible: false, ...props });
}

/** A number or short word on a corner; as wide as its text. */
export function badge(ref: string, text: string, props: Place = {}): LayoutNode {
  return image('', ui.badge, { right: -8, top: -10, height: 28, width: 20 + text.length * 12, ...props }, [
    node('Label', ref, { text, ...typeScale.number, fontSize: 18, stroke: 0, centerX: 0, centerY: 0 }),
  ]);
}

/** Which of several pages is open. */
export function pageDots(ref: string, count: number, props: Props<'Tab'> = {}): LayoutNode {
  return node('Tab', ref, { skin: ui.pageDots.skin, count, gap: 10, selectedIndex: 0, ...props });
}
