import {
  box,
  caption,
  color,
  grid,
  heroCell,
  label,
  list,
  listRow,
  popupView,
  primaryButton,
} from '../../kit';

/** A level, and who profits from it. */
const step = listRow({ width: 620, height: 112 }, [
  heroCell('', { name: 'head', size: 92, left: 12, centerY: 0 }),
  label('', '', { name: 'txt_name', left: 120, top: 20, color: color.value }),
  caption('', '', { name: 'txt_roleName', left: 120, bottom: 20 }),
  label('', '', { name: 'txt_info', left: 270, top: 20, color: color.gain }),
  caption('', '', { name: 'txt_error', left: 270, bottom: 20 }),
]);

/** What positions gain, and below it who can take one of them. */
export default popupView({ title: '', width: 690, height: 1000 }, [
  list('list_skillInfo', step, { left: 35, top: 108, width: 620, height: 850 }),
  box('box_change', { left: 35, right: 35, bottom: 32, height: 208 }, [
    grid('heads', heroCell('', { size: 112 }), { left: 0, top: 0, repeatX: 5, repeatY: 1, gapX: 15 }),
    primaryButton('btn_ok', '', { centerX: 0, bottom: 0, width: 260, height: 80 }),
  ]),
]);
