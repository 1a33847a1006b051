import {
  box,
  chatLine,
  closeButton,
  color,
  cover,
  emptyNote,
  fill,
  image,
  input,
  label,
  list,
  middle,
  plainButton,
  primaryButton,
  scrollPanel,
  title,
  ui,
  vbox,
  view,
} from '../kit';

/** Where the lines stand, beside the channels. */
const lines = { left: 146, top: 92, width: 584, bottom: 112 };

const channel = box('', { width: 126, height: 76 }, [
  image('', ui.chosenTab, { name: 'selectBg', ...fill, visible: false }),
  label('', '', { name: 'name', ...middle, fontSize: 26 }),
]);

/** What players say, from the lower edge of the screen up. */
export default view([
  box('bg', { ...fill, hit: 'area' }),
  cover('bg_black', { alpha: 0.5 }),
  image('chat_area_long', ui.popup, { centerX: 0, width: 750, height: 900, hit: 'area' }, [
    title('', '聊天', { left: 32, top: 26 }),
    closeButton('img_close', { right: 8, top: 8 }),
    list('list_channel', channel, { left: 12, top: 92, width: 126, bottom: 112, gapY: 4 }),
    list('list_content', chatLine, { ...lines, gapY: 14 }),
    emptyNote('box_quiet', '很安静，说点什么', { left: 178, top: 300 }),
    label('lab_tip_1', '', { left: 146, right: 20, top: 320, align: 'center', fontSize: 26 }),
    label('lab_tip_2', '', {
      left: 146,
      right: 20,
      top: 364,
      height: 72,
      align: 'center',
      valign: 'middle',
      fontSize: 26,
      underline: true,
      color: color.amber,
    }),
    scrollPanel('panel_sys', { ...lines, visible: false }, [vbox('chat_vbox', { gap: 16 }, [])]),
    plainButton('img_back', '返 回', { left: 12, bottom: 20, width: 126 }),
    input('input_say', '请输入内容', { left: 146, right: 162, bottom: 20, maxLength: 35 }),
    primaryButton('btn_send', '发 送', { right: 16, bottom: 20, width: 136 }),
  ]),
]);
