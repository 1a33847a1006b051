import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { color } from './palette';

/** Classes. */
pictures(
  'uiRes/common1',
  each(
    {
      cj_icon_tanke: 'riot-shield',
      cj_icon_cike: 'daggers',
      cj_icon_kongzhizhe: 'delivery-drone',
      cj_icon_leiting: 'tesla-coil',
      cj_icon_nvqiangshou: 'winchester-rifle',
    },
    (name) => icon(name, color.gold, 48),
  ),
);
