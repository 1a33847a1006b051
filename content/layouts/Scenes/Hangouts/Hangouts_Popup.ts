import type { LayoutNode } from '#engine';
import { results } from '../../../art/battle';
import {
  box,
  caption,
  color,
  cover,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  lineStop,
  list,
  listRow,
  middle,
  plainButton,
  popup,
  primaryButton,
  scrollPanel,
  ui,
  view,
} from '../../kit';

/** The banner over a result, and what lies under it. */
const banner = (end: 'vic' | 'def'): readonly LayoutNode[] => {
  const isWon = end === 'vic';
  return [
    cover(`bg_mask_${end}`, { visible: false }),
    image(
      `bg_${end}`,
      isWon ? results.ty_flat_win : results.ty_flat_lose,
      { left: 0, top: 420, visible: false },
      [
        image('', isWon ? results.img_win_01 : results.img_lose_01, {
          name: '_title',
          ...middle,
        }),
      ],
    ),
  ];
};

const window = (height: number) => image('', ui.popup, { left: 48, top: 0, width: 654, height, hit: 'area' });
const small = { width: 160, height: 72, labelStyle: { fontSize: 24 } };

/** A floor has been won: the train goes on. */
const victory = box(
  'box_victory',
  { left: 0, top: 606, width: 750, height: 620, hit: 'through', visible: false },
  [
    window(620),
    image('', 'uiRes/hangouts/next_stop.jpg', { left: 80, top: 82 }),
    heading('pass_name', '', { left: 82, top: 32, fontSize: 32, color: color.gold }),
    plainButton('vicbtn_stat', '伤害统计', { right: 66, top: 14, ...small }),
    image('', ui.lifeGround, { left: 120, width: 510, top: 235, height: 12 }),
    grid('stops', lineStop(), {
      left: 84,
      top: 213,
      width: 582,
      height: 56,
      repeatX: 10,
      repeatY: 1,
      gapX: 2,
    }),
    label('challage_time', '', { left: 84, top: 290, color: color.text }),
    label('rewared_exp', '', { right: 84, top: 290, color: color.value }),
    groupTitle('通关奖励', { left: 84, top: 336, width: 300 }),
    grid('list_reward', itemCell('', { width: 102, height: 102 }), {
      centerX: 0,
      top: 384,
      width: 550,
      height: 102,
      repeatY: 1,
      gapX: 10,
      scroll: 'horizontal',
    }),
    plainButton('vicbtn_confirm', '确 定', { x: 119, top: 508, width: 250, height: 84 }),
    primaryButton('vicbtn_next', '下一关', { x: 381, top: 508, width: 250, height: 84 }),
  ],
);

/** Something that makes the squad stronger; a tap leads to it. */
const way = box('', { width: 174, height: 150 }, [
  image('', ui.row, fill),
  image('', '', { name: 'icon', centerX: 0, top: 18, width: 76, height: 76 }),
  label('', '', { name: 'name', centerX: 0, bottom: 16 }),
]);

const defeat = box(
  'box_defeat',
  { left: 0, top: 606, width: 750, height: 470, hit: 'through', visible: false },
  [
    window(470),
    heading('', '小队已撤回，人都在', { left: 82, top: 32, fontSize: 28 }),
    plainButton('defbtn_stat', '伤害统计', { right: 66, top: 14, ...small }),
    groupTitle('回去准备一下', { left: 84, top: 112, width: 300 }),
    grid('list_lose', way, {
      left: 100,
      top: 164,
      width: 550,
      height: 150,
      repeatX: 3,
      repeatY: 1,
      gapX: 14,
    }),
    primaryButton('btn_confirm_def', '确 定', { x: 250, top: 352, width: 250, height: 84 }),
  ],
);

const best = box('', { width: 638, height: 87 }, [
  image('', 'uiRes/arena/lab_ranking_no1.png', {
    name: 'bg',
    grid: '18,18,18,18',
    left: 0,
    top: 0,
    width: 638,
    height: 81,
  }),
  image('', '', { name: 'badge', left: 12, top: 8, width: 64, height: 64 }),
  image('', ui.heroFrame, { left: 90, top: 7, width: 66, height: 66 }),
  image('', '', { name: 'skin', left: 93, top: 10, width: 60, height: 60 }),
  heading('', '', { name: 'name', left: 174, top: 24, fontSize: 26 }),
  label('', '', { name: 'floor', right: 24, top: 26, color: color.gold }),
]);

const other = listRow({ width: 638, height: 56 }, [
  label('', '', { name: 'rank', left: 12, width: 64, align: 'center', centerY: 0, color: color.caption }),
  label('', '', { name: 'name', left: 174, centerY: 0 }),
  label('', '', { name: 'floor', right: 24, centerY: 0, color: color.caption }),
]);

const ranking = box('box_ranking', { ...fill, visible: false }, [
  cover('rankBg'),
  popup('', { title: '巢穴排行', width: 700, height: 1000, close: 'rankclose' }, [
    scrollPanel('list_panel', { left: 31, top: 100, width: 638, height: 790 }, [
      box('panelBox', { width: 638, height: 790 }, [
        list('listtop', best, { left: 0, top: 0, width: 638, height: 261, gapY: 0 }),
        list('list', other, { left: 0, top: 261, width: 638, height: 529, gapY: 0 }),
      ]),
    ]),
    label('my_ranking', '', { left: 40, bottom: 36, fontSize: 26, bold: true, color: color.value }),
    caption('my_clear', '', { right: 40, bottom: 38, fontSize: 24, color: color.gold }),
  ]),
]);

/** What ends a fight of the lair, and who has come furthest. */
export default view([
  ...banner('vic'),
  ...banner('def'),
  box('box_achievement', { visible: false }),
  victory,
  defeat,
  ranking,
]);
