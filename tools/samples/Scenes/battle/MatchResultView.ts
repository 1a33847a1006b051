import { Image, type Node, set } from '#engine';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';
import { frames, thing } from '../../kit/things';
import { lairAfter } from './BattleView';

const money = (icon: string, num: string) => ({
  frame: frames[1],
  skin: { skin: `uiRes/common2/${icon}.png`, width: 68, height: 68 },
  num,
});

export default async function sample(): Promise<Node> {
  const badge = 'victory/26.png';
  const gains = [
    money('icon_diamond', '50'),
    money('coin', '12000'),
    thing('blade', 4),
    thing('gene', 5, 2),
    thing('crystal', 4, 12),
  ];
  await loadPictures(gains);
  const view = await show('Scenes/battle/MatchResultView.scene', {
    lose_mainLine: false,
    battle_name: '陨坑 4-1',
    last_words: '勘测队长：「量完了。」',
    sel_list: gains.map(({ num, ...gain }) => ({ ...gain, num: `x${num || 1}` })),
  });
  const effect = new Image();
  effect.skin = badge;
  set(effect, { anchorX: 0.5, anchorY: 0.5, x: 375, y: 300 });
  view.addChild(effect);
  return stack(await lairAfter(), view);
}
