import {
  box,
  caption,
  fill,
  grid,
  heading,
  image,
  label,
  panel,
  prefab,
  scrollPanel,
  ui,
  view,
} from '../kit';

const cell = prefab({ width: 212, height: 296 }, [
  image('', ui.row, fill),
  label('', '', { name: 'title', left: 14, top: 210 }),
  caption('', '', { name: 'type', left: 14, top: 243, fontSize: 18, leading: 3 }),
]);

export default view([
  panel('', { left: 24, right: 24, top: 108, bottom: 142 }, [
    heading('', '材质', { left: 36, top: 28 }),
    caption('txt_count', '', { right: 36, top: 34 }),
    scrollPanel('panel_materials', { left: 20, right: 20, top: 82, bottom: 18 }, [
      grid('list_material', cell, { left: 0, width: 660, height: 2156, repeatX: 3, gapX: 12, gapY: 14 }),
      // what is 3D lies side by side in one box, so that it is drawn in one pass
      box('stands', { left: 0, width: 660, height: 2156 }),
    ]),
  ]),
]);
