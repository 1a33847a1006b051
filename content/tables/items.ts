import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';

const icon = (name: string) => `uiRes/goods/${name}.png`;

export default {
  cfg_currency: {
    1: { name: '钻石', src: icon('diamond') },
    2: { name: '金币', src: icon('gold') },
    3: { name: '荣誉币', src: icon('honour') },
    4: { name: '兵团贡献', src: icon('contribution') },
  },

  cfg_item: {
    1: { name: '钻石', type: 13, rare: 6, src: icon('diamond'), sort: [0, 1], des1: '各处通行的硬通货。' },
    2: { name: '金币', type: 13, rare: 4, src: icon('gold'), sort: [0, 2], des1: '前哨之间的结算货币。' },
    3: {
      name: '荣誉币',
      type: 13,
      rare: 4,
      src: icon('honour'),
      sort: [0, 3],
      des1: '竞技场授予胜者的奖章。',
    },
    4: {
      name: '兵团贡献',
      type: 13,
      rare: 3,
      src: icon('contribution'),
      sort: [0, 4],
      des1: '为兵团出力的记录。',
    },

    20001: {
      name: '强化合金',
      type: 4,
      rare: 2,
      src: icon('alloy'),
      sort: [4, 1],
      des1: '从旧城钢架上熔下来的合金，强化装备时使用。',
      access: '挂机战斗,每日任务',
    },
    20002: {
      name: '精密零件',
      type: 4,
      rare: 3,
      src: icon('gears'),
      sort: [4, 2],
      des1: '还能转动的齿轮和轴承，打造与改装都离不开它。',
      access: '挂机战斗,兵团商店',
    },
    20003: {
      name: '稀有晶核',
      type: 4,
      rare: 4,
      src: icon('crystal'),
      sort: [4, 3],
      des1: '在辐射中生长的晶体，高阶打造的核心材料。',
      access: '世界首领,辐射丛林',
    },
    20010: {
      name: '基因样本',
      type: 4,
      rare: 3,
      src: icon('sample'),
      sort: [4, 10],
      des1: '密封保存的突变组织，用来强化与融合基因。',
      access: '个人首领',
    },
    20050: {
      name: '战术手册',
      type: 10,
      rare: 3,
      src: icon('manual'),
      sort: [10, 1],
      des1: '记着阵型与口令的野战手册，用来升级战术。',
    },
    20064: {
      name: '中立首领挑战券',
      type: 11,
      rare: 4,
      src: icon('ticket'),
      sort: [11, 1],
      des1: '使用后可多挑战一次中立首领。',
    },
    20093: {
      name: '天赋重置书',
      type: 4,
      rare: 5,
      src: icon('reset_book'),
      sort: [4, 93],
      des1: '清空一名队员的天赋，并返还全部天赋点。',
    },
    20101: {
      name: '烈焰宝石',
      type: 15,
      rare: 3,
      src: icon('gem_fire'),
      sort: [15, 1],
      des1: '镶嵌在天赋节点上，提升攻击。',
    },

    30001: {
      name: '新兵补给箱',
      type: 1,
      rare: 2,
      src: icon('supply_box'),
      sort: [1, 1],
      des1: '前哨发给每一名新兵的补给。#打开后获得：',
      dropid: 1001,
      use_id: 1,
      use_tips: 1,
    },
    30002: {
      name: '精英补给箱',
      type: 1,
      rare: 4,
      src: icon('elite_box'),
      sort: [1, 2],
      des1: '封条完好的军用补给。#打开后任选一件：',
      dropid: 1002,
      choose: 1,
      use_tips: 1,
    },
    30101: {
      name: '经验效率卡',
      type: 8,
      rare: 3,
      src: icon('exp_card'),
      sort: [8, 1],
      des1: '使用后全队挂机经验提升50%。',
      state_id: [0, 1],
      use_tips: 1,
    },
    30201: {
      name: '沙行者钥匙',
      type: 7,
      rare: 4,
      src: icon('buggy_key'),
      sort: [7, 1],
      des1: '启动一辆沙行者越野车。',
      activation: 1,
      activation_id: [1],
      show_appearance: 1,
    },
  },

  cfg_drop: {
    1001: { package_id: [1] },
    1002: { package_id: [2] },
    1101: {
      show_item: list([20001, 10], [20010, 3]),
      show_gene: [[1001, 1, 1, 1]],
    },
    1102: {
      show_item: list([20003, 2], [20010, 8]),
    },
  },

  cfg_dropPackage: {
    1: {
      item: list([2, 20000], [20001, 20]),
    },
    2: {
      type: 3,
      item: list([20003, 1], [20064, 2]),
      genome: [[1002, 1, 1, 1]],
    },
  },

  cfg_itemdroptips: {
    1: { tips: '稀有掉落' },
  },
} satisfies Rows;
