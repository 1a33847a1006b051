import { windowFrame } from '../../../art/windowFrame';
import {
  box,
  caption,
  color,
  fill,
  heading,
  image,
  label,
  list,
  middle,
  node,
  number,
  page,
  plainButton,
  prefab,
  primaryButton,
  ui,
} from '../../kit';

/** A guild with its place. The first three hang out their cloth: `item_bg`. */
const guild = prefab({ width: 702, height: 104 }, [
  image('', ui.row, fill),
  image('', 'uiRes/guild/stripe.png', { name: 'item_bg', ...fill }),
  number('', '', { name: 'item_rank', left: 24, top: 28, width: 60, align: 'center', fontSize: 32 }),
  heading('', '', { name: 'item_name', left: 112, top: 17 }),
  label('', '', { name: 'item_lv', left: 112, bottom: 15, fontSize: 22, color: color.gold }),
  caption('', '成员', { left: 186, bottom: 15 }),
  label('', '', { name: 'item_num', left: 236, bottom: 14, fontSize: 22, color: color.value }),
  caption('', '战力要求', { left: 392, top: 19, width: 130, align: 'center', fontSize: 20 }),
  label('', '', { name: 'item_limit', left: 392, bottom: 18, width: 130, align: 'center' }),
  node('Button', '', {
    name: 'btn_apply',
    skin: 'uiRes/common2/ty_btn _bule_plane1.png',
    states: 1,
    grid: '16,16,16,16',
    right: 16,
    centerY: 0,
    width: 150,
    height: 74,
    labelStyle: { fontSize: 28, bold: true, color: color.text },
  }),
]);

/** The plain at night, on which every fire is a guild, and who still has room at his. */
export default page([
  box('', { left: 24, top: 108, width: 702, height: 264 }, [
    image('', 'uiRes/guild/fires.jpg', fill),
    image('', windowFrame, fill),
    image('', ui.glass, { left: 16, top: 16, width: 330, height: 50 }, [
      label('', '每一堆火，都是一个兵团', { ...middle, fontSize: 22, color: color.value }),
    ]),
  ]),
  list('list_guild', guild, { left: 24, top: 384, width: 702, bottom: 240, gapY: 8 }),
  plainButton('btn_dis_guild', '退出兵团', { left: 24, bottom: 140, width: 230, height: 84, visible: false }),
  box('box_no_guild', { left: 24, right: 24, bottom: 140, height: 84 }, [
    plainButton('btn_create', '创建兵团', { left: 0, width: 250, height: 84 }),
    primaryButton('btn_all_apply', '一键申请', { right: 0, width: 320, height: 84 }),
  ]),
]);
