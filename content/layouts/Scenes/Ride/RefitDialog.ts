import { box, color, emptyNote, fill, heading, image, label, list, popupView, ui } from '../../kit';

/** A part with its level and what it gives. */
const part = box('', { width: 560, height: 76 }, [
  image('', ui.row, fill),
  heading('', '', { name: 'name', left: 24, centerY: 0, fontSize: 26 }),
  label('', '', { name: 'level', left: 112, centerY: 0, fontSize: 24 }),
  label('', '', { name: 'gain', right: 24, centerY: 0, fontSize: 24, color: color.gain }),
]);

/** All that one hero has refitted. */
export default popupView({ title: '改装总览', close: 'icon_close', width: 624, height: 832 }, [
  list('engineList', part, { left: 32, top: 108, width: 560, height: 692, gapY: 12 }),
  emptyNote('nothing', '还没有改装过的部位', { centerX: 0, centerY: 20 }),
]);
