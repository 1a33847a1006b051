import {
  box,
  caption,
  color,
  entriesStrip,
  fill,
  grid,
  hbox,
  heading,
  image,
  itemCell,
  label,
  list,
  middle,
  number,
  page,
  primaryButton,
  tierRow,
  ui,
} from '../../kit';

const sign = box('', { left: 14, centerY: 0, width: 72, height: 72 }, [
  image('', ui.emptyCell, fill),
  image('', 'uiRes/dungeons/tab_horde.png', { ...middle, width: 52, height: 52 }),
]);

/** A rating on the way from F to SSS. Records fill `letter`, and show `reached`. */
const rating = box('', { width: 68, height: 44 }, [
  image('', ui.pill, fill),
  image('', ui.selectedRow, { name: 'reached', ...fill, visible: false }),
  label('', '', { name: 'letter', ...middle, bold: true, color: color.caption }),
]);

const over = { stroke: 5, strokeColor: color.ink } as const;

/** The wall at night: one's best rating, what the next one takes, and what falls. */
const night = image('_panel', 'uiRes/dungeonsExp/wall.jpg', { x: 3, width: 696, height: 596, hit: 'area' }, [
  label('', '最高评级', { left: 28, top: 22, fontSize: 22, ...over }),
  heading('best_rating', '', {
    left: 28,
    top: 42,
    fontSize: 116,
    color: color.gold,
    stroke: 9,
    strokeColor: '#5a2503',
  }),
  image('', ui.glass, { right: 16, top: 16, width: 318, height: 88 }, [
    label('best_kills', '', { right: 18, top: 12, fontSize: 26, bold: true, color: color.value }),
    label('next_rating', '', { right: 18, top: 48, fontSize: 22, color: color.gain }),
  ]),
  grid('ratings', rating, { left: 26, top: 412, width: 644, height: 44, repeatX: 9, repeatY: 1, gapX: 4 }),
  box('awardBox', { left: 26, top: 476, width: 370, height: 100 }, [
    grid('awardList', itemCell('', {}, [caption('', '', { name: 'name', visible: false })]), {
      left: 0,
      bottom: 0,
      width: 370,
      height: 92,
      repeatY: 1,
      gapX: 12,
      scroll: 'horizontal',
    }),
  ]),
  number('_enterTime', '', { right: 20, top: 464, width: 260, align: 'center', color: color.gold }),
  primaryButton('btn_challenge', '', { right: 20, bottom: 16, width: 260, height: 84 }, [
    hbox('', { ...middle, height: 44, gap: 8 }, [
      label('_txt', '', { centerY: 0, fontSize: 30, bold: true, color: color.onAmber }),
      label('_txt2', '', { centerY: 0, fontSize: 26, bold: true, color: color.onAmber }),
    ]),
  ]),
]);

/** Nights when everything comes to the wall: its layers, and one's own night in the open one. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    ...entriesStrip(30),
    box('content', { ...fill, hit: 'through' }, [
      caption('_notice', '', {
        right: 182,
        top: 126,
        width: 170,
        align: 'right',
        fontSize: 21,
        wordWrap: true,
      }),
      list('list', tierRow(sign), {
        left: 24,
        top: 204,
        width: 702,
        bottom: 130,
        gapY: 8,
        selectEnable: true,
      }),
      night,
    ]),
  ]),
]);
