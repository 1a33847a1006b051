/*
 * Lays a list of skills and a row of four buttons over a box that takes touches everywhere.
 */
import { box, caption, fill, hbox, label, list, listRow, plainButton, view } from '../kit';

/**
 * As wide as the list. With the gap of 4 a row takes 64, so 900 holds fourteen whole rows.
 */
const skill = listRow({ width: 236, height: 60 }, [
  label('', '', { name: 'name', left: 16, top: 6, fontSize: 22 }),
  caption('', '', { name: 'who', left: 16, top: 34, fontSize: 16 }),
]);

export default view([
  box('land', { ...fill, hit: 'area' }),
  list('list_skill', skill, { left: 14, top: 98, width: 236, height: 900, gapY: 4, selectEnable: true }),
  hbox('', { left: 24, bottom: 144, gap: 12 }, [
    plainButton('btn_dark', '黑 屏', { width: 165 }),
    plainButton('btn_blur', '模 糊', { width: 165 }),
    plainButton('btn_shake', '震 动', { width: 165 }),
    plainButton('btn_slow', '慢 放', { width: 165 }),
  ]),
]);
