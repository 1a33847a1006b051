import { pictures } from '../kit/Drawing';
import { each, icon } from '../kit/icons';
import { color, paint } from '../palette';

/** Tabs of the guild's window. */
pictures(
  'uiRes/guild1',
  each(
    {
      icon_sys_zongmengongneng: 'lighthouse',
      icon_sys_zongmenxinxi: 'vertical-banner',
      icon_sys_zongmenliebiao: 'congress',
    },
    (glyph) => icon(glyph, paint('iron')),
  ),
);

/** Stars of a bounty. */
pictures('uiRes/common2', { 'icon_star_light-': icon('round-star', paint('brass'), 50) });

/** What the research centre works on. */
pictures(
  'uiRes/guild',
  each({ tech_armor: 'kevlar-vest', tech_medicine: 'first-aid-kit', tech_radio: 'radar-dish' }, (glyph) =>
    icon(glyph, color.bone),
  ),
);
