import { caption, cover, middle, node, popup, richText, view } from '../../kit';

export default view([
  cover('UImask', { alpha: 0.8 }),
  popup('main_box', { title: '更新公告', width: 640, height: 720, close: 'btn_close' }, [
    node('Panel', 'panel', { scroll: 'vertical', left: 32, right: 32, top: 100, bottom: 36 }, [
      richText('txt_notice', ''),
    ]),
    caption('txt_empty', '', middle),
  ]),
]);
