import { gradient } from './kit/atmosphere';
import {
  button,
  checkBox,
  chosenTab,
  closeButton,
  dot,
  hazard,
  heroFrame,
  itemFrame,
  pageDots,
  plainButton,
  progress,
  stamp,
  steelPlate,
  tab,
  titlePlate,
  toast,
  toggle,
} from './kit/controls';
import { pictures } from './kit/Drawing';
import { glyph, icon } from './kit/icons';
import { type Cut, cut, drawing, foot, plate, rect, sliced, states } from './kit/shapes';
import { color, paint } from './palette';

/** The way to a page's rules: a sign, and room for the word behind it. Larger to the finger than to the eye. */
const rulesChip = (fill: string, line: string) =>
  cut([0, 12, 152, 48, 8], { fill, line }) + glyph('info', 10, 21, 30, color.caption);

/** Height of the dark at the upper and lower edge of the screen. */
const edge = 150;
const shade = (from: number, to: number) =>
  `${gradient(
    `shade${to}`,
    [
      [0, color.ink],
      [1, color.ink, 0],
    ],
    `x1="0" x2="0" y1="${from}" y2="${to}"`,
  )}<rect y="${from * (edge + 8)}" width="8" height="${edge}" fill="url(#shade${to})"/>`;

/** A colour that comes or goes from top to bottom. */
const fade = (tint: string, from: number, to: number) =>
  `${gradient('fade', [
    [0, tint, from],
    [1, tint, to],
  ])}${rect(0, 0, 8, 64, 'url(#fade)')}`;

const thumb: Cut = [0, 0, 40, 44, 10];

