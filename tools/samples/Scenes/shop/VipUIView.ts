import { Box, type Node, RichText, set } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

const gain = (text: string) => `<span style="color:#62e643">${text}</span>`;

const privileges = [
  `速战训练每日${gain('5次')}，比V6多1次`,
  `摇钱树每日${gain('9次')}，金币${gain('+35%')}`,
  `挂机收益最多存${gain('14小时')}`,
  `首领挑战每日${gain('+2次')}`,
];

const thing = (icon: string, rare: number, count: number) => ({
  rare: frames[rare],
  icon: `uiRes/goods/${icon}.png`,
  num: `x${count}`,
});

export default async function sample(): Promise<Node> {
  const view = await inFrame('Scenes/shop/VipUIView.scene', 'VIP', [['VIP', 'main-view/vip']], {
    lab_grade: '7',
    pro_cur: { value: 0.62 },
    pro_vaule: '23800/38400',
    title: '再充值<span style="color:#FC9A30">146元</span>即可升级为<span style="color:#FC9A30">VIP8</span>',
    btn_add: { dot: true },
    content_title: 'VIP7专属特权',
    lab_adv1: '老主顾7级',
    lab_adv2: '阿满记得你的口味',
    img_right: { dot: false },
    gift_title: 'VIP7专属礼包',
    list_gift: [
      thing('alloy', 2, 400),
      thing('sample', 3, 80),
      thing('gears', 2, 120),
      thing('crystal', 4, 20),
    ],
    oldprice: { price: '600' },
    btnprice: { price: { text: '400', color: '#2ce402' }, dot: true },
  });
  const lines = view.findDeep('common_vbox');
  for (const [i, markup] of privileges.entries()) {
    const text = set(new RichText(), { markup: `${i + 1}. ${markup}` });
    set(text.style, { fontSize: 22, leading: 3, color: '#ffffff' });
    lines?.addChild(set(new Box(), { width: 600, height: 30 })).addChild(text);
  }
  return view;
}
