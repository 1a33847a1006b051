import { loading } from '../../../art/loading';
import { box, caption, color, fill, image, label, middle, ui, view } from '../../kit';

export default view([
  box('bg', { width: 750 }, [image('', 'uiRes/loadingPre/Img_loading_3.jpg', middle)]),
  image('', ui.shade, fill),
  box('main_box', { width: 750, height: 1334 }, [
    image('loading_track', loading.track, { centerX: 0, top: 1136, width: 630, height: 38 }, [
      image('loading_img', 'uiRes/loadingPre/Img_loading_bar.png', { x: 12, y: 12 }),
      image('loading_head', loading.head, { x: 12, y: 19, anchorX: 0.5, anchorY: 0.5 }),
    ]),
    label('loading_tip', 'loading... 0%', { centerX: 0, top: 1088, fontSize: 26, color: color.value }),
    caption('loading_content', '', {
      centerX: 0,
      top: 1194,
      width: 630,
      height: 60,
      align: 'center',
      wordWrap: true,
      overflow: 'clip',
    }),
  ]),
]);
