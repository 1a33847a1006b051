import { box, fightButtons, image, page } from '../kit';

/** A hero on his stand; the squad's heads join him. */
export default page([
  image('', 'uiRes/hero_stand.png', { centerX: 0, top: 240 }),
  box(
    'box_model',
    {
      centerX: 0,
      top: 220,
      width: 460,
      height: 760,
      scripts: [
        {
          path: 'Bus/Common/UID3ModelShowComp',
          props: { renderTarget: { ref: 'img_model' }, enableCtrlModel: true },
        },
      ],
    },
    [image('img_model', '', { centerX: 0, centerY: 0, width: 1250, height: 1250, hit: 'through' })],
  ),
  fightButtons('list_act', { right: 24, top: 240, repeatY: 3 }),
]);
