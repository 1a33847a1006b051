import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { frames } from '../../kit/things';
import page from './VipUIView';

const card = (title: string, icon: string, rare: number, count: number) => ({
  rare: frames[rare],
  icon: `uiRes/goods/${icon}.png`,
  title,
  hasNum: String(count),
  btn_action: { label: '一键使用', grey: count === 0, dot: count > 0 },
});

export default async (): Promise<Node> =>
  stack(
    await page(),
    await show('Scenes/shop/VipUpgradeTip.scene', {
      lab_grade: '7',
      pro_cur: { value: 0.62 },
      pro_vaule: '23800/38400',
      title:
        '再充值<span style="color:#FC9A30">146元</span>即可升级为<span style="color:#FC9A30">VIP8</span>',
      list_cost: [card('老主顾的签名', 'manual', 3, 4), card('仓库通行证', 'exp_card', 4, 0)],
    }),
  );
