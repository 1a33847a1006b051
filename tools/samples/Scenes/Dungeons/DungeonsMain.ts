import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { openUnder } from '../../kit/inset';
import { thing } from '../../kit/things';

const tier = (number: string, rank: string, isOpen: boolean) => ({
  _layer: `变种危楼第${number}层`,
  _condition: { text: `至少3个角色达到${rank}`, color: isOpen ? '#8fa3b5' : '#ff6a5c' },
  state: { selected: isOpen },
});

const floor = 17;

export default async function sample(): Promise<Node> {
  const root = await inFrame(
    'Scenes/Dungeons/DungeonsMain.scene',
    '变种危楼',
    [
      ['变种危楼', 'dungeons/tab_tower'],
      ['异种侵袭', 'dungeons/tab_horde'],
      ['丧尸巢穴', 'dungeons/tab_lair'],
    ],
    {
      _surplus: '剩余次数：1/1',
      _notice: { _txt: '规则说明' },
      list: [
        tier('一', '下士2级', true),
        tier('二', '少尉3级', true),
        tier('三', '上尉1级', false),
        tier('四', '少校2级', false),
      ],
      unseen: { height: (24 - floor) * 20.5 },
      lift_floor: String(floor),
      best_floor: String(floor),
      floors_all: '/24关',
      next_exp: '+3.8万经验',
      top_reward: [thing('serum', 4, 15), thing('gears', 3, 300)],
      start_floor: '这次从第10关开始',
      btn_challenge: { text: '挑战' },
    },
  );
  openUnder(root, 'list', '_panel', 1, -6);
  return root;
}
