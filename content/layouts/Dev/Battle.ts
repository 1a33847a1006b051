/*
 * Composes a still battle scene from fixed sample data. The two tables below are mapped into
 * pictures and hero cells, and the rest is placed by hand around them. Children are listed from
 * back to front, so the battlefield comes first and the signs, buttons and bars lie over the
 * fighters.
 */
import { samples } from '../../art/samples';
import {
  box,
  caption,
  color,
  heroCell,
  iconButton,
  image,
  label,
  number,
  primaryButton,
  progressBar,
  redDot,
  ui,
  vbox,
  view,
} from '../kit';

/**
 * Life and energy are shares from 0 to 1 and go straight into the bars. The order here is the
 * order on screen, and the index also makes the refs, `hero0` to `hero3`.
 */
const heroes = [
  { icon: samples.soldier, level: 'Lv42', life: 0.92, energy: 0.55 },
  { icon: samples.gunner, level: 'Lv41', life: 0.8, energy: 0.48 },
  { icon: samples.machine, level: 'Lv40', life: 0.55, energy: 0.33 },
  { icon: samples.hunter, level: 'Lv40', life: 0.7, energy: 0.42 },
];

/** Feet of the fighters on the ground; a negative scale looks to the left. */
const fighters = [
  { name: 'cike', x: 120, y: 930, scale: 0.34 },
  { name: 'nvqiangshou', x: 190, y: 800, scale: 0.3 },
  { name: 'tanke', x: 290, y: 890, scale: 0.36 },
  { name: 'walker', x: 500, y: 800, scale: -0.3 },
  { name: 'brute', x: 610, y: 890, scale: -0.36 },
];

/**
 * The anchor at the bottom middle makes x and y the point between the feet, so a negative scaleX
 * mirrors a fighter on the spot; scaleY takes the absolute value, or he would stand on his head.
 * Heroes are 148 apart from 14 on, which puts a fifth at 14 + 4 * 148 = 606, just where the locked
 * cell stands.
 */
export default view([
  image('', 'uiRes/samples/battlefield.jpg', { hit: 'area' }),
  ...fighters.map(({ name, x, y, scale }) =>
    image('', `hero_pics/${name}.png`, {
      x,
      y,
      anchorX: 0.5,
      anchorY: 1,
      scaleX: scale,
      scaleY: Math.abs(scale),
    }),
  ),
  image('', ui.tip, { left: 14, top: 98, width: 270, height: 84 }, [
    label('', '车坟 1-3', { left: 18, top: 12, bold: true, color: color.value }),
    caption('', '第 12 波 · 剩余 3', { left: 18, top: 46 }),
  ]),
  vbox('', { right: 14, top: 98, gap: 14 }, [
    iconButton('btn_gift', '福利', samples.gift, {}, [redDot('', { visible: true })]),
    iconButton('btn_sign', '签到', samples.calendar, {}, [redDot('', { visible: true })]),
    iconButton('btn_arena', '竞技', samples.battle),
    iconButton('btn_shop', '商店', samples.shop),
  ]),
  number('', '-1,273', { centerX: 160, top: 664, fontSize: 44, stroke: 7, strokeColor: color.loss }),
  primaryButton('btn_boss', '挑战首领', { centerX: 0, top: 916, width: 260 }),
  box(
    '',
    { left: 14, top: 1010 },
    heroes.map(({ icon, level, life, energy }, index) =>
      box('', { x: index * 148 }, [
        heroCell(`hero${index}`, { icon, level }),
        progressBar('', 'green', { top: 130, width: 124, height: 9, value: life }),
        progressBar('', 'blue', { top: 142, width: 124, height: 9, value: energy }),
      ]),
    ),
  ),
  image('', ui.emptyCell, { left: 606, top: 1010, width: 124, height: 124 }, [
    image('', samples.lock, { centerX: 0, centerY: 0, width: 52, height: 52 }),
  ]),
]);
