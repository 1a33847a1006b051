import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  closeButton,
  color,
  fill,
  heading,
  image,
  input,
  label,
  list,
  plainButton,
  popup,
  primaryButton,
  scrollPanel,
  ui,
  view,
} from '../../kit';

const inner = 576;

/** A choice of a list that opens over the panel. */
const choice = (children: readonly LayoutNode[]) => box('', { width: inner, height: 56 }, children);

/** Such a list, closed. */
const choices = (
  ref: string,
  [top, height]: readonly [number, number],
  cell: LayoutNode,
  children: readonly LayoutNode[] = [],
) =>
  list(ref, cell, { left: 32, top, width: inner, height, gapY: 0, visible: false, zOrder: 1 }, [
    image('', ui.tip, { ...fill, hit: 'area' }),
    ...children,
  ]);

const opener = (ref: string, top: number, children: readonly LayoutNode[]) =>
  image(ref, ui.input, { left: 32, top, width: inner, height: 72, hit: 'area' }, children);

/** Orders to the server, for game masters. */
export default view([
  popup('bgBox', { title: 'GM', width: 640, height: 900 }, [
    closeButton('icon_close', { right: 8, top: 8 }),
    opener('selectGMItem', 92, [
      label('gmChoice', '选择指令', { name: 'gmName', left: 22, centerY: 0 }),
      image('', ui.unfold, { right: 22, centerY: 0 }),
    ]),
    box('gmBox', { left: 32, top: 180, width: inner, height: 100 }, [
      caption('gmId', '', { left: 0, top: 6 }),
      heading('gmName', '', { left: 48, top: 0 }),
      label('gmCommand', '', { right: 0, top: 2, color: color.energy }),
      caption('gmDesc', '', { left: 0, top: 52 }),
    ]),
    input('input_param1', '第一个参数，或道具名', { left: 32, top: 290, width: 416 }),
    plainButton('searchBtn', '搜 索', { left: 460, top: 290, width: 148 }),
    input('input_param2', '第二个参数', { left: 32, top: 374, width: 416 }),
    primaryButton('upBtn', '执 行', { left: 460, top: 374, width: 148 }),
    opener('box_load', 482, [
      label('', '回到保存的数据', { left: 22, centerY: 0 }),
      image('icon_load', ui.unfold, { anchorX: 0.5, anchorY: 0.5, x: inner - 37, y: 36 }),
    ]),
    scrollPanel('chat_sent', { left: 32, top: 716, width: 371, height: 50 }, [
      label('log', '', { width: 371, wordWrap: true, fontSize: 20, leading: 5, color: color.caption }),
    ]),
    input('chat_input', '指令 ID 数量', { left: 32, bottom: 32, width: 416 }),
    plainButton('chat_send', '发 送', { left: 460, bottom: 32, width: 148 }),
    choices(
      'gmItemList',
      [168, 456],
      choice([
        image('', ui.selectedRow, {
          name: 'selectFrame',
          left: 4,
          right: 4,
          top: 2,
          bottom: 2,
          visible: false,
        }),
        label('', '', { name: 'gmsLabel', left: 22, centerY: 0 }),
      ]),
    ),
    choices(
      'searchList',
      [366, 336],
      choice([label('', '', { name: 'searchsLabel', left: 22, centerY: 0 })]),
    ),
    choices(
      'loadList',
      [558, 224],
      choice([
        label('', '', { name: 'gmId', left: 22, centerY: 0 }),
        label('', '', { name: 'gmlv', left: 160, centerY: 0 }),
        label('', '', { name: 'gmTime', right: 22, centerY: 0, color: color.caption }),
      ]),
    ),
  ]),
]);
