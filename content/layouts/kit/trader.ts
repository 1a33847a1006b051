import type { LayoutNode } from '#engine';
import { bubble } from '../../art/chat';
import { color } from '../../art/palette';
import { image } from './boxes';
import { node, type Place } from './node';
import { label } from './texts';

/** The wandering trader behind his counter, on whose edge `bottom` lies, and what he says about today's goods. */
export function traderAt(ref: string, { bottom = 0 }: Place): readonly LayoutNode[] {
  const foot = Number(bottom);
  return [
    node(
      'Panel',
      '',
      { right: -6, bottom: foot, width: 350, height: 250, scroll: 'none', touchable: false },
      [image('', 'hero_pics/trader.png', { x: 0, y: -48, width: 378, height: 540 })],
    ),
    image('', bubble, { left: 128, bottom: foot + 54, width: 292, height: 92, touchable: false }),
    label(ref, '', {
      left: 150,
      bottom: foot + 68,
      width: 240,
      height: 66,
      valign: 'middle',
      fontSize: 23,
      leading: 6,
      wordWrap: true,
      color: color.text,
    }),
  ];
}
