import { box, color, fill, heading, image, label, middle, revealView, ui } from '../../kit';

/** What has opened: its sign flies from here to its place on the main screen. */
export default revealView(
  { dim: 0.5, centerY: null, top: 380, width: 560, height: 430 },
  [
    box('item', { centerX: 0, top: 60, width: 150, height: 150, hit: 'area' }, [
      image('', ui.heroFrame, fill),
      image('', '', { name: 'skin', ...middle, width: 110, height: 110 }),
    ]),
    label('open_state', '', {
      left: 372,
      top: 84,
      rotation: 12,
      fontSize: 28,
      bold: true,
      color: color.gain,
      stroke: 4,
      strokeColor: color.ink,
    }),
    heading('open_name', '', { centerX: 0, top: 226, fontSize: 34 }),
    label('open_des1', '', { centerX: 0, top: 284, color: color.gold }),
    label('open_des2', '', { centerX: 0, top: 328, width: 480, align: 'center', wordWrap: true }),
  ],
  [
    image('showImg', '', {
      x: 370,
      y: 515,
      anchorX: 0.5,
      anchorY: 0.5,
      width: 110,
      height: 110,
      touchable: false,
    }),
  ],
);
