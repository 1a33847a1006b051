import type { LayoutNode } from '#engine';
import {
  box,
  caption,
  chosenFrame,
  color,
  cover,
  currencyBar,
  fill,
  freeCell,
  grid,
  heroCell,
  image,
  itemCell,
  label,
  middle,
  nextHero,
  node,
  number,
  popup,
  redDot,
  ui,
  vbox,
  worldView,
} from '../kit';

const art = (name: string) => `uiRes/main-view/${name}.png`;

/** Below the status line; the controller moves what hangs from it by distances of its own. */
const below = 24;

/** Who plays: the first hero, his name, his strength. */
function identity(): LayoutNode {
  return image('', ui.glass, { left: 8, top: 8, width: 396, height: 112 }, [
    box('f_role', { left: 6, top: 6, width: 100, height: 100 }, [
      image('', ui.heroFrame, fill),
      image('r_skin', '', { left: 3, right: 3, top: 3, bottom: 3 }),
      image('', ui.heroFoot, { left: 3, right: 3, bottom: 3, height: 40 }),
      image('img_rank', '', { left: 4, bottom: 14, width: 32, height: 32 }),
      number('rank_num', '', { right: 10, bottom: 14 }),
      image('', ui.lifeGround, { left: 5, right: 5, bottom: 4, height: 10 }),
      image('r_hp', ui.life, { left: 6, bottom: 5, width: 88, height: 8 }),
    ]),
    label('nick_name', '', { left: 120, top: 12, bold: true, color: color.value }),
    caption('', '战力', { left: 120, top: 54, fontSize: 20 }),
    label('power', '', { left: 168, top: 46, fontSize: 30, bold: true, color: color.gold }),
    box('vipBtn', { right: 76, top: 0, width: 76, height: 72, hit: 'area', visible: false }, [
      image('', ui.badge, { right: 0, top: 12, width: 74, height: 32 }),
      number('', 'VIP', { left: 6, top: 16, stroke: 0 }),
      image('one', '', { left: 40, top: 15, height: 26 }),
      image('two', '', { left: 52, top: 15, height: 26 }),
      redDot('', { name: 'dot', right: -14, top: -2 }),
    ]),
    box('buffBtn', { right: 2, top: 4, width: 72, height: 72, hit: 'area' }, [
      image('', art('buff'), { ...middle, width: 52, height: 52 }),
      redDot('', { name: 'dot', right: 4, top: 4 }),
    ]),
    box('total_exp', { left: 120, bottom: 9, width: 262, height: 14, visible: false }, [
      image('', ui.lifeGround, fill),
      image('cur_exp', ui.life, { left: 1, top: 1, height: 12, width: 100 }),
      number('exp_val', '', { ...middle, fontSize: 21 }),
    ]),
  ]);
}

/** Where the squad fights while nobody looks, and what it brings in. */
function idleFight(): LayoutNode {
  return box('idle', { left: 0, right: 0, top: below, hit: 'through' }, [
    image('map', art('map_frame'), { grid: '12,12,24,12', left: 546, top: 64, width: 196, height: 116 }, [
      box('mapBox', { left: 6, top: 6, width: 184, height: 104, hit: 'area' }, [
        node('Shape', '', { color: color.ink, width: 184, height: 104, hit: 'through' }),
        box('miniMap', {
          width: 184,
          height: 104,
          hit: 'through',
          clip: { x: 0, y: 0, width: 184, height: 104 },
        }),
      ]),
    ]),
    image('exp_tips', ui.glass, { left: 400, top: 185.5, width: 342, height: 78 }, [
      label('hangup_name', '', { left: 54, top: 10, bold: true, color: color.value }),
      caption('exp_speed', '', { left: 54, top: 42, fontSize: 20 }),
      caption('expTitleL', '挂机', { right: 74, top: 12, fontSize: 20 }),
      box('open_detail', { right: 0, top: 0, width: 72, height: 78, hit: 'area' }, [
        image('', 'uiRes/common2/icon_help.png', { centerX: 6, centerY: 0 }),
      ]),
    ]),
    box('hand_box', { left: 329, top: 157, width: 104, height: 134 }, [
      image('hand_award', 'uiRes/battle/icon_box_03.png', { centerX: 0, top: 0, hit: 'area' }),
      number('hand_cd', '', { centerX: 0, top: 98 }),
    ]),
  ]);
}

