import {
  box,
  caption,
  color,
  fill,
  grid,
  groupTitle,
  heroCell,
  image,
  label,
  list,
  listRow,
  nextHero,
  node,
  page,
  panel,
  plainButton,
  ui,
} from '../../kit';

/** A hero with what his next level costs; an empty place tells what opens it. */
const hero = listRow({ width: 702, height: 116 }, [
  heroCell('', { name: 'head', size: 100, left: 8, top: 8 }, nextHero(56)),
  label('', '', { name: 'name', left: 130, top: 22, fontSize: 26, bold: true, color: color.value }),
  label('', '', { name: 'need_exp', left: 130, top: 64 }),
  plainButton('', '升 级', { name: 'btn', right: 16, centerY: 0, width: 180, height: 80 }),
]);

/** A function that brings more experience. */
const way = box('', { width: 98, height: 100 }, [
  image('', '', { name: 'skin', centerX: 0, top: 0, width: 64, height: 64 }),
  caption('', '', { name: 'name', centerX: 0, bottom: 2, fontSize: 20, color: color.text }),
]);

/** The vessel: the experience rises in it. */
const vessel = box('', { left: 22, top: 26, width: 208, height: 392 }, [
  image('', ui.input, fill),
  node('Panel', '', { left: 4, right: 4, top: 6, bottom: 6, touchable: false }, [
    box('box_level', { x: -4, y: 360, width: 208, height: 530 }),
  ]),
  ...[1, 2, 3].map((quarter) =>
    node('Shape', '', { color: color.edge, right: 4, y: 6 + quarter * 95, width: 26, height: 3 }),
  ),
  box('box_tips', { centerX: 0, centerY: 20, width: 208, height: 40, touchable: false }),
  label('exp_per', '', { centerX: 0, top: 172, fontSize: 40, bold: true, color: color.value, ...outline() }),
]);

export default page([
  panel('', { left: 24, right: 24, top: 112, height: 444 }, [
    vessel,
    caption('', '经验值：', { left: 256, top: 30, fontSize: 24 }),
    label('exp_num', '', { left: 346, top: 27, fontSize: 28, bold: true, color: color.value }),
    caption('', '经验值到达100%后，挂机不再获得经验', { left: 256, top: 74 }),
    groupTitle('提升经验获取效率途径', { left: 256, top: 132, width: 420 }),
    grid('list_ways', way, { left: 250, top: 186, width: 436, height: 216, repeatX: 4, gapX: 12, gapY: 16 }),
    caption('txt_noWay', '【当前无获取途径】', { left: 256, top: 200, visible: false }),
  ]),
  list('list_hero', hero, { left: 24, top: 572, width: 702, bottom: 136, gapY: 10, scroll: 'none' }),
]);

function outline() {
  return { stroke: 5, strokeColor: color.ink };
}
