import { caption, color, image, label, prefab } from '../../kit';

/** An attribute now and at the next level. */
export default prefab({ width: 638, height: 35 }, [
  caption('txt_head', '', { left: 0, centerY: 0, fontSize: 22 }),
  label('txt_current', '', { left: 200, centerY: 0, color: color.value }),
  image('', 'uiRes/common2/ty_btn_arrow_01.png', { centerX: 60, centerY: 0, width: 16, height: 24 }),
  label('txt_next', '', { right: 0, centerY: 0, color: color.gain }),
]);
