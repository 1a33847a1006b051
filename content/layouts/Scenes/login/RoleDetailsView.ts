import {
  box,
  caption,
  closeButton,
  color,
  cover,
  heading,
  image,
  label,
  scrollPanel,
  ui,
  view,
} from '../../kit';

/** All attributes of a hero in groups; a finger on one shows what it does. */
export default view([
  cover('btn_UImask'),
  image('wrap_box', ui.popup, { centerX: 0, centerY: 0, width: 690, height: 1060, hit: 'area' }, [
    image('', ui.accent, { left: 24, top: -2, width: 262 }),
    heading('r_name', '', { left: 32, top: 34, fontSize: 34 }),
    caption('', '战力', { left: 32, top: 88 }),
    label('r_power', '0', { left: 84, top: 84, fontSize: 26, bold: true, color: color.gold }),
    closeButton('btn_close', { right: 8, top: 8 }),
    scrollPanel('detail_panel', { left: 23, right: 23, top: 134, bottom: 24 }, []),
    image('', ui.panelShade, { left: 4, right: 24, bottom: 22, height: 56, touchable: false }),
    box('tips', { visible: false, touchable: false }, [
      image('', ui.tip, { left: 0, right: 0, top: 0, bottom: 0 }),
      label('txt_tips', '', { x: 18, y: 14, width: 350, wordWrap: true, fontSize: 22, leading: 6 }),
    ]),
  ]),
]);
