import { caption, chosenFrame, grid, itemCell, label, popupView, primaryButton, starRow } from '../../kit';

const thing = itemCell('', {}, [starRow({ left: 5, bottom: 4 }), chosenFrame('', { name: 'light' })]);

/** One thing out of several. */
export default popupView({ title: '任选一件', width: 610, height: 470 }, [
  grid('sel_list', thing, {
    centerX: 0,
    top: 108,
    width: 524,
    height: 200,
    repeatX: 5,
    scroll: 'vertical',
  }),
  caption('hint', '点选想要的物品', { left: 40, bottom: 60, fontSize: 24 }),
  label('g_name', '', { left: 40, bottom: 58, bold: true }),
  primaryButton('btn_sure', '确 定', { right: 40, bottom: 36 }),
]);
