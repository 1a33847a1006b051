import type { Node } from '#engine';
import { bossTabs, drop } from '../../kit/bossPages';
import { inFrame } from '../../kit/frame';
import { openUnder } from '../../kit/inset';
import { frames } from '../../kit/things';

const boss = (model: string, name: string, level: number, life: number, teams = 0, back = '') => ({
  bossIcon: `uiRes/headicon/head_${model}.png`,
  name,
  bossLevel: `等级：${level}级`,
  hpPro: { width: 109 * life },
  hpProVal: back ? '' : `${Math.round(life * 100)}%`,
  count_down: back ? { visible: true, text: back } : false,
  if_dead: back !== '',
  bossPerson: String(teams),
  rad_add: '辐射值：45',
});

export default async function sample(): Promise<Node> {
  const root = await inFrame(
    'Scenes/BossCopy/RadiationJungleView.scene',
    '辐射丛林',
    bossTabs,
    {
      chanllenge: { text: '2/2', color: '#ffffff' },
      page1: { skin: 'uiRes/common2/ty_btn_paging.png' },
      bossList: [
        boss('forester', '花匠', 46, 0.72, 2),
        boss('forester', '花匠', 64, 0, 0, '00:06:12'),
        boss('forester', '花匠', 82, 1),
        boss('forester', '花匠', 100, 0.35, 3),
      ],
      detailsBox: {
        boss_pic: 'hero_pics/forester.png',
        boss_says: '「埋深一点。」',
        last_owner: '北风·灯塔',
        returns_in: '10分钟回来',
        geneDrop: [drop('gene/molt', 4), drop('gene/regrowth', 3)],
        itemDrop: [drop('goods/serum', 4, 7), drop('goods/gem_life', 3), drop('goods/vest_2', 4)],
        cost_item: {
          frame: frames[3],
          icon: 'uiRes/goods/jungle_ticket.png',
          num: { text: '2/1', color: '#7bcc25' },
        },
      },
    },
    { open: 1 },
  );
  openUnder(root, 'bossList', 'detailsBox', 0, -10);
  return root;
}
