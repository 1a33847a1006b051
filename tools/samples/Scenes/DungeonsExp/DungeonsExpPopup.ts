import { Image, type Node, set } from '#engine';
import { field } from '../../kit/field';
import { stack } from '../../kit/frame';
import { loadPictures, show } from '../../kit/show';

export default async function sample(): Promise<Node> {
  const badge = 'victory/26.png';
  await loadPictures([badge]);
  const view = await show('Scenes/DungeonsExp/DungeonsExpPopup.scene', {
    _rating: 'uiRes/expDungeon/img_flatfont_score_S.png',
    _pass: '怪物击杀数量 : 63',
    _exp: '关卡经验奖励 :  10.5万',
    _history: '比历史最高获得经验提升123%',
    _extraExp: '额外领取10.5万经验',
    _cost: { text: '60', color: '#7bcc25' },
    btn_giveUp: { label: '狠心放弃(9s)' },
  });
  const effect = new Image();
  effect.skin = badge;
  set(effect, { anchorX: 0.5, anchorY: 0.5, x: 375, y: 300 });
  view.addChild(effect);
  return stack(await field({ map: 401007, at: [25.8, 11.4], angle: 34, fighters: [] }), view);
}
