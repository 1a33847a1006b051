import {
  box,
  caption,
  color,
  cover,
  emptyNote,
  grid,
  groupTitle,
  image,
  label,
  popup,
  richText,
  ui,
  view,
} from '../../kit';

/** A skill with its name below. */
const skill = box('', { width: 104, height: 136 }, [
  image('', ui.emptyCell, { name: 'frame', left: 0, top: 0, width: 104, height: 104 }),
  image('', '', { name: 'skin', left: 8, top: 8, width: 88, height: 88 }),
  caption('', '', { name: 'name', left: -8, right: -8, bottom: 0, align: 'center', fontSize: 20 }),
]);

/** Who a boss is, and what it can do. */
export default view([
  cover('closeBg'),
  popup('infoDialog', { title: '', titleRef: 'nameL', width: 640, height: 620, close: 'closeBtn' }, [
    image('', ui.heroFrame, { left: 36, top: 104, width: 116, height: 116 }, [
      image('icon', '', { left: 4, right: 4, top: 4, bottom: 4 }),
    ]),
    label('typeL', '', { left: 176, top: 108, color: color.gold }),
    richText('descBox', '', {
      left: 176,
      top: 148,
      width: 420,
      height: 130,
      style: { fontSize: 24, leading: 8, wordWrap: true, color: color.text },
    }),
    groupTitle('技能', { left: 36, top: 300, width: 200 }),
    grid('skillList', skill, {
      left: 36,
      top: 352,
      width: 568,
      height: 240,
      gapX: 12,
      gapY: 14,
      scroll: 'vertical',
    }),
    emptyNote('skillNone', '只会普通攻击', { centerY: null, top: 376 }),
  ]),
]);
