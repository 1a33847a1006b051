import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';
import { frames } from '../../kit/things';

const find = (icon: string, rare: number) => ({ skin: frames[rare], icon: `uiRes/goods/${icon}.png` });

const prize = (icon: string, rare: number, isFound = false) => ({
  skin: frames[rare],
  add: false,
  _icon: { skin: `uiRes/goods/${icon}.png`, visible: true },
  _get_tips: isFound,
  _rechange: !isFound,
});

export default (): Promise<Node> =>
  inFrame(
    'Scenes/Treasures/TreasuresView.scene',
    '探索物资',
    [
      ['猎荒战役', 'main-view/act_hunt'],
      ['探索物资', 'main-view/icon_sys_cangku', true],
      ['流浪商人', 'main-view/mystery_shop'],
    ],
    {
      time: '04天07时21分33秒',
      award1: prize('mecha_3', 6),
      award2: prize('blade_3', 5),
      award3: prize('gene', 5, true),
      award4: prize('buggy_key', 4),
      cell_0: find('alloy', 2),
      cell_6: find('gene', 5),
      cell_5: find('gold', 2),
      cell_11: find('exp_card', 3),
      cell_17: find('sample', 3),
      cell_12: find('battery', 2),
      cell_19: find('crystal', 4),
      coin_icon: 'uiRes/goods/ticket.png',
      times1: '5/1',
      times2: '6）',
    },
    { open: 1 },
  );
