import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { frames } from '../../kit/things';
import page from './VipUIView';

const award = (icon: string, rare: number, num: string, name: string) => ({
  bg: frames[rare],
  icon: { skin: `uiRes/goods/${icon}.png`, num, name },
});

export default async (): Promise<Node> =>
  stack(
    await page(),
    await show('Scenes/shop/VipChangeTip.scene', {
      img_grade: 'uiRes/shop/fclip_vip_upgrade_8.png',
      list_award: [
        award('gold', 2, 'x60万', '金币'),
        award('crystal', 4, 'x20', '稀有晶核'),
        award('rations', 1, 'x8', '罐头'),
      ],
    }),
  );
