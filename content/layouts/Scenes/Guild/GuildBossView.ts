import { windowFrame } from '../../../art/windowFrame';
import {
  bossList,
  box,
  caption,
  color,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  middle,
  number,
  page,
  plainButton,
  primaryButton,
  progressBar,
  redDot,
  ui,
} from '../../kit';

const labelStyle = { fontSize: 26 } as const;

/** A boss, when he comes, and how many of one's own are there; a tap opens his place under it. */
const boss = box('', { width: 702, height: 124 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.heroFrame, { left: 14, centerY: 0, width: 96, height: 96 }),
  image('', '', { name: 'icon', left: 17, centerY: 0, width: 90, height: 90 }),
  box('', { name: 'killed', left: 16, top: 74, width: 92, height: 32, visible: false }, [
    image('', ui.badge, fill),
    label('', '已击败', { ...middle, fontSize: 20, bold: true, color: color.value }),
  ]),
  redDot('', { name: 'dot', left: 96, top: 6 }),
  heading('', '', { name: 'boss_name', left: 128, top: 14 }),
  label('', '', { name: 'revive', left: 128, top: 54, fontSize: 21, color: color.gold }),
  caption('', '', { name: 'people_num', left: 128, bottom: 12 }),
  plainButton('', '伤害排行', { name: 'btn_rank', right: 16, centerY: 0, width: 150, labelStyle }),
]);

/** The guild's bosses. `detail` lies under the open one: he, and who stands before him already. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    bossList('list_boss', { left: 24, top: 108, width: 702, bottom: 136, gapY: 10 }, boss),
    box('detail', { width: 702, height: 640 }, [
      box('', { width: 702, height: 630 }, [
        image('', 'uiRes/guild/boss_ground.jpg', fill),
        image('figure', '', { left: 20, top: 12, width: 364, height: 520 }),
        image('', 'uiRes/guild/boss_crowd.png', { left: 4, bottom: 100 }),
        image('', ui.footShade, { left: 2, right: 2, bottom: 2, height: 130 }),
        image('', windowFrame, fill),
        heading('boss_says', '', { left: 424, top: 34, fontSize: 22 }),
        progressBar('boss_hp', 'red', { left: 424, top: 84, width: 250, height: 28 }),
        number('boss_hp_num', '', { left: 424, top: 86, width: 250, align: 'center' }),
        caption('', '在场', { left: 424, top: 138, color: color.text }),
        label('people_here', '', { right: 28, top: 134, fontSize: 26, bold: true, color: color.gold }),
        groupTitle('参与奖励', { left: 424, top: 196, width: 240 }),
        grid('list_award', itemCell('', { width: 76, height: 76 }), {
          left: 424,
          top: 240,
          width: 250,
          height: 76,
          repeatY: 1,
          gapX: 11,
          scroll: 'horizontal',
        }),
        plainButton('btn_award', '全部奖励', { left: 424, right: 28, top: 334, height: 72, labelStyle }),
        plainButton('btn_vip', 'VIP功能', { left: 20, bottom: 18, width: 180, height: 80, labelStyle }),
        primaryButton('btn_challenge', '挑 战', { right: 20, bottom: 18, width: 320, height: 80 }),
      ]),
    ]),
  ]),
]);
