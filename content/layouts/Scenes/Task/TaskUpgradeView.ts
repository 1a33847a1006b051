import { box, caption, cover, fill, heading, image, label, popup, primaryButton, ui, view } from '../../kit';

const report =
  '兹证明：该员已完成本级全部考核，装备整齐，账目清楚，人还活着。\n' +
  '经前哨指挥部核准，即日起晋升一级。\n' +
  '肩章请自己缝，针线在军需官那里。';

/** The report of a promotion, which the player signs with his finger. */
export default view([
  cover('black'),
  popup('img_bg', { width: 566, height: 860, title: '晋升报告' }, [
    image('', ui.heroFrame, { left: 36, top: 100, width: 124, height: 124 }, [
      image('img_head', '', { left: 4, right: 4, top: 4, bottom: 4 }),
    ]),
    heading('txt_name', '', { left: 184, top: 124 }),
    caption('', '申请晋升', { left: 184, top: 170 }),
    box('box_wait', { ...fill, hit: 'through' }, [
      image('img_finger', 'uiRes/advanced/finger.png', { x: 180, y: 337 }),
      image('img_wait', 'uiRes/advanced/finger_known.png', { x: 180, y: 337 }),
      label('', '按下指纹，确认晋升', { centerX: 0, top: 600 }),
    ]),
    box('box_ok', { ...fill, hit: 'through' }, [
      label('txt_tip', report, { left: 40, top: 256, width: 486, wordWrap: true, leading: 12 }),
      image('img_lv', '', { x: 283, y: 590, anchorX: 0.5, anchorY: 0.5 }),
      primaryButton('btn_ok', '确  定', { centerX: 0, bottom: 44, width: 260, height: 80 }),
    ]),
    box('sprite_ue', { ...fill, touchable: false }),
  ]),
]);
