import { box, caption, color, cover, label, view } from '../../kit';

export default view([
  cover('bg', { width: 750, left: null, right: null }),
  box('main_box', { width: 750, height: 1334 }, [
    label('waiting_content', '初始化中', {
      centerX: 0,
      top: 760,
      width: 600,
      align: 'center',
      fontSize: 28,
      color: color.value,
    }),
    caption('', 'LOADING', { centerX: 4, top: 806, letterSpacing: 8 }),
  ]),
]);
