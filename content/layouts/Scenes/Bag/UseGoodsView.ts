import {
  caption,
  color,
  heading,
  itemCell,
  label,
  plainButton,
  popupView,
  primaryButton,
  slider,
} from '../../kit';

/** How many of a stack. */
export default popupView({ title: '选择数量', width: 610, height: 470 }, [
  itemCell('goods', { left: 40, top: 104 }),
  heading('g_name', '', { left: 154, top: 112 }),
  caption('', '拥有：', { left: 154, top: 158, fontSize: 24 }),
  label('g_num', '', { left: 226, top: 158, color: color.value }),
  label('g_selnum', '', { centerX: 0, top: 222, fontSize: 30, bold: true, color: color.gold }),
  plainButton('num_cut', '-', { left: 40, top: 262, width: 72 }),
  slider('num_sel', { left: 140, top: 292, width: 330, min: 1, max: 1, step: 1, value: 1 }),
  plainButton('num_add', '+', { right: 40, top: 262, width: 72 }),
  plainButton('btn_cancel', '取 消', { left: 40, bottom: 36 }),
  primaryButton('btn_sure', '', { right: 40, bottom: 36 }),
]);
