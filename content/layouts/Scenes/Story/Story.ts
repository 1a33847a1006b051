import { box, figure, fill, image, speech, view } from '../../kit';

/** What a story shows before its scene. */
export default view([
  image('black', 'uiRes/common/dialog/black.png', {
    name: 'img - black',
    ...fill,
    alpha: 0,
    touchable: false,
  }),
  box('dialog', { ...fill, hit: 'area', visible: false }, [
    figure('role', 'left', 250),
    speech('txt_name', 'txt_content', 60),
  ]),
]);
