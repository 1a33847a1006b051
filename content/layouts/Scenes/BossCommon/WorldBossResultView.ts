import type { LayoutNode } from '#engine';
import { results } from '../../../art/battle';
import {
  box,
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
  middle,
  primaryButton,
  starRow,
  ui,
  view,
} from '../../kit';

const item = itemCell('', { width: 92, height: 92 }, [
  image('', 'uiRes/common1/chip.png', { name: 'chip', right: 6, top: 6, visible: false }),
]);

/** A gene with whom it is for. */
const gene = box('', { width: 92, height: 124 }, [
  image('', ui.emptyCell, { name: 'frame', left: 0, top: 0, width: 92, height: 92 }),
  image('', '', { name: 'skin', left: 13, top: 10, width: 66, height: 66 }),
  image('', '', { name: 'role_skin', left: 4, top: 4, width: 32, height: 32 }),
  starRow({ left: 6, top: 64, scaleX: 0.74, scaleY: 0.74 }),
  caption('', '', { name: 'name', left: -6, right: -6, bottom: 0, align: 'center', fontSize: 21 }),
]);

/** One way to end; all share the window that lies under them. */
const outcome = (ref: string, isWon: boolean, children: readonly LayoutNode[]): LayoutNode =>
  box(ref, { ...fill, hit: 'through', visible: false }, [
    image('', isWon ? results.ty_flat_win : results.ty_flat_lose, { left: 0, top: 330 }, [
      image('', isWon ? results.img_win_01 : results.img_lose_01, middle),
    ]),
    box('', { centerX: 0, top: 516, width: 654, height: 672, hit: 'through' }, [
      image('', `uiRes/bossCommon/${isWon ? 'pass' : 'pass_lost'}.png`, { left: 32, top: 32 }),
      ...children,
    ]),
  ]);

const things = { left: 32, width: 590, repeatY: 1, gapX: 16, scroll: 'horizontal' } as const;

/** How a fight for a boss has ended: who holds his boarding pass now, and what he had on him. */
export default view([
  cover('black'),
  image('', ui.popup, { centerX: 0, top: 516, width: 654, height: 672, hit: 'area' }),
  outcome('vitory_wb', true, [
    groupTitle('道具', { left: 32, top: 226, width: 200 }),
    grid('item_list', item, { ...things, top: 268, height: 92 }),
    box('gene_box', { left: 32, top: 376, width: 590, height: 166, hit: 'through' }, [
      groupTitle('基因', { left: 0, top: 0, width: 200 }),
      grid('gene_list', gene, { ...things, left: 0, top: 42, height: 124 }),
    ]),
  ]),
  outcome('lose_wb', false, [
    heading('', '小队已撤回，人都在', { centerX: 0, top: 286, fontSize: 32 }),
    label('', '首领倒下时归谁，掉落就归谁。', { centerX: 0, top: 346, color: color.caption }),
    label('', '点「抢夺归属」击倒归属者，撑到最后。', { centerX: 0, top: 386, color: color.caption }),
  ]),
  outcome('vitory_rad', true, [
    groupTitle('道具', { left: 32, top: 252, width: 200 }),
    grid('item_list_rad', item, { ...things, top: 304, height: 92 }),
  ]),
  box('pass_box', { centerX: 0, top: 548, width: 590, height: 176, hit: 'through' }, [
    image('', ui.heroFrame, { left: 18, top: 46, width: 112, height: 112 }, [
      image('boss_head', '', { left: 3, right: 3, top: 3, bottom: 3 }),
    ]),
    heading('boss_name', '', { left: 146, top: 66, fontSize: 32, color: '#22313f' }),
    heading('pass_owner', '', { left: 146, top: 130, fontSize: 25, color: '#22313f' }),
  ]),
  caption('no_spoils', '倒下时不归任何人，什么也没留下。', { centerX: 0, top: 832 }),
  primaryButton('btn_sure', '确 定', { centerX: 0, top: 1080, width: 320, height: 84 }),
]);
