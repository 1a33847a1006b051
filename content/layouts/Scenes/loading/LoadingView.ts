import { loading } from '../../../art/loading';
import { box, caption, color, image, label, view } from '../../kit';

export default view([
  box('bg', { width: 750 }, [image('', 'uiRes/loadingPre/Img_loading_3.jpg', { centerX: 0, centerY: 0 })]),
  box('main_box', { width: 750, height: 1334 }, [
    label('', 'VORLANE', {
      centerX: 16,
      top: 168,
      fontSize: 80,
      letterSpacing: 32,
      bold: true,
      color: '#fff4dc',
    }),
    caption('', '废 土 的 第 一 道 防 线', { centerX: 0, top: 278, fontSize: 26, color: '#e9c892' }),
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
      overflow: 'scroll',
    }),
  ]),
]);
