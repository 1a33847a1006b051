import { image, number, prefab, ui } from '../../kit';

/** Something that lies in a gift. */
export default prefab({ width: 102, height: 96 }, [
  image('frame', ui.emptyCell, { left: 5, top: 2, width: 92, height: 92 }),
  image('skin', '', { left: 7, top: 4, width: 88, height: 88 }),
  number('num', '', { right: 12, bottom: 7 }),
]);
