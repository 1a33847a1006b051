import {
  box,
  choiceCell,
  color,
  fill,
  grid,
  growPage,
  heading,
  image,
  label,
  middle,
  panel,
  rulesButton,
  skillRow,
} from '../../kit';

/** A step of the rank: lit once it is taken. */
const step = box('', { width: 30, height: 30 }, [image('', '', { name: 'skin', ...fill })]);

/** The squad's bloodlines: how far one has woken, what it gives, and what its next step costs. */
export default growPage(
  {
    strip: [grid('bloodItemList', choiceCell(), { left: 0, top: 0, repeatX: 3, gapX: 15 })],
    stage: [
      panel('', fill, [
        heading('bloodName', '', { left: 32, top: 30 }),
        label('bloodLv', '', { left: 190, top: 32 }),
        rulesButton('helpBtn', { right: 24, top: 12 }),
        box('selectBloodItem', { centerX: 0, top: 116, width: 270, height: 270 }, [
          image('', '', { name: 'frame', ...fill }),
          image('', '', { name: 'icon', ...middle, width: 228, height: 228 }),
        ]),
        grid('steps', step, {
          centerX: 0,
          top: 414,
          width: 390,
          height: 30,
          repeatX: 10,
          repeatY: 1,
          gapX: 10,
        }),
        label('bloodDesc', '', {
          centerX: 0,
          top: 474,
          width: 560,
          align: 'center',
          wordWrap: true,
          leading: 8,
        }),
        skillRow('skillBox', { name: 'lv', left: 176 }),
      ]),
    ],
    gains: 'attList',
    price: 'costList',
    button: 'upBtn',
    text: '',
    rows: 2,
  },
  [label('maxLvShow', '', { centerX: 0, bottom: 186, color: color.gain, visible: false })],
);
