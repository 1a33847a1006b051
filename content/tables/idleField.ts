import type { Rows } from '#src/Its/tables';
import { buttonIcon } from './kit/icons';

const icon = buttonIcon('battle');

export default {
  cfg_uiview: {
    390201: {
      name: '战斗',
      module: 'battle_m',
      openfunc: 'showMatchUI',
      func_id: 380101,
      btnpath: icon,
      btnId: 1001,
    },
  },

  cfg_functionopen: {
    380101: {
      name: '野外挂机',
      type: 1,
      lvl_num: [1, 1],
      open_type: 2,
      open_state: '已开启',
      open_des: '队伍会在野外自动战斗，离线也有收益。',
      open_icon: icon,
    },
  },

  cfg_mainuibutton: {
    1001: { name: '战斗', icon, local: 9, show: 0, sort: 2, view_id: 390201 },
  },
} satisfies Rows;
