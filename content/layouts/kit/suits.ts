import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { primaryButton } from './buttons';
import { itemCell } from './cells';
import { grid } from './lists';
import { fill, middle, type Place } from './node';
import { caption, label } from './texts';

/** A piece of a suit in the frame of its level. Records fill `bg`, `icon` and `txt_grade`. */
export function suitCell(name: string, place: Place = {}, children: readonly LayoutNode[] = []): LayoutNode {
  return box(name, { width: 104, height: 104, hit: 'area', ...place }, [
    image('', ui.emptyCell, { name: 'bg', ...fill }),
    image('', '', { name: 'icon', centerX: 0, centerY: -8, width: 72, height: 72 }),
    image('', 'uiRes/equipbuild/grade.png', {
      name: 'img_grade',
      grid: '11,11,11,11',
      centerX: 0,
      bottom: -8,
      width: 62,
      height: 30,
    }),
    label('', '1阶', {
      name: 'txt_grade',
      centerX: 0,
      bottom: -6,
      fontSize: 20,
      bold: true,
      color: color.gold,
    }),
    ...children,
  ]);
}

/** A piece that a set asks for. Records fill `txt_partname`. */
export const partName = (width: number): LayoutNode =>
  box('', { width, height: 38 }, [
    image('', ui.pill, fill),
    label('', '', { name: 'txt_partname', ...middle, fontSize: 22 }),
  ]);

/** A piece under what it is to the player, with its name below. */
export const namedPiece = (ref: string, text: string, place: Place): LayoutNode =>
  box(ref, { width: 220, height: 196, hit: 'area', ...place }, [
    caption('', text, { centerX: 0, top: 0, fontSize: 22 }),
    suitCell('', { name: 'cell_part', centerX: 0, top: 36 }),
    label('', '', { name: 'part_name', centerX: 0, bottom: 0 }),
  ]);

/** What the step brings, what it costs and asks for, and the button that pays for it. */
export const suitStep = (text: string): LayoutNode[] => [
  label('txt_next', '', {
    centerX: 0,
    top: 322,
    width: 530,
    align: 'center',
    wordWrap: true,
    leading: 8,
    color: color.gold,
  }),
  caption('', '消耗材料 ：', { left: 40, top: 446, fontSize: 22 }),
  grid('list_cost', itemCell(''), { left: 170, top: 412, width: 400, height: 92, repeatX: 4, gapX: 10 }),
  box('box_codition', { left: 40, right: 40, top: 520, height: 34 }, [
    caption('', '升阶条件 ：', { left: 0, centerY: 0, fontSize: 22 }),
    label('txt', '', { left: 130, centerY: 0, fontSize: 22 }),
  ]),
  primaryButton('btn_ok', text, { centerX: 0, bottom: 36, width: 280, height: 84 }),
];
