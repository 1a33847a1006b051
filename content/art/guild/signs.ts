import { pictures } from '../kit/Drawing';
import { icon, signs } from '../kit/icons';
import { paint } from '../palette';

/** Tabs of the guild's window. */
signs(
  'uiRes/guild1',
  {
    icon_sys_zongmengongneng: 'lighthouse',
    icon_sys_zongmenxinxi: 'vertical-banner',
    icon_sys_zongmenliebiao: 'congress',
  },
  paint('iron'),
);

/** Stars of a bounty. */
pictures('uiRes/common2', { 'icon_star_light-': icon('round-star', paint('brass'), 50) });

/** What the research centre works on. */
signs('uiRes/guild', {
  tech_firepower: 'artillery-shell',
  tech_armor: 'kevlar-vest',
  tech_medicine: 'first-aid-kit',
  tech_radio: 'radar-dish',
});
