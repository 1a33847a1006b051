import type { Rows } from '#src/Its/tables';
import {
  alloy,
  crystals,
  eliteBox,
  experienceCard,
  gears,
  gold,
  patrolBox,
  samples,
  trainingTicket,
  wages,
} from './kit/goods';
import { coins, gearItem } from './kit/growth';
import { items } from './kit/items';
import { list } from './kit/list';
import { pack } from './kit/offers';

const icon = (name: string) => `uiRes/goods/${name}.png`;

export default {
  cfg_currency: {
    1: { name: '钻石', src: icon('diamond'), get_currency: [391001, 392701, 390901] },
    2: { name: '金币', src: icon('gold'), get_currency: [390204, 391401, 400801] },
    3: { name: '荣誉币', src: icon('honour'), get_currency: [392601] },
    4: { name: '兵团贡献', src: icon('contribution'), get_currency: [391903, 391907] },
  },

  cfg_item: items({
    1: { name: '钻石', type: 13, rare: 6, icon: 'diamond', des1: '不能吃，不能烧，哪儿都认。' },
    2: { name: '金币', type: 13, rare: 4, icon: 'gold', des1: '前哨之间就用它结账。' },
    3: { name: '荣誉币', type: 13, rare: 4, icon: 'honour', des1: '石磊亲手发的，赢的输的都有。' },
    4: { name: '兵团贡献', type: 13, rare: 3, icon: 'contribution', des1: '账本上有你的名字，阿满记的。' },

    30001: {
      name: '新兵补给箱',
      type: 1,
      rare: 2,
      icon: 'supply_box',
      des1: '打开后获得：#签个字就能领。多的那盒，阿满没看见。',
      dropid: 1001,
      use_tips: 1,
    },
    [eliteBox]: {
      name: '精英补给箱',
      type: 1,
      rare: 4,
      icon: 'elite_box',
      des1: '打开后任选一件：#封条还在，里面的只能拿走一件。',
      dropid: 1002,
      use_tips: 1,
      from: ['shop', 'mystery', 'signIn'],
    },
    [patrolBox]: {
      name: '巡逻补给箱',
      type: 1,
      rare: 2,
      icon: 'patrol_box',
      des1: '打开后获得：#巡逻队顺路带回来的，还没来得及点数。',
      dropid: 1003,
      use_id: 1,
      use_tips: 1,
      from: ['shop', 'signIn'],
    },
    [experienceCard]: {
      name: '经验效率卡',
      type: 8,
      rare: 3,
      icon: 'exp_card',
      des1: '石磊盯着练一天，挂机经验提升50%。',
      state_id: [0, 1],
      use_tips: 1,
      from: ['shop', 'mystery', 'signIn'],
    },
    [wages]: {
      name: '夜班津贴',
      type: 1,
      rare: 2,
      icon: 'wages',
      des1: '半小时的挂机金币，等级越高越多。阿满数了两遍。',
      auto_use: 1,
      from: ['daily', 'shop'],
    },
  }),

  cfg_drop: {
    1001: { package_id: [1] },
    1002: { package_id: [2] },
    1003: { package_id: [3] },
  },

  cfg_dropPackage: {
    1: { item: list([gearItem(1, 4, 6), 1], pack(alloy, 5), [gold, coins(30, 5)]) },
    2: {
      type: 3,
      item: list(pack(crystals, 40), pack(gears, 40), [trainingTicket, 2]),
      genome: [[1002, 1, 1, 1]],
    },
    3: { item: list(pack(alloy, 10), pack(samples, 10)) },
  },

  cfg_itemdroptips: { 1: { tips: '稀有掉落' } },
} satisfies Rows;
