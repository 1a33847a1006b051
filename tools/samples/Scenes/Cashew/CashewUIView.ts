import type { Node } from '#engine';
import { inFrame } from '../../kit/frame';

export default (): Promise<Node> =>
  inFrame(
    'Scenes/Cashew/CashewUIView.scene',
    '摇钱树',
    [
      ['签到', 'common-tabs-icon/icon_sys_meiriqiandao', true],
      ['摇钱树', 'main-view/money_tree'],
      ['激活码', 'main-view/icon_sys_jihuoma'],
    ],
    {
      countDownDate: '07:21:33',
      lab_money_less: '12.6万',
      lab_left_num: '5次',
      lab_vip_level: 'V7',
      lab_vip_profit: '+35%',
      btn_challenge: { _txt2: '20' },
    },
    { open: 1 },
  );
