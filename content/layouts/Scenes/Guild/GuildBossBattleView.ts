import { results } from '../../../art/battle';
import {
  box,
  caption,
  color,
  fightButtons,
  fill,
  grid,
  groupTitle,
  hbox,
  heading,
  hurtRanking,
  image,
  itemCell,
  label,
  middle,
  number,
  plainButton,
  primaryButton,
  ui,
  worldView,
} from '../../kit';

const gain = (ref: string, icon: string, name: string, place: object) =>
  hbox('', { top: 262, height: 40, gap: 8, ...place }, [
    image('', icon, { centerY: 0, width: 38, height: 38 }),
    caption('', name, { centerY: 0 }),
    label(ref, '', { centerY: 0, bold: true, color: color.gain }),
  ]);

/** Over the fight of the guilds for one boss, and how it has ended. */
export default worldView(400, 300, [
  hurtRanking('box_rank', { left: 12, top: 112 }, '兵团伤害'),
  plainButton('btn_exit', '退 出', { right: 24, top: 24, width: 132 }),
  fightButtons('right_list', { right: 8, top: 350, width: 88, height: 312 }),
  box('win_bg', { ...fill, hit: 'area', visible: false }, [image('', 'uiRes/common2/all_ui_mask.png', fill)]),
  image('win_banner', results.ty_flat_win, { left: 0, top: 200, visible: false }, [
    image('win_title', results.img_win_01, middle),
  ]),
  image('win_window', ui.popup, { centerX: 0, top: 386, width: 654, height: 640, visible: false }, [
    heading('win_killer', '', {
      left: 40,
      top: 34,
      width: 420,
      fontSize: 24,
      leading: 10,
      wordWrap: true,
      color: color.text,
    }),
    itemCell('killer_award', { right: 40, top: 34, width: 102, height: 102 }),
    caption('', '最后一击', { right: 48, top: 144, fontSize: 20 }),
    label('win_rank', '', { left: 40, top: 196, fontSize: 30, bold: true, color: color.gold }),
    label('win_people', '', { right: 40, top: 200 }),
    gain('win_contribution', 'uiRes/main-view/icon_sys_zongmengongxian.png', '兵团贡献', { left: 40 }),
    gain('win_funds', 'uiRes/guild/funds.png', '兵团资金', { left: 344 }),
    groupTitle('参与奖励', { left: 40, top: 330, width: 300 }),
    grid('list_award', itemCell('', { width: 102, height: 102 }), {
      centerX: 0,
      top: 380,
      width: 574,
      height: 102,
      repeatY: 1,
      gapX: 16,
      scroll: 'horizontal',
    }),
    number('win_time', '', { left: 48, bottom: 58, color: color.caption }),
    primaryButton('btn_sure', '确 定', { centerX: 0, bottom: 36, width: 340, height: 84 }),
  ]),
]);
