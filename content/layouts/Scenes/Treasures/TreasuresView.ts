import {
  box,
  caption,
  chosenFrame,
  color,
  cover,
  fill,
  grid,
  groupTitle,
  hbox,
  heading,
  image,
  label,
  list,
  middle,
  number,
  page,
  panel,
  plainButton,
  popup,
  primaryButton,
  rulesButton,
  ui,
} from '../../kit';

const centred = { centerY: 0 } as const;
const empty = 'uiRes/common2/ty_lab_quality.png';

/** A hatch of the board: behind it lies something. */
const hatch = (index: number) =>
  image(
    `cell_${index}`,
    empty,
    {
      x: (index % 6) * 119.6,
      y: Math.floor(index / 6) * 122,
      width: 102,
      height: 102,
      grid: '14,14,14,14',
    },
    [
      image('', `uiRes/treasures/img_puzzle_${String(index + 1).padStart(2, '0')}.png`, {
        name: 'icon',
        left: -5,
        right: -5,
        top: -5,
        bottom: -5,
      }),
      number('', '', { name: 'num', right: 8, bottom: 5, visible: false }),
    ],
  );

/** A top prize that the player chooses himself; first of all its plus. */
const slot = (ref: string, left: number, size: number) =>
  image(ref, empty, { left, bottom: 20, width: size, height: size, grid: '14,14,14,14' }, [
    image('', 'uiRes/common2/ty_icon_add.png', { name: 'add', ...middle }),
    image('', '', { name: '_icon', left: 4, right: 4, top: 4, bottom: 4, visible: false }),
    number('', '', { name: '_num', right: 8, bottom: 5, visible: false }),
    image('', 'uiRes/treasures/found.png', { name: '_get_tips', ...middle, visible: false }),
    box('', { name: '_rechange', right: -30, top: -30, width: 76, height: 76, hit: 'area', visible: false }, [
      image('', 'uiRes/treasures/exchange.png', { centerX: 0, ...centred }),
    ]),
  ]);

/** One of the board's two layers. */
const layer = (ref: string, skin: string, left: number, text: readonly ReturnType<typeof label>[]) =>
  image(ref, skin, { left, top: 112, width: 190, height: 72, grid: '18,18,18,18' }, text);

const choice = box('', { width: 186, height: 92 }, [
  image('', '', { name: 'frame', left: 0, ...centred, width: 92, height: 92 }),
  image('', '', { name: 'icon', left: 2, ...centred, width: 88, height: 88 }),
  number('', '', { name: 'num', right: 102, bottom: 5 }),
  label('', '', {
    name: 'name',
    left: 102,
    top: 0,
    width: 84,
    height: 92,
    valign: 'middle',
    fontSize: 20,
    leading: 4,
    wordWrap: true,
    color: color.value,
  }),
  chosenFrame('', { name: 'select', right: 94 }),
]);

const reward = box('', { width: 300, height: 100 }, [
  image('', '', { name: 'frame', left: 0, top: 4, width: 92, height: 92 }),
  image('', '', { name: 'icon', left: 2, top: 6, width: 88, height: 88 }),
  label('', '', { name: 'name', left: 106, top: 18, fontSize: 22, color: color.value }),
  caption('', '', { name: 'num', left: 106, top: 54 }),
]);

/** The prize board of the hunt: 24 hatches that make one view, and four prizes that the player has put behind them. */
export default page([
  layer('level1', 'uiRes/common2/ty_btn_04.png', 24, [
    label('', '第一层', { centerX: 0, ...centred, fontSize: 26, bold: true, color: color.value }),
  ]),
  layer('level2', 'uiRes/common2/ty_btn_02_bg.png', 226, [
    label('level2_title', '第二层', { centerX: 0, ...centred, fontSize: 26, bold: true, visible: false }),
    image('lock', 'uiRes/common2/ty_icon_lock.png', { centerX: 0, ...centred, width: 40, height: 40 }),
  ]),
  image('', ui.glass, { right: 24, top: 112, width: 298, height: 72 }, [
    caption('time_title', '剩余', { left: 18, top: 7, fontSize: 20 }),
    label('time', '', { left: 18, top: 34, fontSize: 22, color: color.gain }),
  ]),

  panel('', { left: 24, right: 24, top: 200, height: 246 }, [
    groupTitle('头奖，自己挑', { left: 28, top: 18 }),
    caption('top_note', '找到最大的头奖，第二层开启', { right: 28, top: 22 }),
    image('', 'uiRes/treasures/spotlight.png', { left: -8, bottom: -2, touchable: false }),
    slot('award1', 36, 152),
    slot('award2', 238, 120),
    slot('award3', 390, 120),
    slot('award4', 542, 120),
  ]),

  box('', { left: 0, right: 0, top: 446, bottom: 226, hit: 'through' }, [
    image('', ui.panel, { left: 9, right: 9, centerY: -20, height: 516 }, [
      image('', 'uiRes/treasures/rift.jpg', { left: 8, top: 8, width: 716, height: 500 }),
      box(
        'puzzle',
        { left: 16, top: 24, width: 700, height: 468 },
        Array.from({ length: 24 }, (_, i) => hatch(i)),
      ),
      box('puzzle_effect', { left: 16, top: 24, width: 700, height: 468, hit: 'area', visible: false }),
    ]),
    caption('board_note', '', { centerX: 0, centerY: 270, fontSize: 24 }),
    rulesButton('helpBtn', { right: 14, centerY: 270 }),
  ]),

  plainButton('all_reward', '全部奖励', { left: 24, bottom: 142, width: 210, height: 84 }),
  image('ticket_box', ui.glass, { right: 24, bottom: 142, width: 478, height: 84 }, [
    image('coin_icon', '', { left: 14, ...centred, width: 64, height: 64 }),
    hbox('', { left: 90, top: 12, height: 32, gap: 8 }, [
      caption('', '每次探索', { ...centred, fontSize: 24 }),
      label('times1', '', { ...centred, fontSize: 26, bold: true, color: color.value }),
    ]),
    hbox('', { left: 90, bottom: 10, height: 28, gap: 0 }, [
      caption('', '探索券（每天能得', { ...centred, fontSize: 20 }),
      caption('times2', '', { ...centred, fontSize: 20 }),
    ]),
  ]),
  primaryButton('btn_start', '开始探索', { right: 24, bottom: 142, width: 240, height: 84, visible: false }),

  cover('win_mask', { visible: false }),
  image('awardWin', ui.popup, { centerX: 0, y: 305, width: 654, height: 201, hit: 'area', visible: false }, [
    box('awardWinBg', fill),
    heading('', '挑一件放进去', { left: 32, top: 22, fontSize: 26 }),
    grid('prize_list', choice, { left: 32, right: 32, top: 74, bottom: 20, repeatX: 3, gapX: 16, gapY: 16 }),
  ]),
  popup('popWin', { title: '全部奖励', width: 702, height: 860, close: 'win_close', visible: false }, [
    list('award_list', reward, { left: 36, right: 36, top: 104, bottom: 32, repeatX: 2, gapX: 28 }),
  ]),
]);
