import {
  box,
  caption,
  color,
  entriesStrip,
  fill,
  grid,
  groupTitle,
  hbox,
  image,
  itemCell,
  label,
  list,
  middle,
  node,
  number,
  page,
  primaryButton,
  record,
  richText,
  rulesButton,
  tierRow,
  ui,
} from '../../kit';

const door = node('Button', '', {
  name: 'state',
  skin: 'uiRes/dungeons/tier_door.png',
  states: 3,
  left: 14,
  centerY: 0,
  touchable: false,
});

/**
 * The house of one's tier: `unseen` is as high as the floors that nobody of the squad has seen. Under them
 * the windows are lit, and there the lift stands.
 */
const house = image('_panel', 'uiRes/dungeons/hotel.jpg', { x: 3, width: 696, height: 600, hit: 'area' }, [
  box('unseen', { left: 44, top: 74, width: 380, height: 492 }, [
    node('Panel', '', { left: 0, width: 300, top: 0, bottom: 0, scroll: 'none', touchable: false }, [
      image('', 'uiRes/dungeons/hotel_dark.png', { left: 0, top: 0 }),
    ]),
    image('', 'uiRes/dungeons/lift.png', { left: 257, bottom: -26 }),
    image('', ui.pill, { left: 304, bottom: -30, width: 58, height: 38 }, [
      number('lift_floor', '', { ...middle, fontSize: 24, stroke: 0, color: color.gold }),
    ]),
  ]),
  record('最高纪录', 'best_floor', 'floors_all', { left: 420, top: 26, width: 250 }),
  box('next_floor', { left: 420, top: 196, width: 250, height: 96 }, [
    groupTitle('再过一关', { left: 0, top: 0, width: 250 }),
    hbox('', { left: 0, top: 40, height: 56, gap: 8 }, [
      image('', 'uiRes/goods/experience.png', { centerY: 0, width: 56, height: 56 }),
      label('next_exp', '', { centerY: 0, fontSize: 26, color: color.gain }),
    ]),
  ]),
  groupTitle('登顶奖励', { left: 420, top: 312, width: 250 }),
  grid('top_reward', itemCell('', { width: 76, height: 76 }), {
    left: 420,
    top: 354,
    width: 252,
    height: 76,
    repeatX: 3,
    repeatY: 1,
    gapX: 12,
  }),
  caption('start_floor', '', { left: 420, top: 452, fontSize: 20, color: color.text }),
  primaryButton('btn_challenge', '', { right: 20, bottom: 20, width: 260, height: 88 }, [
    richText('text', '', {
      ...middle,
      style: { fontSize: 30, bold: true, color: color.onAmber },
    }),
  ]),
]);

/** The hotel whose lift only goes up: its tiers, and how high one has come in one's own. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    box('title', { left: 0, right: 0, top: 0, height: 200, hit: 'through' }, entriesStrip(194)),
    rulesButton('_notice', { right: 30, top: 114 }, ''),
    list('list', tierRow(door), {
      left: 24,
      top: 204,
      width: 702,
      bottom: 130,
      gapY: 8,
      selectEnable: true,
    }),
    house,
  ]),
]);
