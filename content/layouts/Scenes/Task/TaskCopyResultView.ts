import { caption, cover, heading, label, popup, primaryButton, view } from '../../kit';

/** How a task's fight has ended. */
export default view([
  cover('bg'),
  popup('', { width: 600, height: 470, close: 'close_btn' }, [
    caption('outcome', '任务完成', { centerX: 0, top: 54, fontSize: 24 }),
    heading('player_name', '', { centerX: 0, top: 108, fontSize: 40 }),
    label('report', '前哨记下了这一仗。路上的人会走得安心些。', {
      centerX: 0,
      top: 196,
      width: 500,
      align: 'center',
      leading: 12,
      wordWrap: true,
    }),
    primaryButton('accept_btn', '确 定', { centerX: 0, bottom: 44, width: 290, height: 84 }),
  ]),
]);
