import type { LayoutNode } from '#engine';
import { box, color, hbox, image, label, middle, view } from '../../kit';

/** A gain on its way up: the currency and how much of it came. */
const bubble = (ref: string): LayoutNode =>
  image(
    ref,
    'uiRes/common2/lab_addition_01.png',
    { grid: '10,40,10,40', centerX: 0, top: 0, width: 260, height: 52, alpha: 0, touchable: false },
    [
      hbox('', { name: 'box', ...middle, gap: 10 }, [
        image('', 'uiRes/common2/coin.png', { name: 'img_icon', width: 44, height: 44 }),
        label('', '', { name: 'txt_count', fontSize: 30, bold: true, color: color.value, centerY: 0 }),
      ]),
    ],
  );

export default view([
  box('box_popContainer', { centerX: 0, top: 640, width: 260, height: 52, hit: 'through' }, [
    ...[1, 2, 3, 4, 5].map((number) => bubble(`img_head${number}`)),
  ]),
]);
