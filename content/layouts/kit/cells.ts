import type { LayoutNode } from '#engine';
import type { Picture } from '../../art/kit/Drawing';
import { color } from '../../art/palette';
import { ui } from '../../art/ui';
import { box, image } from './boxes';
import { fill, middle, type Place } from './node';
import { chosenFrame, freeSign, redDot, starRow } from './signs';
import { caption, label, number } from './texts';

/** A thing with its frame and count. Records fill `frame`, `skin` and `num`. */
export function itemCell(
  ref: string,
  { icon = '', count = '', ...place }: Place & { icon?: Picture | string; count?: string } = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  return box(ref, { width: 92, height: 92, ...place }, [
    image('', ui.itemFrames[0], { name: 'frame', ...fill }),
    image('', icon, { name: 'skin', ...middle, width: 88, height: 88 }),
    number('', count, { name: 'num', right: 8, bottom: 5 }),
    ...children,
  ]);
}

/** What somebody gets: also a gene, with its stars and the class that it is for. `showRewards` fills it. */
export function rewardCell(size = 102, children: readonly LayoutNode[] = []): LayoutNode {
  return itemCell('', { width: size, height: size }, [
    image('', '', { name: 'role_skin', left: 5, top: 5, width: 36, height: 36 }),
    starRow({ left: 7, bottom: 5, scaleX: 0.74, scaleY: 0.74 }),
    ...children,
  ]);
}

/**
 * A hero's head with his rank and level. Records fill `skin`, `rank_bg`, `lv` and `dot`; `heroBox` holds what a free
 * place doesn't show, which has `lock` or `add` in its stead.
 */
export function heroCell(
  ref: string,
  {
    size = 124,
    icon = '',
    level = '',
    parts: { skin = 'skin', lv = 'lv' } = {},
    ...place
  }: Place & {
    size?: number;
    icon?: Picture | string;
    level?: string;
    /** Names that a view's records give to the head and the level. */
    parts?: { skin?: string; lv?: string };
  } = {},
  children: readonly LayoutNode[] = [],
): LayoutNode {
  const badge = Math.round(size * 0.3);
  return box(ref, { width: size, height: size, ...place }, [
    image('', ui.heroFrame, { name: 'frame', ...fill }),
    image('', 'uiRes/common2/ty_icon_lock.png', { name: 'lock', ...middle, visible: false }),
    box('', { name: 'heroBox', ...fill }, [
      image('', icon, { name: skin, left: 4, right: 4, top: 4, bottom: 4 }),
      image('', ui.heroFoot, { left: 3, right: 3, bottom: 3, height: badge }),
      image('', '', { name: 'rank_bg', left: 5, bottom: 5, width: badge, height: badge }),
      number('', level, { name: lv, right: 12, bottom: 6, fontSize: 22 }),
      redDot('', { name: 'dot' }),
    ]),
    chosenFrame('', { name: 'selectFrame' }),
    ...children,
  ]);
}

/** In a hero's cell that is free: a tap leads to the next hero, and `ready` tells that he can be had now. */
export function nextHero(size = 64): LayoutNode[] {
  return [
    image('', 'uiRes/common2/ty_icon_add.png', {
      name: 'add',
      ...middle,
      width: size,
      height: size,
      visible: false,
    }),
    box('', { name: 'ready', ...fill, visible: false }, [
      number('', '可招募', { centerX: 0, bottom: 6, fontSize: 20, color: color.gain }),
      redDot('', { visible: true }),
    ]),
  ];
}

/** What something costs, over the button that pays for it; `showPrice` writes it. */
export function priceTag(place: Place): LayoutNode {
  return box('', { name: 'price', height: 34, ...place }, [
    image('', '', { name: 'skin', left: 38, centerY: 0, width: 44, height: 44 }),
    label('', '', { name: 'num', left: 86, centerY: 0, color: color.value }),
  ]);
}

/** A line of a list on its ground; `selectImg` lies over it while the line is chosen. */
export function listRow(props: Place, children: readonly LayoutNode[]): LayoutNode {
  return box('', { width: 640, height: 88, ...props }, [
    image('', ui.row, { name: 'bg', ...fill }),
    image('', ui.selectedRow, { name: 'selectImg', ...fill, visible: false }),
    ...children,
  ]);
}

/** One of three things to choose for the page below. Records fill `icon`, `name`, `note`, `dot` and `selectImg`. */
export function choiceCell(children: readonly LayoutNode[] = []): LayoutNode {
  return listRow({ width: 224, height: 84 }, [
    image('', '', { name: 'icon', left: 12, centerY: 0, width: 56, height: 56 }),
    label('', '', { name: 'name', left: 78, top: 14, color: color.value }),
    caption('', '', { name: 'note', left: 78, bottom: 12, fontSize: 20 }),
    redDot('', { name: 'dot', right: 0, top: 0 }),
    ...children,
  ]);
}

/** A view where something can be had, for `showWays`. */
export function wayRow(width = 301): LayoutNode {
  return box('', { width, height: 76 }, [
    image('', ui.row, fill),
    image('', '', { name: 'icon', left: 14, centerY: 0, width: 52, height: 52 }),
    label('', '', { name: 'label', left: 80, centerY: 0 }),
    image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 16, centerY: 0, width: 18, height: 28 }),
  ]);
}

/** One tab of a tab bar. Only the open one has a ground. */
export function tabCell(width = 124): LayoutNode {
  return box('', { width, height: 104 }, [
    image('', ui.chosenTab, { name: 'selectImg', left: 3, right: 3, top: 0, bottom: 4, visible: false }),
    image('', '', { name: 'skin', centerX: 0, top: 11, width: 52, height: 52 }),
    label('', '', { name: 'name', centerX: 0, bottom: 12, fontSize: 22, align: 'center' }),
    redDot('', { name: 'dot', right: 14, top: 4 }),
    box('', { name: 'clickRect', ...fill }),
  ]);
}

/** An amount of money. The icon comes first and the amount fourth: the list that draws them counts on it. */
export function currencyCell(): LayoutNode {
  return box('', { width: 134, height: 72 }, [
    image('', '', { name: 'icon', left: -2, centerY: 0, width: 42, height: 42, zOrder: 1 }),
    image('', ui.plus, { name: 'add', left: 26, bottom: 14, zOrder: 2 }),
    image('', ui.pill, { name: 'bg', left: 12, right: 0, top: 17, bottom: 17 }),
    label('', '', { name: 'num', right: 11, centerY: 0, fontSize: 22, color: color.value }),
  ]);
}

/** A sign that stands free before the world, with its name: the buttons of the main screen. */
export function freeCell(width = 88): LayoutNode {
  return box('', { width, height: 96 }, [
    ...freeSign('', 'skin'),
    number('', '', { name: 'name', centerX: 0, bottom: 2, color: color.text }),
    redDot('', { name: 'dot', right: width / 2 - 38, top: 0 }),
  ]);
}
