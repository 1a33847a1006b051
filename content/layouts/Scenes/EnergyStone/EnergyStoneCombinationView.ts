import {
  box,
  caption,
  fill,
  grid,
  heading,
  image,
  label,
  list,
  listRow,
  plainButton,
  popupView,
  ui,
} from '../../kit';

const width = 610;
const { skin, grid: parts, states } = ui.tab;

/** One of the three elements. */
const element = (ref: string, text: string, left: number) =>
  plainButton(ref, text, {
    skin,
    grid: parts,
    states,
    left,
    top: 96,
    width: 194,
    labelStyle: { fontSize: 26 },
  });

/** A set, with those of its stones in colour that the hero wears. */
const set = listRow({ width, height: 132 }, [
  heading('', '', { name: 'combo_lv', left: 20, top: 16 }),
  heading('', '', { name: 'combo_name', left: 92, top: 16 }),
  label('', '', { name: 'combo_num', left: 242, top: 18 }),
  label('', '', { name: 'combo_act', right: 64, top: 18, fontSize: 22 }),
  grid('', box('', { width: 46, height: 46 }, [image('', '', { name: 'icon', ...fill })]), {
    name: 'list1',
    left: 18,
    bottom: 16,
    width: 574,
    height: 46,
    repeatY: 1,
    gapX: 6,
    scroll: 'horizontal',
  }),
  image('', ui.unfold, { name: 'arrow', anchorX: 0.5, anchorY: 0.5, x: width - 34, y: 34 }),
]);

const gain = box('', { width: 200, height: 32 }, [
  caption('', '', { name: 'attr_name1', left: 0, centerY: 0, fontSize: 22 }),
  label('', '', { name: 'attr_num1', left: 70, centerY: 0, fontSize: 22 }),
]);

/** A tier of the open set: how many stones it takes, and what it gives. */
const tier = box('', { width: width - 40, height: 112 }, [
  image('', ui.panel, fill),
  label('', '', { name: 'num_1', left: 24, centerY: 0 }),
  list('', gain, { name: 'attr_list1', left: 300, top: 6, width: 220, height: 100, gapY: 2 }),
]);

/** The sets of each element, and what those give that a hero wears. */
export default popupView({ title: '套装加成', width: 674, height: 1040 }, [
  element('combo1', '火焰', 32),
  element('combo2', '寒冰', 240),
  element('combo3', '融合', 448),
  list('list', set, {
    class: 'Bus/Common/ComboListRunTime',
    left: 32,
    top: 190,
    width,
    bottom: 32,
    gapY: 12,
    selectEnable: true,
  }),
  box('detailsBox', { width, height: 485 }, [
    list('attr_list', tier, { left: 20, top: 12, width: width - 40, gapY: 8, scroll: 'none' }),
  ]),
]);
