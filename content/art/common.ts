import { washAcross } from './kit/atmosphere';
import { plainButton, qualityGround, selection, stamp, steelPlate } from './kit/controls';
import { pictures } from './kit/Drawing';
import { glyph, icon } from './kit/icons';
import { drawing, plate, rect, sliced } from './kit/shapes';
import { color, paint } from './palette';

// Pictures that several features name. What is one thing under two names is one drawing.

const diamond = icon('cut-diamond', paint('glass'), 48);
const coin = icon('two-coins', paint('brass'), 48);
const lock = icon('padlock', color.caption, 48);
const add = drawing(48, 48, `<path d="M20,8H28V20H40V28H28V40H20V28H8V20H20Z" fill="${color.caption}"/>`);

/** Points to the right; layouts turn it over. */
const arrow = (fill: string) => drawing(36, 56, `<path d="M6,4L30,28L6,52V36L14,28L6,20Z" fill="${fill}"/>`);
const rise = (fill: string, turn: number) =>
  drawing(20, 20, `<path d="M10,2L18,11H13V18H7V11H2Z" fill="${fill}" transform="rotate(${turn},10,10)"/>`);

/** Runs out to the right from an amber edge. */
const strip = (width: number, height: number) =>
  `${washAcross(width, height, [
    [0, '#3c556d', 0.75],
    [1, '#3c556d', 0],
  ])}${rect(0, 0, 5, height, color.amber)}`;

/** Head and shoulders, where no hero is shown. */
const nobody = drawing(
  88,
  88,
  `<path d="M44,12L58,20V38L44,50L30,38V20ZM12,84L18,62L36,52L44,60L52,52L70,62L76,84Z" fill="${color.edge}"/>`,
);

pictures('uiRes/common1', {
  coins: coin,
  icon_diamond: diamond,
  icon_add: add,
  /** Marks a part of something larger. */
  chip: icon('jigsaw-piece', color.energy, 20),
  /** Marks what is chosen of many. */
  tick: drawing(
    32,
    32,
    `<circle cx="16" cy="16" r="15" fill="${color.ink}"/>${glyph('check-mark', 5, 5, 22, color.gain)}`,
  ),
});

pictures('uiRes/common2', {
  coin,
  icon_diamond: diamond,
  ty_icon_lock: lock,
  ty_icon_add: add,
  ty_clip_select_01: selection(),
  ty_lab_head: nobody,
  ty_btn_arrow_01: arrow(color.amber),
  ty_btn_arrow_02: arrow(color.edge),
  ty_btn_paging: plate(10, { fill: '#33240f', line: color.amber }),
  ty_btn_paging2: plate(10, { fill: '#121a24', line: color.edge }),
  'ty_btn _yellow_plane': plainButton('amber', 153, 50),
  'ty_btn _bule_plane': plainButton('steel', 153, 50),
  'ty_btn _bule_plane1': plainButton('steel', 153, 50),
  'ty_btn _gary_plane1': plainButton('gray', 153, 50),
  icon_back: icon('return-arrow', paint('iron')),
  icon_edit: icon('pencil', color.caption, 36),
  icon_help: icon('info', color.caption, 30),
  /** The detail tip: its ground, the strip behind a group's name, the line between groups. */
  lab_prop_infobg: steelPlate(24, { fill: paint('panel'), line: color.edgeBright }),
  lab_prop_fontbg: sliced(64, 36, '0,40,0,12', strip(64, 36)),
  /** The hero's attributes: behind the name of a group, and under a finger. */
  ty_lab_attribute: sliced(64, 44, '0,40,0,12', strip(64, 44)),
  ty_lab_carve: sliced(8, 8, '2,2,2,2,1', rect(0, 0, 8, 8, '#5e7f9e59', 2)),
  ty_lab_completed_green: stamp('已领取', color.gain),
  ty_lab_completed_bule: stamp('可补签', color.energy),
  /** Behind windows; black at the strength that lets the page shine through. */
  all_ui_mask: drawing(8, 8, rect(0, 0, 8, 8, '#05080cb8')),
});

pictures('uiRes/gene', {
  ty_icon_lock: lock,
  ty_icon_add: add,
  icon_star_light: icon('round-star', paint('brass'), 28),
});

pictures('uiRes/headicon', {
  head_icon: nobody,
  ty_arrow_up: rise(color.gain, 0),
  ty_arrow_down: rise(color.loss, 180),
  ty_quality_white_bg: qualityGround(1),
  ty_quality_blue_bg: qualityGround(2),
  ty_quality_purple_bg: qualityGround(3),
  ty_quality_orange_bg: qualityGround(4),
  ty_quality_red_bg: qualityGround(5),
  rare_00_bg: qualityGround(0),
  rare_06_bg: qualityGround(6),
  rare_07_bg: qualityGround(7),
  rare_08_bg: qualityGround(8),
});

/** Currencies of the arena and of the guild. */
pictures('uiRes/arena', { icon_arena_01: icon('medal', color.amber, 48) });
pictures('uiRes/main-view', {
  icon_sys_zongmengongxian: icon('vertical-banner', color.amber, 48),
  icon_sys_fusheconglin: icon('jungle', color.value, 72),
});

/** Darkness over the whole screen. */
pictures('uiRes/common/dialog', { black: drawing(8, 8, rect(0, 0, 8, 8, '#000000')) }, { atlas: null });
