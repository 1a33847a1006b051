import { chosenFrame, fill, image, number, prefab, redDot, ui } from '../../kit';

/** What a machine can be fed with. */
export default prefab({ width: 92, height: 92, hit: 'area' }, [
  image('img_bg', ui.itemFrames[3], fill),
  image('img_icon', '', { left: 2, right: 2, top: 2, bottom: 2 }),
  number('txt_num', '', { right: 8, bottom: 5 }),
  chosenFrame('img_focusBox', { left: -2, right: -2, top: -2, bottom: -2 }),
  redDot('img_dot', { right: 0, top: 0 }),
]);
