import { signs } from './kit/icons';
import { paint } from './palette';

/** Tabs of achievements and squad, and the categories of the achievements. */
signs(
  'uiRes/main-view',
  {
    icon_sys_chengjiu: 'trophy',
    icon_sys_zhandui: 'backup',
    icon_sys_tequan: 'ribbon-medal',
    goals_growth: 'stairs-goal',
    goals_combat: 'crossed-swords',
    goals_gear: 'battle-gear',
    goals_company: 'campfire',
  },
  paint('iron'),
);
