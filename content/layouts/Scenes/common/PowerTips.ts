import { notices } from '../../../art/notices';
import { grid, hbox, image, middle, node, prefab } from '../../kit';

export default prefab({ width: 750, height: 800, hit: 'through' }, [
  image('box_tip', notices.lab_battle_01, { centerX: 0, y: 612 }, [
    hbox('', { ...middle, gap: 8 }, [
      image('', notices.fclip_battle_01),
      image('', notices.fclip_battle_add),
      grid(
        'list_num',
        { kind: 'Box', props: { width: 36, height: 52 }, children: [digit()] },
        { repeatY: 1, gapX: 0 },
      ),
    ]),
  ]),
]);

function digit() {
  return node('Clip', '', { skin: 'uiRes/common2/fclip_battle_num.png', count: 10 });
}
