import { Image, type Node, set } from '#engine';
import { field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';
import { thing } from '../../kit/things';

const floor = 7;
const stops = ['kill ', 'killing', 'nokill '].map((name) => `uiRes/expDungeon/ss_icon_${name}.png`);

export default async function sample(): Promise<Node> {
  const badge = 'victory/26.png';
  await loadPictures([badge]);
  const view = await show('Scenes/Hangouts/Hangouts_Popup.scene', {
    bg_mask_vic: true,
    bg_vic: true,
    box_victory: true,
    pass_name: `通关: 检票口${floor}关`,
    challage_time: '挑战耗时: 00:41',
    rewared_exp: '经验奖励: 38600',
    stops: Array.from({ length: 10 }, (_, i) => ({
      icon: stops[Math.sign(i - floor) + 1],
      yes: i < floor,
      front: i === floor,
    })),
    list_reward: [
      thing('processor', 4, 25),
      thing('crystal', 3, 8),
      thing('gene', 5),
      thing('gold', 1, 12000),
    ],
  });
  const rewards = view.findDeep('list_reward');
  if (rewards) rewards.width = 438;
  const effect = new Image();
  effect.skin = badge;
  set(effect, { anchorX: 0.5, anchorY: 0.5, x: 375, y: 300 });
  view.addChild(effect);
  return stack(await field({ map: 403107, at: [1.2, 30], angle: 34, fighters: [] }), view);
}
