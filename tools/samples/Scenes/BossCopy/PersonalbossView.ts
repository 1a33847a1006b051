import type { Node } from '#engine';
import { bossTabs, drop } from '../../kit/bossPages';
import { inFrame } from '../../kit/frame';
import { openUnder } from '../../kit/inset';
import { frames } from '../../kit/things';

const heroClass = (icon: string, h_name: string, isOpen = false, hasNews = false) => ({
  skin: `uiRes/common1/cj_icon_${icon}.png`,
  h_name,
  seclect: isOpen,
  dot: hasNews,
});

const boss = (model: string, name: string, level: number, opens = '') => ({
  bossIcon: `uiRes/headicon/head_${model}.png`,
  name,
  bossLevel: `${level}级`,
  openTip: opens,
});

export default async function sample(): Promise<Node> {
  const root = await inFrame(
    'Scenes/BossCopy/PersonalbossView.scene',
    '个人Boss',
    bossTabs,
    {
      role_sel_list: [
        heroClass('tanke', '铁 卫', true),
        heroClass('cike', '刺 客', false, true),
        heroClass('leiting', '雷 霆'),
        heroClass('nvqiangshou', '狙击手'),
        heroClass('kongzhizhe', '控制者'),
      ],
      bossList: [
        boss('porter', '一楼房东', 44),
        boss('pilot', '二楼房东', 52),
        boss('security', '三楼房东', 60, '3个角色达到60级开启'),
        boss('meter_reader', '四楼房东', 68, '3个角色达到68级开启'),
      ],
      detailsBox: {
        boss_pic: 'hero_pics/pilot.png',
        boss_says: '「该交租了。」',
        boss_time: '40秒',
        boss_won: '已击败',
        geneDrop: [drop('gene/shell', 4), drop('gene/sleeper', 3)],
        itemDrop: [drop('goods/sample', 3, 21), drop('goods/serum', 3, 2), drop('goods/gold', 1, 8600)],
        cost_item: {
          frame: frames[3],
          icon: 'uiRes/goods/pass_guard.png',
          num: { text: '3/1', color: '#7bcc25' },
        },
        startBtn: { label: '扫 荡' },
      },
    },
    { open: 2 },
  );
  openUnder(root, 'bossList', 'detailsBox', 1, -10);
  return root;
}
