import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { frames } from '../../kit/things';
import hub from './GuildSystemView';

const thing = (picture: string, rare: number, count: number) => ({
  frame: frames[rare],
  skin: `uiRes/${picture}.png`,
  num: `x${count}`,
});
const contribution = (count: number) => thing('goods/contribution', 1, count);

const bounty = (name: string, stars: number, second: object, more: object) => ({
  head: { name, stars: { star2: stars > 1, star3: stars > 2 } },
  award1: contribution(60 * stars + 20),
  award2: second,
  speed: '',
  ...more,
});

const waits = (duration: string) => ({
  time: { text: `耗时：${duration}`, color: '#8fa3b5' },
  cap: { visible: true, text: '(大厅9级可接取4个任务)' },
});

/** A grown player's board, on which one is done and one runs. */
export default async function sample(): Promise<Node> {
  const window = await show('Scenes/Guild/GuildMissionView.scene', {
    hall_lv: 'Lv.8',
    my_contribute: '4260',
    help_note: {
      visible: true,
      head: 'uiRes/headicon/head_leiting.png',
      who: '豆豆',
      word: '护送药品，我顺路',
    },
    pay_num: '1.8万',
    list: [
      bounty('清点井盖', 3, thing('goods/elite_box', 4, 1), {
        time: '已完成',
        btn_take: true,
      }),
      bounty('护送药品', 2, thing('goods/crystal', 4, 6), {
        time: '剩余完成时间：00:41:20',
        bar: { visible: true, value: 0.66 },
        speed: '已被加速3/5',
        btn_leave: true,
        btn_help: true,
      }),
      bounty('追回邮包', 3, thing('goods/gears', 3, 20), {
        time: { text: '等待执行中', color: '#e5e5e5' },
        btn_drop: true,
      }),
      bounty('修路灯', 1, thing('goods/alloy', 2, 30), waits('00:20:00')),
      bounty('数乌鸦', 1, thing('goods/sample', 3, 2), waits('00:20:00')),
      bounty('守夜班', 2, thing('goods/gem_fire', 3, 1), waits('01:00:00')),
    ],
  });
  return stack(await hub(), window);
}
