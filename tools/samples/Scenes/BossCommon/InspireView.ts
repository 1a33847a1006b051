import type { Node } from '#engine';
import { bossFight } from '../../kit/bossFight';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';

const more = (text: string) => `<span color='#62E643'>${text}</span>`;

export default async function sample(): Promise<Node> {
  const dialog = await show('Scenes/BossCommon/InspireView.scene', {
    nowState: `当前鼓舞效果：攻击和生命提升${more('20%')}`,
    tips: `每次鼓舞可增加人物10%攻击和生命${more('（上限80%）')}`,
    diamond_cost: '40',
    coin_cost: '20000',
    btn_diamon: { front: true },
  });
  return stack(await bossFight(), dialog);
}
