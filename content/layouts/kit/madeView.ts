import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { revealView } from './frames';
import { heading, number } from './texts';

/** Shows off what has just been made; a tap on it tells what it is. */
export function madeView(words: string): LayoutNode {
  return revealView({ dim: 0.7, width: 560, height: 400 }, [
    heading('', words, { centerX: 0, top: 44, fontSize: 34, color: color.gold }),
    box('item', { centerX: 0, top: 122, width: 480, height: 230, hit: 'area' }, [
      image('', ui.emptyCell, { name: 'frame', centerX: 0, top: 0, width: 160, height: 160 }),
      image('', '', { name: 'skin', centerX: 0, top: 4, width: 152, height: 152 }),
      number('', '', { name: 'num', left: 330, top: 118, fontSize: 34, color: color.value }),
      heading('', '', { name: 'name', centerX: 0, top: 180, fontSize: 28 }),
    ]),
  ]);
}
