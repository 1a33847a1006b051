import { box, image, label } from '../../kit';

/** What so many pieces of a set give: a line for each attribute under their number. */
export default box('', { width: 418 }, [
  image('', 'uiRes/common2/lab_prop_fontbg.png', { grid: '0,40,0,12', left: 0, right: 0, height: 36 }),
  label('title', '', { left: 20, top: 5, fontSize: 22 }),
  label('text', '', { left: 20, top: 46, fontSize: 22, leading: 10 }),
]);
