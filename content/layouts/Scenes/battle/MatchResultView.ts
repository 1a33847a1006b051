import {
  caption,
  color,
  cover,
  fill,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  listRow,
  prefab,
  resultWindow,
  view,
} from '../../kit';

/** Something that makes the squad stronger; a tap leads to it. */
const way = prefab({ width: 270, height: 96 }, [
  listRow(fill, []),
  image('', '', { name: '_icon', left: 14, centerY: 0, width: 64, height: 64 }),
  label('', '', { name: '_num', left: 92, centerY: 0, bold: true }),
]);

/** The outcome, what it brought, and what next: the same places for victory and defeat. */
export default view([
  cover('UImask'),
  resultWindow(
    'vitory_mainLine',
    { isWon: true, height: 470, submit: ['btn_sure', '确 定'], cancel: ['analyse', '伤害统计'] },
    [
      caption('', '恭喜您占领', { centerX: 0, top: 32, fontSize: 24 }),
      heading('battle_name', '', { centerX: 0, top: 68, fontSize: 36, color: color.gold }),
      groupTitle('归属奖励', { left: 52, right: 52, top: 142 }),
      grid('sel_list', itemCell('', { width: 102, height: 102 }), {
        centerX: 0,
        top: 196,
        width: 550,
        height: 102,
        repeatY: 1,
        gapX: 8,
        scroll: 'horizontal',
      }),
      // under the window, where nothing else is
      label('last_words', '', { centerX: 0, top: 506, fontSize: 30, color: color.text }),
    ],
  ),
  resultWindow(
    'lose_mainLine',
    { isWon: false, height: 580, submit: ['btn_sure2', '确 认'], cancel: ['analyse2', '伤害统计'] },
    [
      groupTitle('请选择以下方式提升战斗力:', { left: 52, right: 52, top: 32 }),
      grid('list_lose', way, { left: 52, top: 90, width: 550, height: 312, repeatX: 2, gapX: 10, gapY: 12 }),
    ],
  ),
]);
