import { box, caption, color, cover, fill, image, label, list, popup, ui, view } from '../../kit';

/** Somebody who has owned the boss when it fell. */
const row = box('', { width: 560, height: 72 }, [
  image('', ui.row, { name: 'bg', ...fill }),
  label('', '', { name: 'name', left: 24, centerY: 0, width: 330, overflow: 'ellipsis', color: color.value }),
  caption('', '', { name: 'time', right: 24, centerY: 0 }),
]);

/** Who has owned a boss lately, and when. */
export default view([
  cover('black'),
  popup('', { title: '归属记录', width: 640, height: 560, close: 'btnClose' }, [
    caption('nobody', '还没有人拿下过它', { centerX: 0, centerY: 20, fontSize: 24 }),
    list('ownerLog', row, { centerX: 0, top: 112, width: 560, height: 412, gapY: 10 }),
  ]),
]);
