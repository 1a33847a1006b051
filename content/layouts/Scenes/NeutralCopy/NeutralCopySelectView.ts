import {
  box,
  caption,
  color,
  fill,
  hbox,
  heading,
  image,
  label,
  list,
  middle,
  page,
  plainButton,
  ui,
  vbox,
} from '../../kit';

/** Where some bosses are found; a tap opens them under it. */
const group = box('', { width: 702, height: 100 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  image('', ui.emptyCell, { name: 'icon_bg', left: 12, centerY: 0, width: 78, height: 78 }),
  image('', '', { name: 'icon', left: 23, centerY: 0, width: 56, height: 56 }),
  image('', 'uiRes/common2/ty_icon_lock.png', {
    name: 'roto',
    left: 29,
    centerY: 0,
    width: 44,
    height: 44,
    visible: false,
  }),
  heading('', '', { name: 'txt_task', left: 108, top: 16 }),
  label('', '', { name: 'txt_monster', left: 102, bottom: 14, fontSize: 22, color: color.gold }),
  caption('', '', { name: 'txt_condition', right: 76, centerY: 0, visible: false }),
  image('', ui.unfold, { name: 'btn_up', anchorX: 0.5, anchorY: 0.5, x: 662, y: 50 }),
]);

/** The places of the bosses. The open one shows who waits there; `combox` lies under its row. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    image('', ui.glass, { left: 24, right: 24, top: 108, height: 88 }, [
      vbox('', { left: 24, centerY: 0, gap: 4 }, [
        hbox('', { height: 36, gap: 4 }, [
          caption('', '挑战次数 ：', { centerY: 0 }),
          label('txt_challenge_num', '', { centerY: 0, fontSize: 30, bold: true, color: color.value }),
        ]),
        hbox('time_box', { height: 28, gap: 8, visible: false }, [
          label('txt_time', '', { centerY: 0, fontSize: 21, color: color.gold }),
          caption('', '后恢复一次', { centerY: 0 }),
        ]),
      ]),
    ]),
    plainButton('btn_add', '', { left: 296, top: 114, width: 76, height: 76 }, [
      image('', 'uiRes/common2/ty_icon_add.png', { ...middle, width: 44, height: 44 }),
    ]),
    plainButton('btn_vip', 'VIP功能', {
      right: 32,
      top: 114,
      width: 160,
      height: 76,
      labelStyle: { fontSize: 26 },
    }),
    list('list_boss', group, {
      class: 'Bus/Common/ComboListRunTime',
      selectEnable: true,
      left: 24,
      top: 212,
      width: 702,
      bottom: 140,
      gapY: 8,
    }),
    box('combox', { width: 702, height: 338, visible: true }, [
      list('list_defails', 'Scenes/NeutralCopy/NeutralCopyItemView.scene', {
        left: 0,
        top: 0,
        width: 702,
        height: 330,
        gapY: 8,
      }),
    ]),
  ]),
]);
