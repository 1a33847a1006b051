import { login } from '../../../art/login';
import { caption, clip, cover, label, list, listRow, middle, popup, view } from '../../kit';

export default view([
  cover('UImask', { alpha: 0.8 }),
  popup('main_box', { title: '选择区服', width: 690, height: 960, close: 'btn_close' }, [
    list('list_group', listRow({ width: 190, height: 76 }, [label('', '', { name: 'svrName', ...middle })]), {
      left: 28,
      top: 104,
      bottom: 32,
      width: 190,
    }),
    list(
      'list_server',
      listRow({ width: 430, height: 88 }, [
        clip('', login.lamp, { name: 'clip_state', left: 12, centerY: 0 }),
        label('', '', { name: 'svrName', left: 56, width: 280, centerY: 0, overflow: 'ellipsis' }),
        caption('', '', { name: 'svrState', right: 16, centerY: 0 }),
        caption('', '', { name: 'roleName', right: 16, bottom: 4 }),
      ]),
      { right: 28, top: 104, bottom: 32, width: 430 },
    ),
    caption('txt_empty', '', { x: 300, top: 200 }),
  ]),
]);
