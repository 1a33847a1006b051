import type { Node } from '#engine';
import { thing } from '../../kit/things';
import { forge, piece, wanted } from './ComposeForgeEquipView';

/** Two of three rings lie in their trays. */
export default (): Promise<Node> =>
  forge({
    path: 'Scenes/ComposeForge/ComposeForgeJeweleryView.scene',
    open: 1,
    kinds: ['戒指', '项链', '耳环'],
    recipes: [
      ['ring_3', 5],
      ['ring_3', 4],
      ['ring_2', 5],
      ['ring_2', 4],
      ['ring', 4],
      ['ring', 3],
    ],
    chosen: 0,
    name: '坠星戒指·六型',
    costs: [
      piece('ring_3', 4),
      piece('ring_3', 4),
      wanted(4, '橙色', '戒指'),
      { ...thing('crystal', 4), num: { text: '12/5', color: '#7bcc25' } },
    ],
    chance: '50%',
  });
