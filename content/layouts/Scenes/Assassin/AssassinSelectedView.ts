import {
  box,
  caption,
  color,
  emptyNote,
  grid,
  image,
  itemCell,
  label,
  middle,
  number,
  plainButton,
  popupView,
  primaryButton,
} from '../../kit';

const luck = (right: number, bottom: number) =>
  number('', '', { name: 'luck', right, bottom, fontSize: 22, color: color.gain });

/** One of the five places. */
const place = itemCell('', { width: 106, height: 106, hit: 'area' }, [
  image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
  image('', 'uiRes/common2/ty_icon_add.png', { name: 'add_img', ...middle, width: 56, height: 56 }),
  luck(8, 6),
  caption('', '', { name: 'name', centerX: 0, top: 112, fontSize: 20 }),
]);

/** Boxes in the bag, and what one of them adds to the chance. */
const stack = itemCell('', { width: 144, height: 144, hit: 'area' }, [
  label('', '', { name: 'luck', centerX: 0, top: 148, fontSize: 22, color: color.gain }),
]);

/** Which boxes go into the next step. */
export default popupView({ title: '选择改装箱', width: 702, height: 880 }, [
  box('content', { left: 32, right: 32, top: 100, bottom: 32 }, [
    grid('costList', place, { left: 0, top: 0, width: 638, height: 140, repeatX: 5, repeatY: 1, gapX: 27 }),
    label('lab_cost', '', {
      left: 0,
      top: 160,
      width: 638,
      align: 'center',
      fontSize: 26,
      bold: true,
      color: color.gold,
    }),
    grid('selectedList', stack, {
      left: 0,
      top: 216,
      width: 638,
      height: 400,
      repeatX: 4,
      gapX: 20,
      gapY: 48,
      scroll: 'vertical',
    }),
    emptyNote('nullTip', '没有改装箱了，挂机时会捡到', { centerY: 40 }),
    plainButton('cancelBtn', '返 回', { left: 0, bottom: 0, width: 300, height: 84 }),
    primaryButton('submitBtn', '确 定', { right: 0, bottom: 0, width: 300, height: 84 }),
  ]),
]);
