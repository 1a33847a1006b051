import { grid, popupView, primaryButton, rewardCell } from '../../kit';

/** What the player has been given; code fits the window to it. */
export default popupView({ title: '恭喜获得', width: 654, height: 360 }, [
  grid('sel_list', rewardCell(), {
    centerX: 0,
    top: 112,
    width: 566,
    height: 102,
    repeatX: 5,
    gapX: 14,
    gapY: 14,
    scroll: 'vertical',
  }),
  primaryButton('btn_sure', '确 定', { centerX: 0, bottom: 40, width: 290, height: 84 }),
]);
