import { bubble } from '../../art/chat';
import {
  box,
  closeButton,
  color,
  cover,
  emptyNote,
  image,
  input,
  label,
  list,
  plainButton,
  primaryButton,
  richText,
  scrollPanel,
  title,
  ui,
  vbox,
  view,
} from '../kit';

/** Where the lines stand, beside the channels. */
const lines = { left: 146, top: 92, width: 584, bottom: 112 };

const channel = box('', { width: 126, height: 76 }, [
  image('', ui.chosenTab, { name: 'selectBg', left: 0, right: 0, top: 0, bottom: 0, visible: false }),
  label('', '', { name: 'name', centerX: 0, centerY: 0, fontSize: 26 }),
]);

/** What somebody says under his name, beside his head; the view places the parts for either side. */
const line = box('', { width: 584, height: 115 }, [
  box('', { name: 'box1', height: 34 }, [
    image('', '', { name: 'vip', y: 0, width: 84, height: 34 }),
    label('', '', { name: 'name', y: 4, fontSize: 22, color: color.text }),
    label('', '', { name: 'time', x: 330, y: 6, fontSize: 18, color: color.caption }),
  ]),
  image('', bubble, { name: 'chat_bg', y: 36, width: 472, height: 73 }),
  richText('', '', {
    name: 'chat_text',
    y: 57,
    width: 420,
    style: { fontSize: 22, lineHeight: 32, leading: 0, color: '#E5E5E5' },
  }),
  image('', ui.heroFrame, { name: 'head_icon_bg', y: 6, width: 94, height: 94 }),
  image('', '', { name: 'head_icon', y: 9, width: 88, height: 88 }),
]);

/** What players say, from the lower edge of the screen up. */
export default view([
  box('bg', { left: 0, right: 0, top: 0, bottom: 0, hit: 'area' }),
  cover('bg_black', { alpha: 0.5 }),
  image('chat_area_long', ui.popup, { centerX: 0, width: 750, height: 900, hit: 'area' }, [
    title('', '聊天', { left: 32, top: 26 }),
    closeButton('img_close', { right: 8, top: 8 }),
    list('list_channel', channel, { left: 12, top: 92, width: 126, bottom: 112, gapY: 4 }),
    list('list_content', line, { ...lines, gapY: 14 }),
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
