import type { Node } from '#engine';
import { bossTabs, drop } from '../../kit/bossPages';
import { inFrame } from '../../kit/frame';
import { openUnder } from '../../kit/inset';

interface News {
  readonly teams?: number;
  /** When it comes back. */
  readonly back?: string;
  readonly followed?: true;
  /** What opens it. */
  readonly opens?: string;
}

const boss = (model: string, name: string, level: number, life: number, news: News = {}) => ({
  bossIcon2: `uiRes/headicon/head_${model}.png`,
  name,
  bossLevel: `怪物等级：${level}级`,
  hpPro: { value: life, grey: news.back !== undefined },
  hpProVal: news.back ? { text: news.back, color: '#ff6a5c' } : `${Math.round(life * 100)}%`,
  bossPerson: String(news.teams ?? 0),
  checkTip: !news.opens,
  checkBox: news.opens ? false : { checked: news.followed === true },
  log: !news.opens,
  openTip: news.opens ?? false,
});

export default async function sample(): Promise<Node> {
  const root = await inFrame('Scenes/BossCopy/WorldBossView.scene', '世界Boss', bossTabs, {
    plVal: '1/2',
    pl_bar: { value: 0.5 },
    page1: { skin: 'uiRes/common2/ty_btn_paging.png' },
    bossList: [
      boss('keeper', '门卫', 30, 0.57, { teams: 4, followed: true }),
      boss('driver', '交警', 54, 0, { back: '00:08:41' }),
      boss('purser', '裁判', 78, 0.92, { teams: 1 }),
      boss('latecomer', '厨师长', 102, 1, { opens: '3个角色达到102级开启' }),
    ],
    detailsBox: {
      boss_pic: 'hero_pics/keeper.png',
      boss_says: '「登记一下。」',
      last_owner: '长夜·老周',
      returns_in: '15分钟回来',
      geneDrop: [drop('gene/shell', 4), drop('gene/hunter', 3)],
      itemDrop: [
        drop('goods/crystal', 4, 6),
        drop('goods/alloy', 3, 12),
        drop('goods/blade', 4),
        drop('goods/elite_box', 5),
      ],
    },
  });
  openUnder(root, 'bossList', 'detailsBox', 0, -10);
  return root;
}
