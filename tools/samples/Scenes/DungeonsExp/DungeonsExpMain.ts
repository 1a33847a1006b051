import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { openUnder } from '../../kit/inset';
import { thing } from '../../kit/things';

const layer = (number: string, rank: string, isOpen: boolean) => ({
  _layer: `异种侵袭第${number}层`,
  _condition: { text: `至少1个角色达到${rank}`, color: isOpen ? '#ffffff' : '#ff6a5c' },
});

const ratings = ['F', 'E', 'D', 'C', 'B', 'A', 'S', 'SS', 'SSS'];
const best = ratings.indexOf('A');

export default async function sample(): Promise<Node> {
  const root = await inFrame(
    'Scenes/DungeonsExp/DungeonsExpMain.scene',
    '异种侵袭',
    [
      ['变种危楼', 'dungeons/tab_tower'],
      ['异种侵袭', 'dungeons/tab_horde'],
      ['丧尸巢穴', 'dungeons/tab_lair'],
    ],
    {
      _surplus: '剩余次数：2/3',
      _notice: '每日凌晨5点更新进入次数',
      list: [
        layer('一', '下士2级', true),
        layer('二', '少尉3级', true),
        layer('三', '上尉1级', false),
        layer('四', '少校2级', false),
      ],
      best_rating: 'A',
      best_kills: '击杀58只',
      next_rating: '再杀2只升到S，+1.9万经验',
      ratings: ratings.map((letter, i) => ({
        letter: i === best ? { text: letter, color: '#ffc332' } : letter,
        reached: i <= best,
      })),
      awardList: [thing('experience', 3, 86000), thing('exp_card', 3), thing('serum', 4, 2)],
      _enterTime: false,
      _txt: '挑战',
      _txt2: '',
    },
    { open: 1 },
  );
  openUnder(root, 'list', '_panel', 1, -6);
  return root;
}
