import { box, caption, color, cover, fill, label, view } from '../../kit';

export default view([
  cover('bg', { width: 750, left: null, right: null }),
  box('main_box', fill, [
    label('waiting_content', '初始化中', {
      centerX: 0,
      centerY: 112,
      width: 600,
      align: 'center',
      fontSize: 28,
      color: color.value,
    }),
    caption('', 'LOADING', { centerX: 4, centerY: 154, letterSpacing: 8 }),
  ]),
]);
