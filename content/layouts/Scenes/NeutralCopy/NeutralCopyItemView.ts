import { tick } from '../../../art/windowFrame';
import {
  box,
  caption,
  color,
  fill,
  grid,
  heading,
  image,
  label,
  middle,
  number,
  pictureHead,
  prefab,
  primaryButton,
  progressBar,
  starRow,
  ui,
  wordTag,
} from '../../kit';

const seats = Array.from({ length: 6 }, (_, i) =>
  image('', 'uiRes/neutralBossCopy/seat_free.png', {
    name: `seat${i + 1}`,
    x: i * 32,
    width: 34,
    height: 34,
  }),
);

/** What he may leave behind; `tag` marks what he always does. */
const drop = () =>
  box('', { width: 64, height: 64 }, [
    image('', '', { name: 'frame', ...fill }),
    image('', '', { name: 'icon', left: 2, right: 2, top: 2, bottom: 2 }),
    number('', '', { name: 'num', right: 6, bottom: 3, visible: false }),
    wordTag('必掉', { name: 'tag', centerX: 0, top: -12, scaleX: 0.8, scaleY: 0.8, visible: false }),
    starRow({ left: 0, bottom: 2, scaleX: 0.78, scaleY: 0.78 }),
    image('', '', { name: 'role_skin', left: 3, top: 3, width: 24, height: 24, visible: false }),
  ]);

/** A boss under his lamp, and who is there already. */
export default prefab({ width: 702, height: 330 }, [
  pictureHead('uiRes/neutralBossCopy/street.jpg', { left: 0, right: 0, top: 0, height: 330 }),
  image('', '', { name: 'figure', x: 28, y: 22, width: 203, height: 290 }),
  box('', { name: 'tag_dead', left: 66, top: 136, width: 128, height: 44, visible: false }, [
    image('', ui.badge, fill),
    label('', '已击败', { ...middle, fontSize: 22, bold: true, color: color.value }),
  ]),
  number('', '', { name: 'txt_time', left: 76, top: 190, fontSize: 26, color: color.gold, visible: false }),
  image('', ui.heroFrame, { left: 266, top: 18, width: 72, height: 72 }),
  image('', '', { name: 'img_head', left: 268, top: 20, width: 68, height: 68 }),
  heading('', '', { name: 'txt_name', left: 352, top: 16 }),
  caption('', '', { name: 'txt_level', right: 24, top: 22, color: color.gold }),
  progressBar('', 'red', { name: 'pro_blood', left: 352, top: 58, width: 326, height: 28 }),
  number('', '', { name: 'txt_bood', left: 490, top: 60, fontSize: 20 }),
  caption('', '', { name: 'txt_says', left: 260, top: 102, fontSize: 22, color: color.text }),
  caption('', '争夺：', { left: 268, top: 143, color: color.text }),
  box('', { name: 'seats', left: 330, top: 136, width: 200, height: 34 }, seats),
  label('', '', { name: 'txt_player_num', left: 536, top: 140, fontSize: 22, color: color.value }),
  grid('', drop(), {
    name: 'list_gene',
    left: 268,
    top: 174,
    width: 64,
    height: 64,
    repeatY: 1,
    gapX: 8,
  }),
  grid('', drop(), { name: 'list_award', left: 340, top: 174, width: 208, height: 64, repeatY: 1, gapX: 8 }),
  box('', { name: 'box_award', right: 16, top: 170, width: 96, height: 72, hit: 'area' }, [
    label('', '奖励\n总览', {
      right: 8,
      centerY: 0,
      align: 'right',
      fontSize: 21,
      leading: 4,
      color: color.energy,
    }),
  ]),
  box('', { name: 'check_focus', left: 262, bottom: 8, width: 140, height: 72, hit: 'area' }, [
    image('', ui.emptyCell, { left: 6, centerY: 0, width: 44, height: 44 }),
    image('', tick, { name: 'icon', left: 10, centerY: 0, width: 36, height: 36, visible: false }),
    label('', '关注', { left: 62, centerY: 0 }),
  ]),
  primaryButton('', '挑战', { name: 'btn_challenge', right: 16, bottom: 8, width: 250, height: 72 }),
]);
