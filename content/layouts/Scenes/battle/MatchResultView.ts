import type { LayoutNode } from '#engine';
import { results } from '../../../art/battle';
import {
  box,
  caption,
  color,
  cover,
  grid,
  groupTitle,
  heading,
  image,
  itemCell,
  label,
  listRow,
  plainButton,
  prefab,
  primaryButton,
  ui,
  view,
} from '../../kit';

/** The badge of a victory comes to rest over the banner; code changes banner and word. */
const ending = (ref: string, banner: LayoutNode, height: number, children: readonly LayoutNode[]) =>
  box(ref, { left: 0, right: 0, top: 0, bottom: 0, hit: 'through' }, [
    banner,
    image('', ui.popup, { centerX: 0, top: 606, width: 654, height, hit: 'area' }, children),
  ]);

const banner = (ground: keyof typeof results, word: keyof typeof results) =>
  image('', results[ground], { name: 'bg', left: 0, top: 420 }, [
    image('', results[word], { name: '_title', centerX: 0, centerY: 0 }),
  ]);

/** Something that makes the squad stronger; a tap leads to it. */
const way = prefab({ width: 270, height: 96 }, [
  listRow({ left: 0, right: 0, top: 0, bottom: 0 }, []),
  image('', '', { name: '_icon', left: 14, centerY: 0, width: 64, height: 64 }),
  label('', '', { name: '_num', left: 92, centerY: 0, bold: true }),
]);

/** The outcome, what it brought, and what next: the same places for victory and defeat. */
export default view([
  cover('UImask'),
  ending('vitory_mainLine', banner('ty_flat_win', 'img_win_01'), 470, [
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
    plainButton('analyse', '伤害统计', { left: 52, bottom: 40, width: 240, height: 84 }),
    primaryButton('btn_sure', '确 定', { right: 52, bottom: 40, width: 290, height: 84 }),
  ]),
  ending('lose_mainLine', banner('ty_flat_lose', 'img_lose_01'), 470, [
    groupTitle('请选择以下方式提升战斗力:', { left: 52, right: 52, top: 32 }),
    grid('list_lose', way, { left: 52, top: 90, width: 550, height: 214, repeatX: 2, gapX: 10, gapY: 12 }),
    plainButton('analyse2', '伤害统计', { left: 52, bottom: 40, width: 240, height: 84 }),
    primaryButton('btn_sure2', '确 认', { right: 52, bottom: 40, width: 290, height: 84 }),
  ]),
]);
