import type { Node } from '#engine';
import { inFrame, stack } from '../../kit/frame';
import { heads } from '../../kit/squad';
import { tabIcons } from '../../kit/tabIcons';
import { frames } from '../../kit/things';

const names = ['引擎', '传动', '悬挂', '涡轮', '避震', '底盘', '轮胎', '刹车'];
const levels = [26, 24, 24, 21, 18, 12, 0, 0];
const chosen = 3;

/** Six parts are under way; the fourth can be refitted now. */
export default async function sample(): Promise<Node> {
  const parts = names.map((name, i) => {
    const isOff = levels[i] === 0;
    return [
      `panel_item${i}`,
      {
        bg: { grey: isOff },
        icon: { grey: isOff },
        name: { text: `${name}\n ${levels[i]}/60`, alpha: isOff ? 0.6 : 1 },
        select: i === chosen,
        img_dot: i === chosen,
      },
    ];
  });
  const links = levels
    .slice(0, 5)
    .map((_, i) => [`img_line${i + 1}`, { skin: 'uiRes/ride/zj_a08.png' }] as const);
  const view = await inFrame(
    'Scenes/Ride/RideRefitTabView.scene',
    '座驾改装',
    [
      ['座驾', 'anqi'],
      ['驾驶精通', 'anqi', true],
      ['座驾改装', 'anqi', true],
    ],
    {
      ...Object.fromEntries(parts),
      ...Object.fromEntries(links),
      list_attr: [{ curAttr: '攻击 + 428', nextAdd: '(+22)' }],
      list_cost: [
        { rare: frames[3], icon: 'uiRes/goods/refit_part.png', num: { text: '860/240', color: '#62e643' } },
        { rare: frames[1], icon: 'uiRes/goods/gold.png', num: { text: '6万', color: '#62e643' } },
      ],
    },
    { open: 2 },
  );
  const signs = ['zuojia', 'zuojiajingtong', 'zuojiagaizhuang'];
  await tabIcons(view, ...signs.map((name) => `uiRes/common-tabs-icon/icon_sys_${name}.png`));
  return stack(view, await heads(0, [2]));
}
