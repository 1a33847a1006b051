import type { Node } from '#engine';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import { inRarity, thing } from '../../kit/things';
import hub from './GuildSystemView';

const goods = (name: string, picture: string, rare: number, left: number, limit: number, cost: number) => ({
  item: thing(picture, rare),
  item_name: inRarity(name, rare),
  item_count: { text: `${left}/${limit}`, color: left > 0 ? '#E5E5E5' : '#FD3F3F' },
  price: { cost: String(cost) },
});

const locked = (name: string, picture: string, rare: number, limit: number, level: number) => ({
  ...goods(name, picture, rare, limit, limit, 0),
  price: false,
  lock: { visible: true, lock_note: `商店${level}级解锁` },
});

export default async function sample(): Promise<Node> {
  const window = await show('Scenes/Guild/GuildStoreView.scene', {
    store_note: {
      visible: true,
      head: 'uiRes/headicon/head_nvqiangshou.png',
      who: '南风',
      word: '晶核给我留两块',
    },
    shop_lv: 'Lv.3',
    my_contribute: '4260',
    up_dot: true,
    list: [
      goods('稀有晶核', 'crystal', 4, 6, 10, 120),
      goods('强化合金', 'alloy', 2, 30, 40, 15),
      goods('改装齿轮', 'gears', 3, 12, 20, 36),
      goods('基因样本', 'sample', 3, 0, 5, 90),
      locked('火力晶片', 'gem_fire', 4, 3, 4),
      locked('精英补给箱', 'elite_box', 5, 1, 5),
    ],
  });
  return stack(await hub(), window);
}
