import {
  caption,
  color,
  cover,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  popup,
  ui,
  view,
} from '../../kit';

/** A boss of the jungle: what it gives off, and what it may leave. */
export default view([
  cover('black'),
  popup('', { title: '首领', width: 660, height: 560, close: 'close_sure' }, [
    image('', ui.heroFrame, { left: 36, top: 104, width: 116, height: 116 }, [
      image('b_skin', '', { left: 4, right: 4, top: 4, bottom: 4 }),
    ]),
    heading('b_name', '', { left: 176, top: 108 }),
    caption('add_rad', '', { left: 176, top: 150, color: color.gold }),
    label('desc', '', {
      left: 176,
      top: 186,
      width: 440,
      height: 96,
      wordWrap: true,
      leading: 8,
      fontSize: 24,
    }),
    groupTitle('道具掉落', { left: 36, top: 312, width: 200 }),
    grid('itemDrop', itemCell('', { width: 92, height: 92 }), {
      centerX: 0,
      top: 372,
      width: 581,
      height: 92,
      repeatY: 1,
      gapX: 34,
      scroll: 'horizontal',
    }),
  ]),
]);
