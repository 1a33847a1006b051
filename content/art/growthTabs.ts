import { pictures } from './kit/Drawing';
import { each, icon } from './kit/icons';
import { paint } from './palette';

/** Tabs of the pages on which something grows for a price. */
pictures(
  'uiRes/main-view',
  each(
    {
      icon_sys_zhuangbeihecheng: 'gear-hammer',
      icon_sys_chibanghecheng: 'robot-golem',
      icon_sys_daojuhecheng: 'toolbox',
      icon_sys_wuqidazao: 'sword-smithing',
      icon_sys_shipindazao: 'big-diamond-ring',
      icon_sys_anqi: 'delivery-drone',
      icon_sys_anqizhuangbei: 'missile-launcher',
    },
    (glyph) => icon(glyph, paint('iron')),
  ),
);
