import { box, caption, image, label, middle, node, prefab, ui } from '../../kit';

/** Distance from one name to the next; the third stands in the middle. */
const pitch = 214;

const names = ['火力', '指挥', '体魄'];

/** Names of the pages, turned by a finger or the arrows. */
export default prefab({ width: 702, height: 84 }, [
  image('', ui.chosenTab, { centerX: 0, top: 0, width: pitch, height: 84 }),
  box('strip', { left: 56, width: 590, top: 0, height: 84, clip: { x: 0, y: 0, width: 590, height: 84 } }, [
    ...Array.from({ length: 6 }, (_, i) =>
      box(
        `g${i + 1}`,
        { x: 295 + (i - 2) * pitch, y: 42, anchorX: 0.5, anchorY: 0.5, width: 190, height: 76 },
        [
          label('', names[i % 3] ?? '', { centerX: 0, top: 8, fontSize: 28, bold: true }),
          caption('', '', { name: 'msg', centerX: 0, top: 46, fontSize: 20 }),
        ],
      ),
    ),
  ]),
  box('lstControl', { left: 56, right: 56, top: 0, bottom: 0, hit: 'area' }),
  ...(['btnLeft', 'btnRight'] as const).map((ref, i) =>
    node('Button', ref, { [i ? 'right' : 'left']: 0, top: 4, width: 72, height: 76 }, [
      image('', 'uiRes/common2/ty_btn_arrow_01.png', {
        ...middle,
        scaleX: i ? 1 : -1,
        anchorX: 0.5,
      }),
    ]),
  ),
]);
