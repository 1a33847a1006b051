import type { Rows } from '#src/Its/tables';

const icon = (name: string) => `uiRes/main-view/${name}.png`;

export default {
  cfg_uiview: {
    390101: { name: '前哨', module: 'maincity_m', openfunc: 'show', btnpath: icon('city'), btnId: 1000 },
    390201: {
      name: '战斗',
      module: 'battle_m',
      openfunc: 'showMatchUI',
      func_id: 380101,
      btnpath: icon('battle'),
      btnId: 1001,
    },
    390911: {
      name: '限时礼包',
      module: 'active_m',
      openfunc: 'showTimeLimlitByType1',
      switched: 1,
      btnId: 319,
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
      open_icon: icon('battle'),
    },
  },

  cfg_mainuibutton: {
    319: {
      name: '限时礼包',
      icon: icon('limited_gift'),
      local: 2,
      show: 0,
      sort: 9,
      view_id: 390911,
      effect: 1,
    },
    1000: { name: '前哨', icon: icon('city'), local: 9, show: 0, sort: 1, view_id: 390101 },
    1001: { name: '战斗', icon: icon('battle'), local: 9, show: 0, sort: 2, view_id: 390201 },
  },
} satisfies Rows;
