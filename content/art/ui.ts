import { stops } from './kit/atmosphere';
import {
  button,
  checkBox,
  closeButton,
  dot,
  itemFrame,
  pageDots,
  progress,
  tab,
  toast,
  toggle,
} from './kit/controls';
import { pictures } from './kit/Drawing';
import { type Cut, cut, drawing, foot, plate, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

/** Height of the dark at the upper and lower edge of the screen. */
const edge = 150;
const shade = (from: number, to: number) =>
  `<linearGradient id="shade${to}" x1="0" x2="0" y1="${from}" y2="${to}">${stops([
    [0, color.ink],
    [1, color.ink, 0],
  ])}</linearGradient><rect y="${from * (edge + 8)}" width="8" height="${edge}" fill="url(#shade${to})"/>`;

const thumb: Cut = [0, 0, 40, 44, 10];

const common = pictures('uiRes/common2', {
  ui_page: sliced(8, 256, '', rect(0, 0, 8, 256, paint('page'))),
  ui_shade: sliced(8, 2 * edge + 8, `${edge},0,${edge},0`, shade(0, 1) + shade(1, 0)),
  ui_panel: plate(22, { fill: paint('panel'), line: color.edge }),
  popup: plate(24, { fill: paint('panel'), line: color.edgeBright }),
  ui_accent: sliced(24, 6, '0,8,0,8', `<path d="M0,0H24L18,6H0Z" fill="${color.amber}"/>`),
  ui_title_bar: sliced(16, 84, '0,0,4,0', rect(0, 0, 16, 84, paint('bar')) + rect(0, 82, 16, 2, '#b5742b')),
  ui_tab_bar: sliced(16, 118, '4,0,0,0', rect(0, 0, 16, 118, paint('bar')) + rect(0, 0, 16, 2, '#33485c')),
  ui_pill: plate(10, { fill: '#0b1118cc', line: '#33485c' }),
  ui_tab: tab(),
  ui_cell_empty: sliced(92, 92, '14,14,14,14', cut([0, 0, 92, 92, 10], { fill: '#101820', line: '#26374a' })),
  ui_hero: sliced(
    92,
    92,
    '18,18,18,18',
    cut([0, 0, 92, 92, 14], { fill: paint('cell'), line: color.edgeBright }),
  ),
  ui_row: plate(12, { fill: '#121a24', line: color.edgeFaint }),
  ui_row_selected: plate(12, { fill: '#33240f', line: color.amber }),
  ui_input: plate(10, { fill: '#0b1118', line: color.edge }),
  ui_slider: sliced(24, 12, '0,5,0,5', rect(0, 0, 24, 12, '#0b1017', 4)),
  ui_slider_fill: sliced(24, 12, '0,5,0,5', rect(2, 2, 20, 8, paint('amber'), 3)),
  ui_slider_thumb: drawing(
    40,
    44,
    cut(thumb, { fill: paint('amber'), line: '#ffe0a6' }) + foot(thumb, 4, { fill: '#000', opacity: 0.2 }),
  ),
  ui_check: checkBox(),
  ui_switch: toggle(),
  ui_scroll: sliced(8, 24, '5,0,5,0', rect(0, 0, 8, 24, '#0b1017', 4)),
  ui_scroll_thumb: sliced(8, 24, '5,0,5,0', rect(1, 1, 6, 22, color.edgeBright, 3)),
  ui_badge: plate(7, { fill: color.loss, line: '#ff8a7a' }),
  ui_dot: dot(22, color.loss),
  ui_close: closeButton(),
  ui_divider: sliced(16, 2, '', rect(0, 0, 16, 2, '#33485c')),
  ui_pages: pageDots(),
  ui_tip: plate(14, { fill: '#0f1721f0', line: color.edge }),
  ty_btn_yellow_small: button('amber'),
  ty_btn_blue_small: button('steel'),
  ty_btn_gray_small: button('gray'),
  ...progress('ty_progress_yellow', paint('amber')),
  ...progress('ui_progress_green', paint('life')),
  ...progress('ui_progress_blue', paint('energy')),
  ...progress('ui_progress_red', paint('danger')),
});

/** A file of its own: messages show before the atlases are there. */
const { ty_lab_tip_bg } = pictures('uiRes/common2', { ty_lab_tip_bg: toast() }, { atlas: null });

const frames = pictures('uiRes/headicon', {
  rare_00: itemFrame(0),
  ty_quality_white: itemFrame(1),
  ty_quality_blue: itemFrame(2),
  ty_quality_purple: itemFrame(3),
  ty_quality_orange: itemFrame(4),
  ty_quality_red: itemFrame(5),
  rare_06: itemFrame(6),
  rare_07: itemFrame(7),
  rare_08: itemFrame(8),
});

/** The pieces that screens are put together from. Each has its `skin`, `grid`, size and number of `states`. */
export const ui = {
  /** Fills the screen behind a page. */
  page: common.ui_page,
  /** Over a picture that fills the stage: lets it end softly where a tall screen goes on. */
  shade: common.ui_shade,
  /** Ground of a page's content. */
  panel: common.ui_panel,
  /** Window that lies over a page. */
  popup: common.popup,
  /** Amber line on the upper edge of a panel or popup, from its cut corner to about a third of its width. */
  accent: common.ui_accent,
  titleBar: common.ui_title_bar,
  /** Strip at the foot of the screen that holds the tabs. */
  tabBar: common.ui_tab_bar,
  tab: common.ui_tab,
  /** Ground of a currency or a short read-out. */
  pill: common.ui_pill,
  /** The one thing a screen wants to be pressed. */
  primaryButton: common.ty_btn_yellow_small,
  button: common.ty_btn_blue_small,
  grayButton: common.ty_btn_gray_small,
  closeButton: common.ui_close,
  /** Frames of items by rarity, 0 to 8. */
  itemFrames: Object.values(frames),
  emptyCell: common.ui_cell_empty,
  /** Frame of a hero's head. */
  heroFrame: common.ui_hero,
  row: common.ui_row,
  selectedRow: common.ui_row_selected,
  input: common.ui_input,
  /** Their fills are the pictures of the same name with "$bar". */
  progress: {
    amber: common.ty_progress_yellow,
    green: common.ui_progress_green,
    blue: common.ui_progress_blue,
    red: common.ui_progress_red,
  },
  slider: common.ui_slider,
  sliderFill: common.ui_slider_fill,
  sliderThumb: common.ui_slider_thumb,
  checkBox: common.ui_check,
  switch: common.ui_switch,
  scrollBar: common.ui_scroll,
  scrollThumb: common.ui_scroll_thumb,
  /** Ground of a number or a short word on a corner. */
  badge: common.ui_badge,
  redDot: common.ui_dot,
  divider: common.ui_divider,
  pageDots: common.ui_pages,
  /** Ground of a floating message. */
  toast: ty_lab_tip_bg,
  /** Ground of a tip beside the thing that it explains. */
  tip: common.ui_tip,
} as const;
