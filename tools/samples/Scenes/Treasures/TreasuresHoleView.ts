import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { showModel } from '../../kit/model';
import { frames } from '../../kit/things';

const award = (icon: string, rare: number, count: number) => ({
  _quality: frames[rare],
  _icon: `uiRes/goods/${icon}.png`,
  _num: count > 1 ? `x${count}` : '',
});

export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Treasures/TreasuresHoleView.scene',
    '猎荒战役',
    [
      ['猎荒战役', 'main-view/act_hunt'],
      ['探索物资', 'main-view/icon_sys_cangku', true],
      ['流浪商人', 'main-view/mystery_shop'],
    ],
    {
      level_name: '第7层',
      monster_name: '摄影师',
      monster_says: '「看这里，笑一个。」',
      list: [
        award('ticket', 4, 1),
        award('crystal', 4, 12),
        award('alloy', 2, 240),
        award('sample', 3, 80),
        award('gold', 2, 9),
      ],
    },
  );
  await showModel(view, 'monster_texture', 'meter_reader', -8);
  return view;
}
