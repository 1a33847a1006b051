import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { node, type Place } from './node';
import { redDot } from './signs';
import { caption, label, number } from './texts';

/** A thing with its rarity and count. Records fill `frame`, `skin` and `num`. */
export function itemCell(
  ref: string,
  {
    rarity = 0,
    icon = '',
    count = '',
    ...place
  }: Place & { rarity?: number; icon?: Picture | string; count?: string } = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return box(ref, { width: 92, height: 92, ...place }, [
    image('', ui.itemFrames[rarity] ?? ui.emptyCell, { name: 'frame', left: 0, right: 0, top: 0, bottom: 0 }),
    image('', icon, { name: 'skin', centerX: 0, top: 10, width: 64, height: 64 }),
    number('', count, { name: 'num', right: 8, bottom: 5 }),
    ...children,
  ]);
}

/** A hero's head with its level. Records fill `skin`, `lv`, `dot` and `lock`. */
export function heroCell(
  ref: string,
  { icon = '', level = '', ...place }: Place & { icon?: Picture | string; level?: string } = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return box(ref, { width: 124, height: 124, ...place }, [
    image('', ui.heroFrame, { name: 'frame', left: 0, right: 0, top: 0, bottom: 0 }),
    image('', icon, { name: 'skin', centerX: 0, top: 8, width: 84, height: 84 }),
    number('', level, { name: 'lv', left: 10, bottom: 7, color: color.gold }),
    redDot('', { name: 'dot' }),
    ...children,
  ]);
}

/** A line of a list on its ground; `selectImg` lies over it while the line is chosen. */
export function listRow(props: Place, children: readonly LayoutNode[]): LayoutNode {
  return box('', { width: 640, height: 88, ...props }, [
    image('', ui.row, { name: 'bg', left: 0, right: 0, top: 0, bottom: 0 }),
    image('', ui.selectedRow, { name: 'selectImg', left: 0, right: 0, top: 0, bottom: 0, visible: false }),
    ...children,
  ]);
}

/** One tab of a tab bar. */
export function tabCell(width = 134): LayoutNode {
  return listRow({ width, height: 92 }, [
    image('', '', { name: 'skin', centerX: 0, top: 6, width: 48, height: 48 }),
    caption('', '', { name: 'name', centerX: 0, bottom: 8 }),
    redDot('', { name: 'dot' }),
    node('Box', '', { name: 'clickRect', left: 0, right: 0, top: 0, bottom: 0 }),
  ]);
}

/** An amount of money. The icon comes first and the amount fourth: the list that draws them counts on it. */
export function currencyCell(): LayoutNode {
  return box('', { width: 168, height: 40 }, [
    image('', '', { name: 'icon', left: 6, centerY: 0, width: 34, height: 34 }),
    box('', { name: 'add' }),
    image('', ui.pill, { name: 'bg', left: 0, right: 0, top: 0, bottom: 0, zOrder: -1 }),
    label('', '', { name: 'num', right: 12, centerY: 0, fontSize: 22 }),
  ]);
}
