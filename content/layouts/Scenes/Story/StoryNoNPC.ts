import { box, caption, cover, figure, fill, speech, view } from '../../kit';

/** A talk over whatever shows. */
export default view([
  cover('UImask', { alpha: 0.45 }),
  box('main_box', fill, [
    figure('_self_pic', 'left', 250),
    figure('_tar_pic', 'right', 250),
    speech('_sayerName', '_sayContentLabel', 60),
    caption('_sayWaitLabel', '5', { left: 56, bottom: 78, fontSize: 20 }),
    caption('_sayWaitUnit', 's后自动关闭', { left: 70, bottom: 78, fontSize: 20 }),
  ]),
]);
