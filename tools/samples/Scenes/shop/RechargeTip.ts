import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { thing } from '../../kit/things';
import page from './ReChargeView';

const gift = (icon: string, rare: number, count: number) => {
  const { frame, skin } = thing(icon, rare);
  return { frame, icon: skin, num: `X${count}` };
};

export default async (): Promise<Node> =>
  stack(
    await page(),
    await show('Scenes/shop/RechargeTip.scene', {
      content_desc: {
        markup: '购买<span style="color:#FC9A30">1200</span>钻石，是否确认支付？<br/>测试服，不会扣款',
      },
      list_item: [gift('alloy', 2, 90), gift('sample', 3, 45)],
    }),
  );
