import { cover, grid, popup, primaryButton, rewardCell, view } from '../../kit';

/** All that a boss may leave. */
export default view([
  cover('black'),
  popup('', { title: '奖励总览', width: 620, height: 560 }, [
    grid('sel_list', rewardCell(92), {
      centerX: 0,
      top: 112,
      width: 509,
      height: 300,
      gapX: 47,
      gapY: 16,
      scroll: 'vertical',
    }),
    primaryButton('btn_sure', '确 定', { centerX: 0, bottom: 32, width: 300, height: 84 }),
  ]),
]);
