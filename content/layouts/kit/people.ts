import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, hbox, image, page, prefab } from './boxes';
import { list } from './lists';
import { fill, type Place } from './node';
import { emptyNote } from './signs';
import { caption, heading, label } from './texts';

/**
 * A player in a list. Records fill `head`, `name`, and a line of `rank` (a badge), `level`, `light` (a lamp) and
 * `state`, which move together where one is missing. `children` stand in the free room at the right end, and at the
 * left one as much as `before` says.
 */
export function personRow(
  { before = 0, ...place }: Place & { readonly before?: number } = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return prefab({ width: 702, height: 116, ...place }, [
    image('', ui.row, { name: 'bg', ...fill }),
    image('', ui.heroFrame, { name: 'frame', left: 12 + before, centerY: 0, width: 92, height: 92 }),
    image('', '', { name: 'head', left: 15 + before, centerY: 0, width: 86, height: 86, hit: 'area' }),
    image('', ui.redDot, { name: 'dot', left: 92 + before, top: 4, visible: false }),
    heading('', '', { name: 'name', left: 122 + before, top: 20 }),
    hbox('', { name: 'line', left: 122 + before, bottom: 18, height: 32, gap: 8 }, [
      image('', '', { name: 'rank', centerY: 0, width: 32, height: 32, visible: false }),
      label('', '', { name: 'level', centerY: 0, fontSize: 22, color: color.gold }),
      image('', '', { name: 'light', centerY: 0, visible: false }),
      caption('', '', { name: 'state', centerY: 0 }),
    ]),
    ...children,
  ]);
}

/**
 * A list of players in a window: how many there are at its foot, and beside it what can be done with all of them. `note`
 * explains the list.
 */
export function peoplePage(
  row: LayoutNode,
  { none, note = '' }: { readonly none: string; readonly note?: string },
  foot: readonly LayoutNode[] = [],
): LayoutNode {
  return page([
    list('list', row, { left: 24, top: 108, width: 702, bottom: note ? 280 : 244, gapY: 12 }),
    emptyNote('box_none', none, { centerY: -60 }),
    caption('', note, { left: 32, bottom: 236 }),
    box('', { left: 24, right: 24, bottom: 140, height: 84 }, [
      label('txt_count', '', { left: 8, centerY: 0, fontSize: 26 }),
      ...foot,
    ]),
  ]);
}
