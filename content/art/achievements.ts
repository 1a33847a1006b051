import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { paint } from './palette';

/** The tab of the achievements, and their categories. */
pictures(
  'uiRes/main-view',
  each(
    {
      icon_sys_chengjiu: 'trophy',
      goals_growth: 'stairs-goal',
      goals_combat: 'crossed-swords',
      goals_gear: 'battle-gear',
      goals_company: 'campfire',
    },
    (name) => icon(name, paint('iron')),
  ),
);
