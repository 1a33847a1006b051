import type { LayoutNode } from '#engine';
import { box, image } from './boxes';
import type { Props } from './node';

/** The badge of an arena tier, 176 × 184 unless scaled, with the places where its stars glint. */
export function tierBadge(ref: string, props: Props<'Image'> = {}): LayoutNode {
  const spot = (name: string, x = 0, y = 0) => box('', { name, x, y });
  return image(ref, '', { width: 176, height: 184, ...props }, [
    spot('lightningPos', 88, 104),
    spot('starPos1'),
    spot('starPos2'),
    spot('starPos3'),
  ]);
}
