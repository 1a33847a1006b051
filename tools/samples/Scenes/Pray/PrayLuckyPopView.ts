import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { frames } from '../../kit/things';
import machine from './PrayView';

const things = (
  [
    ['crystal', 4, 10],
    ['gene', 4, 1],
    ['sample', 3, 20],
  ] as const
).map(([icon, rare, count]) => ({ frame: frames[rare], icon: `uiRes/goods/${icon}.png`, num: `X${count}` }));

const goal = (need: number, state: 'due' | 'open' | 'taken') => ({
  activity_res: `幸运值达到 <span style="color:${state === 'open' ? '#e63232' : '#62e643'}">230/${need}</span>`,
  list_item: things,
  finish: state === 'taken',
  activity_go:
    state === 'taken'
      ? false
      : {
          skin: `uiRes/common2/ty_btn_${state === 'due' ? 'yellow' : 'gray'}_small.png`,
          _txt: state === 'due' ? { text: '领取', color: '#3a1d02' } : '未达成',
        },
  redDot: state === 'due',
});

export default async (): Promise<Node> =>
  stack(
    await machine(),
    await show('Scenes/Pray/PrayLuckyPopView.scene', {
      text_res: '230',
      activity_list: [goal(200, 'due'), goal(400, 'open'), goal(800, 'open'), goal(100, 'taken')],
    }),
  );
