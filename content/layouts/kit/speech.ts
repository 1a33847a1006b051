import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { image } from './boxes';
import { caption, label } from './texts';

/** The speaker from head to hip, behind the box with his words. */
export const figure = (ref: string, side: 'left' | 'right', bottom: number): LayoutNode =>
  image(ref, '', { [side]: 8, bottom, scaleX: 1, scaleY: 1, touchable: false });

/** What is said, under the name of whoever says it. */
export const speech = (name: string, words: string, bottom: number): LayoutNode =>
  image('', ui.panel, { left: 16, right: 16, bottom, height: 224 }, [
    image('', ui.title, { left: 24, top: -30, width: 240, height: 56 }, [
      label(name, '', {
        left: 28,
        right: 16,
        centerY: 0,
        color: color.gold,
        fontSize: 28,
        overflow: 'ellipsis',
      }),
    ]),
    label(words, '', {
      left: 40,
      right: 40,
      top: 54,
      height: 110,
      fontSize: 30,
      leading: 12,
      wordWrap: true,
    }),
    caption('', '点击继续', { right: 36, bottom: 18, fontSize: 20 }),
  ]);
