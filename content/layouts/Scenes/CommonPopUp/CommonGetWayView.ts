import { caption, grid, popupView, wayRow } from '../../kit';

/** Where something can be had; code fits the window to the ways. */
export default popupView({ ref: 'popWin', title: '获取途径', width: 676, height: 300 }, [
  caption('', '获取途径有以下几种方式：', { left: 32, top: 92, fontSize: 24 }),
  grid('list', wayRow(), { left: 32, top: 142, repeatX: 2, gapX: 10, gapY: 10 }),
]);