const common = pictures('uiRes/common2', {
  ui_page: sliced(8, 256, '', rect(0, 0, 8, 256, paint('page'))),
  ui_shade: sliced(8, 2 * edge + 8, `${edge},0,${edge},0`, shade(0, 1) + shade(1, 0)),
  ui_panel: steelPlate(22, { fill: '#17222ee0', line: color.edge }),
  popup: steelPlate(24, { fill: paint('panel'), line: color.edgeBright }),
  ui_accent: sliced(24, 6, '0,8,0,8', `<path d="M0,0H24L18,6H0Z" fill="${color.amber}"/>`),
  ui_title_bar: sliced(16, 92, '0,0,4,0', rect(0, 0, 16, 92, paint('head')) + rect(0, 90, 16, 2, '#b5742b')),
  ui_title: titlePlate(),
  ui_tab_bar: sliced(
    16,
    120,
    '6,0,0,0',
    rect(0, 0, 16, 120, paint('foot')) + rect(0, 0, 16, 2, color.edge) + rect(0, 2, 16, 2, '#05080c'),
  ),
  ui_tab_on: chosenTab(),
  ui_mark: drawing(30, 18, hazard(18, color.amber)),
  ui_pill: plate(10, { fill: '#0b1118cc', line: '#33485c' }),
  ui_rules: states(152, 72, '24,12,24,44', [
    rulesChip('#0b1118cc', '#33485c'),
    rulesChip('#05080ccc', '#5e7f9e'),
    rulesChip('#0b1118cc', '#33485c'),
  ]),
  ui_tab: tab(),
  ui_cell_empty: sliced(92, 92, '14,14,14,14', cut([0, 0, 92, 92, 10], { fill: '#101820', line: '#26374a' })),
  ui_hero: heroFrame(),
  ui_hero_foot: sliced(
    24,
    40,
    '',
    `${gradient('foot', [
      [0, color.ink, 0],
      [1, color.ink, 0.9],
    ])}${rect(0, 0, 24, 40, 'url(#foot)')}`,
  ),
  ui_plus: drawing(
    18,
    18,
    `<circle cx="9" cy="9" r="8" fill="${color.ink}"/><circle cx="9" cy="9" r="7" fill="${color.amber}"/><path d="M7.8,5h2.4v2.8H13v2.4h-2.8V13H7.8v-2.8H5V7.8h2.8Z" fill="${color.onAmber}"/>`,
  ),
  ui_row: steelPlate(14, { fill: '#1b2734', line: '#2f4256' }),
  ui_row_selected: plate(12, { fill: '#33240f', line: color.amber }),
  /** Over the world: dark glass that lets it shine through. */
  ui_glass: steelPlate(14, { fill: '#0b1118a8', line: '#5e7f9e73' }),
  ui_panel_shade: sliced(8, 64, '', fade('#16202b', 0, 1)),
  ui_head_shade: sliced(8, 64, '', fade(color.ink, 0.85, 0)),
  ui_foot_shade: sliced(8, 64, '', fade(color.ink, 0, 0.8)),
  ui_life_ground: sliced(24, 12, '3,4,3,4', rect(0, 0, 24, 12, '#05080cd9', 2)),
  ui_life: sliced(24, 10, '3,3,3,3', rect(0, 0, 24, 10, paint('life'), 1) + rect(0, 1, 24, 2, '#ffffff66')),
  ui_life_foe: sliced(
    24,
    10,
    '3,3,3,3',
    rect(0, 0, 24, 10, paint('danger'), 1) + rect(0, 1, 24, 2, '#ffffff59'),
  ),
  ui_life_energy: sliced(24, 10, '3,3,3,3', rect(0, 0, 24, 10, paint('energy'), 1)),
  ui_life_buffer: sliced(24, 10, '3,3,3,3', rect(0, 0, 24, 10, '#fff1cc', 1)),
  ui_energy_glow: sliced(
    24,
    14,
    '5,6,5,6',
    rect(0, 0, 24, 14, '#8fe6ff40', 5) + rect(2, 2, 20, 10, '#8fe6ff80', 3) + rect(3, 3, 18, 8, '#e8fbff', 1),
  ),
  ui_price: plainButton('steel', 72, 72),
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
  ui_badge: plate(7, { fill: color.loss, line: '#ff8a7a' }),
  ui_dot: dot(22, color.loss),
  ui_close: closeButton(),
  ui_divider: sliced(16, 2, '', rect(0, 0, 16, 2, '#33485c')),
  ui_pages: pageDots(),
  ui_unfold: drawing(
    30,
    20,
    `<path d="M4,5L15,15L26,5" fill="none" stroke="${color.caption}" stroke-width="4"/>`,
  ),
  ui_done: stamp('已完成', color.energy),
  ui_nothing: icon('tumbleweed', color.edge, 120),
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
  /** Ground of a page's name, on the title bar. */
  title: common.ui_title,
  /** Three slanting strokes before the name of a group. */
  mark: common.ui_mark,
  /** Strip at the foot of the screen that holds the tabs. */
  tabBar: common.ui_tab_bar,
  tab: common.ui_tab,
  /** Ground of the open tab at the foot of a page; the others have none. */
  chosenTab: common.ui_tab_on,
  /** Ground of a currency or a short read-out. */
  pill: common.ui_pill,
  rules: common.ui_rules,
  /** The one thing a screen wants to be pressed. */
  primaryButton: common.ty_btn_yellow_small,
  button: common.ty_btn_blue_small,
  grayButton: common.ty_btn_gray_small,
  closeButton: common.ui_close,
  /** Frames of items by rarity, 0 to 8. */
  itemFrames: [
    frames.rare_00,
    frames.ty_quality_white,
    frames.ty_quality_blue,
    frames.ty_quality_purple,
    frames.ty_quality_orange,
    frames.ty_quality_red,
    frames.rare_06,
    frames.rare_07,
    frames.rare_08,
  ],
  emptyCell: common.ui_cell_empty,
  /** Frame of a hero's head. */
  heroFrame: common.ui_hero,
  /** Darkens the foot of a head for its rank and level. */
  heroFoot: common.ui_hero_foot,
  /** Says that a tap leads to more of it. */
  plus: common.ui_plus,
  row: common.ui_row,
  selectedRow: common.ui_row_selected,
  /** Ground of what stands before the world. */
  glass: common.ui_glass,
  /** Over the lower edge of what scrolls on a panel: there is more below. */
  panelShade: common.ui_panel_shade,
  /** Darken the world at the screen's edges, where the interface stands. */
  headShade: common.ui_head_shade,
  footShade: common.ui_foot_shade,
  lifeGround: common.ui_life_ground,
  life: common.ui_life,
  foeLife: common.ui_life_foe,
  energy: common.ui_life_energy,
  /** What a loss leaves for a moment. */
  buffer: common.ui_life_buffer,
  energyGlow: common.ui_energy_glow,
  /** Ground of a price: looks like a button, but the whole row is pressed. */
  price: common.ui_price,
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
  /** Ground of a number or a short word on a corner. */
  badge: common.ui_badge,
  redDot: common.ui_dot,
  divider: common.ui_divider,
  pageDots: common.ui_pages,
  /** Points down to a list that opens there. */
  unfold: common.ui_unfold,
  /** Stamp of what is over for now. */
  done: common.ui_done,
  /** Over the words of an empty list. */
  nothing: common.ui_nothing,
  /** Ground of a floating message. */
  toast: ty_lab_tip_bg,
  /** Ground of a tip beside the thing that it explains. */
  tip: common.ui_tip,
} as const;
