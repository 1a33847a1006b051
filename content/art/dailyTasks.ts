import { pictures } from './kit/Drawing';
import { signs } from './kit/icons';
import { drawing } from './kit/shapes';
import { color } from './palette';

/** Tasks that no screen's button stands for. */
signs('uiRes/dailytask', {
  patrol: 'flashlight',
  stage: 'checkered-flag',
  wear: 'clothes',
  idle_box: 'open-chest',
  melt: 'recycle',
});

/** Points from a mark on the bar to its box. */
pictures('uiRes/dailytask', {
  img_active_01: drawing(20, 12, `<path d="M10,1L19,11H1Z" fill="${color.amber}"/>`),
});
