import type { Node } from '#engine';
import { TriggleBoxComp } from '#src/Bus/Common/TriggleBoxComp';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';
import page from '../Treasures/TreasuresHoleView';

export default async function sample(): Promise<Node> {
  const under = await page();
  const view = await show('Scenes/shop/VipFuntionTip.scene', {
    lab_grade: '7',
    html1: '3倍次数、3倍消耗，得3倍奖励、3倍经验',
    html2: '提升VIP等级，最高可开启<span style="color:#FC9A30">5倍</span>挑战',
    txt_prop: '攻击和生命+',
    inspireCost: '40',
    autoTrigger: true,
    selectBox: { label: '50%' },
    list: false,
  });
  for (const name of ['box_times', 'box_inspire']) {
    view.findDeep(name)?.getChildByName('saveSettingBox')?.getScript(TriggleBoxComp)?.setTriggleShow(true);
  }
  return stack(under, view);
}
