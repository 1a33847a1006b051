import type { LayoutNode } from '#engine';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image, page } from './boxes';
import { plainButton, primaryButton, rulesButton } from './buttons';
import { itemCell } from './cells';
import { grid } from './lists';
import { fill, middle } from './node';
import { chosenFrame, redDot } from './signs';
import { strip } from './strip';
import { caption, heading, label, number } from './texts';

/** A kind of piece; the view gives the chosen one its ground. */
const kind = (width: number) =>
  box('', { width, height: 72 }, [
    box('', { name: 'titleBox', ...fill, hit: 'area' }, [
      image('', 'uiRes/common2/ty_btn_paging2.png', {
        name: 'titleBg',
        grid: '14,14,14,14',
        ...fill,
      }),
      heading('', '', { name: 'title', ...middle, fontSize: 26 }),
      image('', ui.unfold, { name: 'toggleBtn', right: 12, centerY: 0, visible: false }),
    ]),
    redDot('', { name: 'smallRedDot', right: 0, top: 0 }),
  ]);

/** What can be made of that kind. */
const recipe = box('', { width: 96, height: 96, hit: 'area' }, [
  image('', ui.emptyCell, { name: 'itemQuality', ...fill }),
  image('', '', { name: 'itemIcon', left: 4, right: 4, top: 4, bottom: 4 }),
  image('', 'uiRes/equipbuild/ty_tab_accomplish.png', {
    name: 'hasForgeImg',
    ...middle,
    visible: false,
  }),
  number('', '', { name: 'lv', right: 8, bottom: 5 }),
  chosenFrame('', { name: 'selectFrame', ...fill }),
  redDot('', { name: 'itemRedDot', right: 0, top: 0, zOrder: 1 }),
]);

/** A tray: shut, waiting for a piece of a kind, or with what lies in it. */
const material = itemCell('', { width: 108, height: 108, hit: 'area' }, [
  image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
  image('', 'uiRes/common2/ty_icon_add.png', { name: 'add_img', ...middle, visible: false }),
  label('', '', { name: 'add_color', centerX: 0, top: 24, fontSize: 22, visible: false }),
  label('', '', { name: 'add', centerX: 0, top: 56, fontSize: 22, visible: false }),
]);

/** What is forged, before the place where it happens: `stage` is a picture of 750 × 1000 with a tray in each corner. */
export function forgePage(
  { stage, kinds }: { readonly stage: string; readonly kinds: 2 | 3 },
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const gap = 15;
  return page([
    box('UImask', { ...fill, visible: false }),
    box('equipView', { left: 0, right: 0, top: 296, bottom: 320 }, [
      box('', { ...middle, width: 750, height: 700 }, [
        image('', stage, { left: 0, top: -150, hit: 'through' }),
        grid('costList', material, {
          left: 34,
          top: 66,
          width: 682,
          height: 388,
          repeatX: 2,
          repeatY: 2,
          gapX: 466,
          gapY: 172,
        }),
        image('iconBg', ui.emptyCell, { left: 284, top: 159, width: 182, height: 182 }),
        image('icon', '', { left: 288, top: 163, width: 174, height: 174, hit: 'area' }),
        heading('selectNameLabel', '', { centerX: 0, top: 612, fontSize: 26 }),
      ]),
    ]),
    grid('parentList', kind((702 - gap * (kinds - 1)) / kinds), {
      left: 24,
      top: 112,
      width: 702,
      height: 72,
      repeatY: 1,
      gapX: gap,
      scroll: 'horizontal',
    }),
    ...strip(recipe, 194),
    rulesButton('helpBtn', { right: 24, top: 298 }),
    image('', ui.panel, { left: 24, right: 24, bottom: 252, height: 76 }, [
      box('probabilityBox', { left: 28, top: 0, bottom: 0, width: 300 }, [
        caption('', '成功率', { left: 0, centerY: 0, fontSize: 22 }),
        number('probabilityText', '', { left: 84, centerY: 4, font: 'synthetic_font' }),
      ]),
      box('gold_coin', { right: 28, top: 0, bottom: 0, width: 260 }, [
        caption('', '消耗货币：', { left: 0, centerY: 0, fontSize: 22 }),
        image('', 'uiRes/common2/coin.png', {
          name: 'icon',
          left: 112,
          centerY: 0,
          width: 44,
          height: 44,
        }),
        label('', '', { name: 'num', left: 164, centerY: 0, fontSize: 26, color: color.value }),
      ]),
    ]),
    plainButton('autoSelectBtn', '自动选择', { left: 24, bottom: 152, width: 290, height: 84 }),
    primaryButton('syntheticBtn', '打 造', { right: 24, bottom: 152, width: 390, height: 84 }),
    label('maxLabel', '请打造更高品质的武器', {
      centerX: 0,
      bottom: 182,
      fontSize: 28,
      color: color.loss,
      visible: false,
    }),
    ...children,
  ]);
}
