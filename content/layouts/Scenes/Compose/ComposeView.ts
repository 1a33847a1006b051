import { box, chosenFrame, fill, heading, image, label, list, page, ui } from '../../kit';

const ready = (name: string, right: number) =>
  label('', '可合成', { name, right, centerY: -3, fontSize: 22, color: '#62E643' });

/** What can be made, with its picture. */
const recipe = box('', { width: 690, height: 65 }, [
  image('', ui.row, { name: 'bg', left: 0, right: 0, top: 0, bottom: 6, hit: 'area' }),
  image('', '', { name: 'frame', left: 12, top: 5, width: 49, height: 49 }),
  image('', '', { name: 'skin', left: 13, top: 6, width: 47, height: 47 }),
  label('', '', { name: 'itemname', left: 78, centerY: -3 }),
  ready('itemRedDot', 24),
  chosenFrame('', { name: 'selectFrame', left: 0, right: 0, top: -1, bottom: 5 }),
]);

/** A group of recipes, which opens and closes. */
const category = box('', { width: 702, height: 61 }, [
  image('', ui.titleBar, { name: 'titleBox', left: 0, right: 0, top: 0, height: 55, hit: 'area' }, [
    image('', ui.mark, { left: 18, centerY: 0 }),
    heading('', '', { name: 'title', left: 60, centerY: 0, fontSize: 26 }),
    image('', ui.unfold, { name: 'toggleBtn', anchorX: 0.5, anchorY: 0.5, x: 666, y: 27 }),
    label('', '可合成', { name: 'smallRedDot', right: 70, centerY: 0, fontSize: 22, color: '#62E643' }),
  ]),
  list('', recipe, { name: 'childBoxList', left: 12, top: 61, width: 690, gapY: 0, scroll: 'none' }),
]);

/** The recipes of one kind. */
export default page([
  box('main_box', { ...fill, hit: 'through' }, [
    // an open category is longer than the page: more than two are never in sight
    list('parentList', category, { left: 24, top: 112, width: 702, bottom: 128, gapY: 0, repeatY: 1 }),
  ]),
]);
