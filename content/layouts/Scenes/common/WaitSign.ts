import { ui } from '../../../art/ui';
import { box, caption, image, middle, view } from '../../kit';

export default view([
  image('sign', ui.popup, { ...middle, width: 220, height: 210, touchable: false }, [
    box('ring', { centerX: 0, top: 24, width: 128, height: 128 }),
    caption('', '加载中…', { centerX: 0, bottom: 20 }),
  ]),
]);