/** The heroes beside the first, with their life, and the way to the next fight. */
function squad(): LayoutNode[] {
  const head = heroCell('', { size: 108, parts: { lv: 'rank_num' } }, [
    image('', ui.lifeGround, { name: 'hp_skin', left: 4, right: 4, bottom: -12, height: 12 }),
    image('', ui.life, { name: 'hp', left: 5, bottom: -11, width: 98, height: 10 }),
    ...nextHero(),
  ]);
  return [
    grid('role_list', head, {
      left: 10,
      bottom: 264,
      repeatX: 5,
      repeatY: 1,
      gapX: 10,
      width: 580,
      height: 108,
    }),
    box('goChallenge_box', { right: 8, bottom: 256, width: 132, height: 132 }, [
      box('effect_next', {}),
      image('goChallenge', art('go_challenge'), { hit: 'area' }, [
        label('name', '攻占领地', { centerX: 0, top: 67, fontSize: 24, bold: true, color: '#ffe9c4' }),
      ]),
    ]),
  ];
}

function chat(): LayoutNode[] {
  const small = (ref: string, name: string, right: number) =>
    box(ref, { right, bottom: 140, width: 76, height: 100, hit: 'area' }, [
      image('', art(name), { centerX: 0, top: 4, width: 62, height: 62 }),
      number('', name === 'mail' ? '邮件' : '好友', { centerX: 0, bottom: 6, color: color.text }),
      redDot('', { name: 'dot', right: 2, top: 2 }),
    ]);
  return [
    image('chat_area_short', ui.glass, { left: 8, bottom: 142, width: 576, height: 94 }, [
      // a tap on an item in a line is for the item
      box('common_chat_pannel', { ...fill, hit: 'area' }),
      vbox('common_chat_vbox', { left: 10, top: 7, gap: 1, width: 553 }, []),
    ]),
    small('firendBtn', 'friend', 82),
    small('mailBtn', 'mail', 4),
  ];
}

/** The next step of the story, and what it brings. */
function mainTask(): LayoutNode {
  return image(
    'mainTask',
    ui.glass,
    { left: 8, bottom: 384, width: 470, height: 80, hit: 'area', visible: false },
    [
      box('award_box', { left: 10, top: 8, width: 64, height: 64 }, [
        image('', ui.itemFrames[4], fill),
        image('awards_skin', '', { left: 2, right: 2, top: 2, bottom: 2 }),
        redDot('', { name: 'dot' }),
      ]),
      box('desc_box', { left: 88, top: 9, width: 370, height: 32 }),
      caption('', '奖励:', { left: 88, top: 44, fontSize: 20 }),
      box('awardDescBox', { left: 140, top: 44, height: 28 }, [
        label('awardName', '', { fontSize: 20 }),
        label('awardNum', '', { fontSize: 20, color: color.gold }),
      ]),
      chosenFrame('focusBox', {}, [
        image('', 'uiRes/common2/ty_btn_arrow_01.png', {
          name: 'arrow',
          centerX: 0,
          top: -50,
          rotation: 90,
          anchorX: 0.5,
          anchorY: 0.5,
        }),
      ]),
    ],
  );
}

/** The console at the foot: two corners, and what grows the squad between them. */
function menu(): LayoutNode {
  const main = (ref: string, name: string, icon: string, left: number) =>
    box(ref, { left, top: 10, width: 114, height: 118, hit: 'area' }, [
      image('', art(icon), {
        name: 'skin',
        anchorX: 0.5,
        anchorY: 0.5,
        centerX: 0,
        top: 6,
        width: 64,
        height: 64,
      }),
      label('', name, { name: 'name', centerX: 0, bottom: 14, bold: true }),
      redDot('', { name: 'dot', right: 14, top: 2 }),
    ]);
  return image('menu', ui.tabBar, { left: 0, right: 0, bottom: 0, height: 128 }, [
    main('gene', '基因', 'nav_gene', 148),
    main('role', '角色', 'nav_role', 262),
    main('sect', '锻造', 'nav_forge', 376),
    main('moreBtn', '更多', 'nav_more', 490),
    box('maincity', { left: 0, bottom: 0, width: 146, height: 128, hit: 'area' }, [
      image('', art('btn_maincity_leftdown'), { name: 'frame' }),
      image('', '', { name: 'skin', left: 20, top: 8, width: 78, height: 78 }),
      number('', '', { name: 'name', left: 36, bottom: 8, fontSize: 24 }),
    ]),
    box('exp_pool', { right: 0, bottom: 0, width: 146, height: 128, hit: 'area' }, [
      image('', art('btn_maincity_rightdown'), { name: 'frame' }),
      image('exp_tank', art('exp_tank'), { right: 4, top: -12 }, [
        image('mask_exp_box', art('exp_liquid_0'), { left: 11, top: 11 }),
      ]),
      number('expPerL', '', { right: 42, top: 42, fontSize: 26 }),
      redDot('', { name: 'dot', right: 8, top: -8 }),
    ]),
  ]);
}

