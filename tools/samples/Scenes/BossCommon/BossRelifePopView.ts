import { Box, type Node, set } from '#engine';
import { field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { show } from '../../kit/show';

export default async function sample(): Promise<Node> {
  const card = await show('Scenes/BossCommon/BossRelifePopView.scene', {
    g_name: '门卫',
    g_skin: 'uiRes/headicon/head_keeper.png',
  });
  const root = new Box();
  set(root, { width: 750, y: 300 });
  root.addChild(card);
  const fighters = [
    { model: 'tanke', at: [-0.6, -1], turn: 10, clip: 'idle', time: 0.2 },
    { model: 'cike', at: [1, -1.6], turn: -20, clip: 'idle', time: 0.5 },
  ] as const;
  return stack(await field({ map: 401007, at: [17, 11], angle: 36, fighters }), root);
}
