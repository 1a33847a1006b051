import { fill, image, number, prefab, ui } from '../../kit';

/** Something that a supply card brings; "vip" is on what only regulars get. */
export default prefab({ width: 104, height: 104 }, [
  image('btnDi', ui.emptyCell, { ...fill, hit: 'area' }),
  image('img', '', { left: 8, top: 8, width: 88, height: 88, touchable: false }),
  number('num', '', { right: 8, bottom: 5, touchable: false }),
  image('vip', 'uiRes/yueka/regulars.png', { right: -4, top: -8, visible: false, touchable: false }),
]);
