import {
  box,
  chosenFrame,
  color,
  fill,
  grid,
  growPage,
  heading,
  image,
  itemCell,
  label,
  middle,
  number,
  redDot,
  rulesButton,
  title,
} from '../../kit';

const level = (size: number) =>
  number('', '', { name: 'strg_num', right: 8, bottom: 5, fontSize: size, color: color.gain });

/** A place on the body with how far it is strengthened. */
const place = itemCell('', { width: 104, height: 104 }, [
  level(22),
  redDot('', { name: 'dot' }),
  chosenFrame('', { name: 'selectFrame' }),
]);

const side = (ref: string, at: object) =>
  grid(ref, place, { repeatX: 1, repeatY: 5, gapY: 22, top: 30, width: 104, height: 610, ...at });

/** The gear of one hero around the piece whose place is strengthened. */
export default growPage(
  {
    stage: [
      image('', 'uiRes/hero_stand.png', { centerX: 0, top: -30 }),
      side('equips_l', { left: 0 }),
      side('equips_r', { right: 0 }),
      box('selected', { centerX: 0, top: 300, width: 176, height: 176 }, [
        image('', '', { name: 'frame', ...fill }),
        image('', '', { name: 'skin', ...middle, width: 164, height: 164 }),
        level(32),
        heading('', '', { name: 'name', centerX: 0, bottom: -52 }),
      ]),
      heading('success', '强化成功', {
        centerX: 0,
        top: 190,
        anchorX: 0.5,
        anchorY: 0.5,
        fontSize: 52,
        color: color.amber,
        stroke: 6,
        strokeColor: color.ink,
        visible: false,
      }),
      title('nothing', '', { centerX: 0, top: 300, fontSize: 28, visible: false }),
      rulesButton('rules', { right: 128, top: 12 }, ''),
    ],
    rows: 1,
    button: 'btn_strong',
    text: '强化',
    heads: 'role_box',
    inPanel: 'in_panel',
  },
  [label('highest', '已强化到最高等级', { centerX: 0, bottom: 308, color: color.gain, visible: false })],
);
