import { longestName } from '#src/Const/nameLengths';
import {
  box,
  caption,
  color,
  image,
  input,
  label,
  list,
  modelBox,
  page,
  plainButton,
  primaryButton,
  signButton,
  title,
  ui,
} from '../../kit';

const classCell = box('', { width: 148, height: 148 }, [
  image('', '', { name: 'frame', grid: '20,20,20,20', left: 6, right: 6, top: 4, bottom: 8 }),
  image('', '', { name: 'skin', left: 12, right: 12, top: 10, bottom: 14 }),
  image('', '', { name: 'name_bg', grid: '12,12,12,12', left: 0, right: 0, bottom: 0, height: 40 }),
  label('', '', { name: 'h_name', centerX: 0, bottom: 6, color: color.gold }),
]);

/** Points up or down: there are more classes. */
const arrow = (ref: string, rotation: number, place: object) =>
  image(ref, 'uiRes/common2/ty_btn_arrow_01.png', { anchorX: 0.5, anchorY: 0.5, x: 98, rotation, ...place });

/** The classes at the left, and the chosen one on his stand. */
export default page([
  box('', { centerX: 76, centerY: -10, width: 598, height: 900 }, [
    image('', 'uiRes/hero_stand.png', { centerX: 0, top: 160 }),
    modelBox('hero_show_box', 'hero_texture', { left: 0, right: 0, top: 160, height: 720 }, { size: 1250 }),
    image('role_type', '', { left: 64, top: 8, width: 64, height: 64 }),
    image('role_title', '', { left: 144, top: 0 }),
    label('role_name', '', { left: 148, top: 86 }),
    caption('ifCanSel', '', { centerX: 0, bottom: 0, fontSize: 26, color: color.gold }),
    label('condition', '', { centerX: 0, bottom: -36 }),
  ]),
  box('', { left: 24, centerY: -10, width: 148, height: 860 }, [
    arrow('arrow_top', -90, { x: 74, top: 0, alpha: 0.2 }),
    list('role_list', classCell, { left: 0, top: 60, width: 148, height: 740, gapY: 0 }),
    arrow('arrow_bottom', 90, { x: 74, bottom: 0 }),
  ]),
  image('', ui.titleBar, { left: 0, right: 0, top: 0 }, [
    image('', ui.title, { left: 0, top: 13, width: 216 }, [title('', '选择队员', { left: 30, centerY: -1 })]),
  ]),
  box('name_box', { centerX: 0, bottom: 150, width: 440, height: 76 }, [
    input('name_input', '请输入您的昵称', { left: 0, right: 88, top: 2, maxLength: longestName.player }),
    signButton('name_sure', 'uiRes/createRole/dice.png', { right: 0, top: 0 }),
  ]),
  primaryButton('create_sure', '', { centerX: 0, bottom: 40, width: 320, height: 92 }),
  plainButton('goback', '返回', { centerX: 0, bottom: 40, width: 320, height: 92 }),
]);
