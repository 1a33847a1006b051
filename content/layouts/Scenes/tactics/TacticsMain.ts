import {
  box,
  caption,
  choiceCell,
  color,
  fill,
  grid,
  growPage,
  heading,
  heroCell,
  image,
  label,
  number,
  panel,
  plainButton,
  rulesButton,
} from '../../kit';

/** A tactic to choose; the mark says which one is in use. */
const tactic = choiceCell([
  caption('', '使用中', { name: 'used', right: 10, bottom: 12, fontSize: 21, color: color.gain }),
]);

/** Where a hero stands. None of them lies on the way between two others. */
const place = (position: number, x: number, y: number) =>
  box(`box_pos${position}`, { x, y, width: 150, height: 186, hit: 'area' }, [
    caption('', '', { name: 'pos', centerX: 0, top: 0 }),
    heroCell('', { name: 'head', left: 13, top: 28 }),
    label('', '', { name: 'txt_name', centerX: 0, bottom: 4, fontSize: 22 }),
  ]);

/** How the squad stands, and what it is worth. */
export default growPage({
  strip: [grid('list_tactics', tactic, { left: 0, top: 0, repeatX: 3, gapX: 15 })],
  stage: [
    panel('', fill, [
      heading('txt_tactic', '', { left: 32, top: 30 }),
      label('txt_lv', '', { left: 190, top: 32, color: color.caption }),
      plainButton('img_location', '阵位加成', { right: 188, top: 12, width: 180 }),
      rulesButton('info_btn', { right: 24, top: 12 }),
      place(5, 276, 116),
      place(4, 60, 236),
      place(2, 492, 236),
      place(3, 160, 440),
      place(1, 392, 440),
      box('img_skill', { left: 32, bottom: 28, width: 300, height: 88, hit: 'area' }, [
        image('', '', { name: 'icon', left: 8, centerY: 0, width: 72, height: 72 }),
        image('', 'uiRes/common2/ty_icon_lock.png', {
          name: 'lock',
          left: 44,
          bottom: 0,
          width: 36,
          height: 36,
        }),
        number('', '', { name: 'name', left: 96, centerY: 0, fontSize: 24 }),
      ]),
      heroCell('box_posDrag', { visible: false }),
    ]),
  ],
  gains: 'list_attrs',
  price: 'list_cost',
  button: 'btn_upgrade',
  text: '',
  rows: 1,
});
