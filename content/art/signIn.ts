import { pictures } from './kit/Drawing';
import { icon } from './kit/icons';
import { plate } from './kit/shapes';
import { color, paint } from './palette';

/** Grounds and chests of the totals that signing in leads to. */
pictures('uiRes/dailytask', {
  'qd_lab_icon_black(1)': plate(10, { fill: '#0b1118cc', line: '#33485c' }),
  qd_lab_icon_light: plate(10, { fill: '#33240f', line: color.amber }),
  icon_active_Rewards: icon('chest', paint('iron'), 72),
  icon_active_Rewards2: icon('open-treasure-chest', paint('brass'), 72),
});
