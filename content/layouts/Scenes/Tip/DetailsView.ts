import {
  box,
  caption,
  cover,
  heading,
  heroCell,
  image,
  itemCell,
  label,
  list,
  node,
  plainButton,
  prefab,
  scrollPanel,
  ui,
  view,
} from '../../kit';

/** Width of the tip; what it holds has 14 on either side. */
const width = 446;

/** Head of a tip: the thing, its name in the colour of its rarity, what it is and what it asks for. */
const head = (ref: string) =>
  box(ref, { width, height: 138 }, [
    image('bg', 'uiRes/headicon/ty_quality_white_bg.png', {
      name: 'bg',
      left: 2,
      right: 2,
      top: 0,
      height: 138,
    }),
    image('', ui.itemFrames[1] ?? ui.emptyCell, {
      name: 'img_bg',
      left: 18,
      top: 14,
      width: 110,
      height: 110,
    }),
    image('', '', { name: 'img_fg', left: 28, top: 24, width: 90, height: 90 }),
    heading('', '', { name: '_name', left: 144, top: 16, fontSize: 30 }),
    caption('', '', { name: '_type', left: 144, top: 60 }),
    caption('', '', { name: '_condition', left: 144, top: 92 }),
  ]);

/** How many: between one and what there is. */
const count = box('comp_count', { width, height: 84 }, [
  label('', '数量:', { left: 24, centerY: 0 }),
  plainButton('btn_minus', '-', { left: 110, centerY: 0, width: 72 }),
  image('numInputBox', ui.input, { left: 192, centerY: 0, width: 140, height: 72 }, [
    label('', '', { name: 'num', centerX: 0, centerY: 0, fontSize: 28, bold: true }),
  ]),
  plainButton('btn_plus', '+', { left: 342, centerY: 0, width: 72 }),
]);

/** What can be done with it. The first takes the amber ground, with the dark text that belongs to it. */
const action = prefab({ width: 176, height: 82 }, [
  plainButton('', '', { name: 'btn', left: 6, right: 0, top: 4, height: 74, labelStyle: { fontSize: 28 } }),
]);

const way = prefab({ width: 418, height: 76 }, [
  image('', ui.row, { left: 0, right: 0, top: 0, bottom: 0 }),
  image('', '', { name: 'fg', left: 14, centerY: 0, width: 52, height: 52 }),
  label('', '', { name: 'name', left: 84, centerY: 0 }),
  image('', 'uiRes/common2/ty_btn_arrow_01.png', { right: 18, centerY: 0, width: 20, height: 32 }),
]);

/**
 * The one window that tells about a thing: a column that code builds from the parts in `comp_cache`, what can be done
 * to its right, whom for and where to get it below.
 */
export default view([
  cover('UImask'),
  box('main_box', { left: 0, right: 0, top: 0, bottom: 0 }, [
    box('black_mask', { left: 0, right: 0, top: 0, bottom: 0, hit: 'area' }),
    box('view_common', { left: 70, top: 200, width, height: 600, hit: 'area' }, [
      image('', 'uiRes/common2/lab_prop_infobg.png', {
        grid: '28,28,28,28',
        left: 0,
        right: 0,
        top: 0,
        bottom: 0,
      }),
    ]),
    box('comp_cache', { visible: false }, [
      scrollPanel('comp_clip', { width: 418, height: 100 }, []),
      head('comp_head'),
      count,
      list('comp_list_btn', action, { width: 176, gapY: 0, selectEnable: true }),
      list('comp_list_role', heroCell('', { size: 104 }), {
        scroll: 'none',
        repeatX: 5,
        gapX: 10,
        width: 560,
        selectEnable: true,
      }),
      box('comp_access', { width, height: 200 }, [
        node('Label', '', { text: '获取途径' }),
        list('list', way, { top: 40, selectEnable: true }),
      ]),
      itemCell('', { visible: false }),
    ]),
  ]),
]);
