/*
 * Lays out a popup for one item over a cover: the cell with name and kind, a list of attributes, a
 * story and two buttons. Dividers part the three blocks, whose heights are fixed.
 */
import {
  caption,
  color,
  cover,
  divider,
  grid,
  heading,
  itemCell,
  label,
  plainButton,
  popup,
  prefab,
  primaryButton,
  view,
} from '../kit';

/**
 * Parts carry names instead of refs, since the row is repeated and each copy has its own.
 */
const attribute = prefab({ width: 530, height: 32 }, [
  label('', '', { name: 'name', fontSize: 26, left: 0, centerY: 0 }),
  label('', '', { name: 'value', fontSize: 26, bold: true, color: color.value, right: 0, centerY: 0 }),
]);

/**
 * Four rows of 32 with three gaps of 12 take 164, so the attributes end at 350, above the divider
 * at 376. A fifth row would run over it.
 */
export default view([
  cover('UImask'),
  popup('main_box', { width: 610, height: 600, anchorX: 0.5, anchorY: 0.5, close: 'btn_close' }, [
    itemCell('item', { left: 30, top: 38 }),
    heading('txt_name', '', { left: 140, top: 40, fontSize: 34 }),
    caption('txt_kind', '', { left: 140, top: 92, fontSize: 23 }),
    divider({ left: 30, right: 30, top: 160 }),
    grid('list_attribute', attribute, { left: 40, top: 186, repeatX: 1, repeatY: 4, gapY: 12 }),
    divider({ left: 30, right: 30, top: 376 }),
    caption('txt_story', '', { left: 40, right: 40, top: 402, fontSize: 22, wordWrap: true, leading: 8 }),
    plainButton('btn_melt', '分 解', { left: 40, bottom: 38 }),
    primaryButton('btn_wear', '装 备', { right: 40, bottom: 38 }),
  ]),
]);
