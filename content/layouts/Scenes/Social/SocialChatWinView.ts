import { chatLine, emptyNote, input, list, popupView, primaryButton } from '../../kit';

/** What two players tell each other. */
export default popupView({ title: '', width: 640, height: 980 }, [
  list('list', chatLine, { left: 28, top: 104, width: 584, bottom: 124, gapY: 14 }),
  emptyNote('box_none', '还没说过话，打个招呼'),
  input('input_say', '请输入内容', { left: 28, right: 184, bottom: 28, maxLength: 35 }),
  primaryButton('btn_send', '发 送', { right: 28, bottom: 28, width: 140 }),
]);
