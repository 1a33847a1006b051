import type { Rows } from '#src/Its/tables';
import { buttonIcon } from './kit/icons';

const icon = buttonIcon('city');

export default {
  cfg_uiview: {
    390101: { name: '前哨', module: 'maincity_m', openfunc: 'show', btnpath: icon, btnId: 1000 },
  },

  cfg_mainuibutton: {
    1000: { name: '前哨', icon, local: 9, show: 0, sort: 1, view_id: 390101 },
  },
} satisfies Rows;
