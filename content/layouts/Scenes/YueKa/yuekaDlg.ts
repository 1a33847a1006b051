import { box, caption, fill, page, placed } from '../../kit';

const card = (ref: string, top: number) =>
  placed(ref, 'Scenes/YueKa/yuekaItem.scene', { left: 24, top, width: 702, height: 512 });

/** Two cards for parcels from the quartermaster, for a week and for a month. */
export default page([
  box('UImask', { ...fill, visible: false }),
  card('reward0', 106),
  card('reward1', 630),
  caption('', '每天5点奖励以邮件方式发送', { centerX: 0, top: 1156, fontSize: 22 }),
  box('helpBtn', { right: 14, top: 96, width: 72, height: 72, visible: false }),
]);
