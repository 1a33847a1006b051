import { Image, type Node, set } from '#engine';
import { inFrame } from '../../kit/frame';
import { loadPictures } from '../../kit/show';

const rows = [
  [451, 119, 291, 462, 632],
  [621, 109, 286, 465, 643],
  [791, 95, 281, 469, 656],
  [961, 84, 278, 474, 669],
] as const;

/** Suitcases that are just being shaken: what shines out of them, and how they lean. */
const shaken: Readonly<Record<number, readonly [look: string, turn: number]>> = { 6: ['3', -8], 9: ['2', 7] };

/** In the middle of a round. */
export default async function sample(): Promise<Node> {
  const view = await inFrame(
    'Scenes/Appraise/AppraiseView.scene',
    '鉴宝',
    [['鉴宝', 'main-view/appraisal', true]],
    {
      describe:
        '活动期间每消耗<span style="color:#2CE402">500000金币</span>可获得1次鉴宝机会，开始后请在<span style="color:#2CE402">30秒</span>内选定箱子',
      time_title: '活动剩余时间：',
      total_time: '31:21:33',
      num: '剩余次数：3',
      rule: '规则',
      btn_title: '开始鉴宝',
    },
  );
  const picture = (look = '') => `uiRes/appraise/icon_appraisal_box${look}.png`;
  await loadPictures([picture(), picture('2'), picture('3')]);
  const board = view.findDeep('main_box');
  for (const [line, [y, ...places]] of rows.entries()) {
    for (const [column, x] of places.entries()) {
      const [look, turn] = shaken[line * 4 + column] ?? ['', 0];
      board?.addChild(
        set(new Image(), { skin: picture(look), anchorX: 0.5, x, y: turn ? y - 26 : y, rotation: turn }),
      );
    }
  }
  for (const [name, visible] of Object.entries({ btn_start: false, bg_box: true, time: true })) {
    const part = view.findDeep(name);
    if (part) part.visible = visible;
  }
  const time = view.findDeep('time');
  if (time) set(time, { text: '18' } as object);
  return view;
}
