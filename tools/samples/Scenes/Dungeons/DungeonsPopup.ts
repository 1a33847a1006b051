import { Image, type Node, set } from '#engine';
import { field } from '../../kit/field';
import { digitPictures, writeDigits } from '../../kit/floorFight';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

const green = (text: string) => `<span color='#62E643'>${text}</span>`;
const floor = 19;

export default async function sample(): Promise<Node> {
  const badge = 'victory/26.png';
  await loadPictures([badge, ...digitPictures]);
  const view = await show('Scenes/Dungeons/DungeonsPopup.scene', {
    panel_victory: true,
    pass_hand: { rotation: -90 + (180 * (floor - 1)) / 23 },
    _pass: `挑战关数 :  ${green(`${floor}关`)}`,
    _exp: `关卡经验奖励 :  ${green('18.4万')}`,
  });
  writeDigits(view, '_passnum', String(floor));
  const effect = new Image();
  effect.skin = badge;
  set(effect, { anchorX: 0.5, anchorY: 0.5, x: 375, y: 300 });
  view.addChild(effect);
  return stack(await field({ map: 403107, at: [1.4, 45.6], angle: 32, fighters: [] }), view);
}
