import { grid, groupTitle, heading, itemCell, popupView, richText } from '../../kit';

/** What a daily task asks for, and what it brings. */
export default popupView({ title: '日常任务', width: 690, height: 620 }, [
  heading('task_name', '', { left: 40, top: 108 }),
  richText('describe', '', {
    left: 40,
    top: 164,
    width: 610,
    height: 243,
    style: { fontSize: 26, leading: 12 },
  }),
  groupTitle('任务奖励', { left: 40, right: 40, top: 416 }),
  grid('rewards', itemCell('', { width: 102, height: 102 }), {
    left: 40,
    top: 472,
    width: 610,
    repeatX: 4,
    repeatY: 1,
  }),
]);
