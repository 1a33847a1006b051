import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { list } from './lists';
import type { Place } from './node';
import { label, number } from './texts';

const width = 268;

/** Who has done how much to a boss. Records write one's own line in gold. */
const line = box('', { width, height: 39 }, [
  image('', ui.selectedRow, { name: 'mine', left: 3, right: 3, top: 1, bottom: 1, visible: false }),
  number('', '', { name: 'txt_rank', left: 12, centerY: 0, width: 24, align: 'center' }),
  label('', '', {
    name: 'txt_name',
    left: 44,
    centerY: 0,
    width: 122,
    fontSize: 20,
    color: color.value,
    overflow: 'ellipsis',
  }),
  number('', '', { name: 'txt_hurt', right: 12, centerY: 0 }),
]);

/**
 * The ranking at the side of a fight. Its head folds it: `list_bg` and `list_rank` hide, and `box_myhurt` moves from
 * y 176 up to y 59. `own` names what it shows.
 */
export function hurtRanking(ref: string, place: Place, own = '我的伤害'): LayoutNode {
  return box(ref, { width, height: 226, ...place }, [
    image('img_unblod', ui.glass, { width, height: 59, hit: 'area' }, [
      image('', ui.mark, { left: 14, centerY: 0, scaleX: 0.8, scaleY: 0.8 }),
      label('', '伤害排行', { left: 48, centerY: 0, bold: true, color: color.value }),
    ]),
    image('btn_unfold', ui.unfold, { anchorX: 0.5, anchorY: 0.5, x: width - 30, y: 30, touchable: false }),
    image('list_bg', ui.glass, { y: 57, width, height: 121 }),
    list('list_rank', line, { y: 59, width, height: 117, gapY: 0 }),
    image('box_myhurt', ui.glass, { y: 176, width, height: 50 }, [
      label('', own, { left: 14, centerY: 0, fontSize: 20 }),
      number('txt_myhurt', '', { right: 12, centerY: 0, fontSize: 24, color: color.gold }),
    ]),
  ]);
}
