import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { thing } from '../../kit/things';

const floor = 7;
const stops = ['kill ', 'killing', 'nokill '].map((name) => `uiRes/expDungeon/ss_icon_${name}.png`);

export default async function sample(): Promise<Node> {
  const root = await inFrame(
    'Scenes/Hangouts/Hangouts_Main.scene',
    '丧尸巢穴',
    [
      ['变种危楼', 'dungeons/tab_tower'],
      ['异种侵袭', 'dungeons/tab_horde'],
      ['丧尸巢穴', 'dungeons/tab_lair'],
    ],
    {
      _passType: '检票口',
      _passnum: `${floor}关`,
      _reward: '通关奖励',
      _passRank: '排行',
      _notice: '规则说明',
      monsterName: '腐化保安',
      monsterLv: '52级',
      monsterSkill: '举盾逼近，逐个查票',
      monsterRes: '96400',
      passState: '通关检票口10关解锁',
      _passUnlock: '录音带',
      unlock_icon: 'uiRes/goods/tape.png',
      'list - monster state': Array.from({ length: 10 }, (_, i) => ({
        icon: stops[Math.sign(i + 1 - floor) + 1],
        yes: i + 1 < floor,
        front: i + 1 === floor,
      })),
      list_reward: [
        thing('processor', 4, 25),
        thing('crystal', 3, 8),
        thing('gene', 5),
        thing('gold', 1, 12000),
      ],
      btn_clear_lable: '免费扫荡(2/2)',
      coin: false,
      coin_num: false,
    },
    { open: 2 },
  );
  await showModel(root, 'monster_texture', 'security', -12);
  return root;
}
