import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { thing } from '../../kit/things';
import page from './GiftShopView';

const gift = (icon: string, rare: number, count: number) => {
  const { frame, skin } = thing(icon, rare);
  return { frame, icon: skin, num: `X${count}` };
};

export default async (): Promise<Node> =>
  stack(
    await page(),
    await show('Scenes/shop/ExtraGiftTip.scene', {
      list_item: [gift('crystal', 4, 10), gift('gene', 5, 1), gift('alloy', 2, 200)],
    }),
  );