/** What opens over the screen: more functions, and what the idle fight drops. */
function opened(): LayoutNode[] {
  return [
    box('moreBox', { left: 0, right: 0, top: 0, bottom: 128, visible: false }, [
      cover('closeMoreBoxBg', { alpha: 0.4 }),
      image('moreWindow', ui.popup, { left: 24, right: 24, bottom: 16, height: 330, hit: 'area' }, [
        grid('cultivateBtnList', freeCell(156), {
          left: 24,
          top: 24,
          width: 654,
          repeatX: 4,
          repeatY: 2,
          gapX: 10,
          gapY: 24,
        }),
      ]),
    ]),
    box('output', { ...fill, visible: false }, [
      cover('UImask'),
      popup('output_box', { title: '挂机收益', width: 610, height: 470, close: 'output_close' }, [
        caption('', '经验', { left: 32, top: 106 }),
        label('output_exp', '', { left: 84, top: 104 }),
        caption('', '金币', { left: 320, top: 106 }),
        label('output_gold', '', { left: 372, top: 104 }),
        grid('output_list', itemCell(''), {
          left: 32,
          top: 170,
          width: 546,
          repeatX: 5,
          repeatY: 2,
          gapX: 20,
          gapY: 20,
        }),
      ]),
    ]),
  ];
}

export default worldView(250, 540, [
  identity(),
  currencyBar('currencyList', {
    class: 'Bus/Common/CurrenCyListRunTime',
    repeatX: 2,
    right: 8,
    top: 0,
    centerY: null,
  }),
  number('txt_time', '', { right: 12, top: 62 }),
  idleFight(),
  box('left_box', { left: 4, top: 134, width: 272, height: 676, hit: 'through' }, [
    grid('left_btn_list', freeCell(), {
      class: 'Bus/Common/ReverseListRuntime',
      left: 0,
      top: 0,
      repeatX: 1,
      repeatY: 7,
      gapX: 4,
      gapY: 0,
    }),
  ]),
  // stands below the buttons
  node('Button', 'left_open', { left: 12, top: 802, width: 72, height: 72 }, [
    image('left_open_arrow', 'uiRes/common2/ty_btn_arrow_01.png', {
      ...middle,
      rotation: 90,
      scaleX: -1,
      anchorX: 0.5,
      anchorY: 0.5,
      width: 24,
      height: 38,
    }),
    redDot('left_open_dot', { right: 6, top: 0 }),
  ]),
  box('right_box', { right: 4, top: 308, width: 180, height: 520, hit: 'through' }, [
    grid('right_btn_list', freeCell(), {
      class: 'Bus/Common/ReverseListRuntime',
      right: 0,
      top: 0,
      repeatX: 1,
      repeatY: 5,
      gapX: 4,
      gapY: 8,
    }),
  ]),
  box('floatBtnBox', { centerX: 0, bottom: 466, width: 272, height: 96, hit: 'through' }, [
    grid('flostBtnList', freeCell(), {
      centerX: 0,
      top: 0,
      repeatX: 3,
      repeatY: 1,
      gapX: 4,
      width: 272,
      height: 96,
    }),
  ]),
  mainTask(),
  ...squad(),
  box('be_stonger', { right: 120, bottom: 506, width: 88, height: 96, hit: 'area', visible: false }, [
    image('', art('float_power'), { centerX: 0, top: 2, width: 68, height: 68 }),
    number('', '变强', { centerX: 0, bottom: 2 }),
    redDot('', { name: 'dot' }),
  ]),
  ...chat(),
  menu(),
  box('tipsRoot', { left: 0, right: 0, top: 300, hit: 'through' }),
  image('hand_income', ui.toast, { centerX: 0, centerY: 88, width: 480, height: 96, visible: false }, [
    ...[
      { name: 'exp_income', title: '经验' },
      { name: 'gold_income', title: '金币' },
    ].flatMap(({ name, title }, i) => [
      caption('', title, { left: 40, top: 14 + i * 38 }),
      label(`${name}_pre`, '', { left: 100, top: 12 + i * 38 }),
      image('', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 0, top: 16 + i * 38, width: 16, height: 24 }),
      label(`${name}_now`, '', { left: 270, top: 12 + i * 38, color: color.gain }),
    ]),
  ]),
  image('finishBox', ui.toast, { centerX: 0, top: 420, width: 480, height: 72, visible: false }, [
    label('', '任务完成', { ...middle, fontSize: 30, bold: true, color: color.gold }),
  ]),
  image('previewBtn', art('spot'), { left: 180, top: 300, visible: false }),
  ...opened(),
]);
