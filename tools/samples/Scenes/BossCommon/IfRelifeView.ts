import type { Node } from '#engine';
import { bossFight } from '../../kit/bossFight';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';

export default async function sample(): Promise<Node> {
  const dialog = await show('Scenes/BossCommon/IfRelifeView.scene', {
    pk_ply_name: '北风·灯塔',
    relife_num: '复活疲劳2层',
    count_down: '18s',
    coin_skin: 'uiRes/common2/icon_diamond.png',
    coin_num: '40',
    safe_relife: { grey: true },
  });
  return stack(await bossFight(), dialog);
}
