import { box, figure, image, speech, view } from '../../kit';

/** What a story shows before its scene. */
export default view([
  image('black', 'uiRes/common/dialog/black.png', {
    name: 'img - black',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    alpha: 0,
    touchable: false,
  }),
  box('dialog', { left: 0, right: 0, top: 0, bottom: 0, hit: 'area', visible: false }, [
    figure('role', 'left', 250),
    speech('txt_name', 'txt_content', 60),
  ]),
]);
