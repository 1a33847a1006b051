import type { Rows } from '#src/Its/tables';
import { list } from './kit/list';

export default {
  cfg_compoundAll: {
    1: { name: '武器', open_id: 391201, sort: 1, group_id: [1] },
    2: { name: '材料', open_id: 391203, sort: 1, group_id: [2, 3], batch: 1 },
  },

  cfg_compound: {
    1: {
      item_id: 410001,
      equipments: [[410002]],
      props: list([20001, 20], [20002, 5]),
      cost: [2, 5000],
      probability: 10000,
    },
    2: { item_id: 20002, props: [[20001, 5]], cost: [2, 200], probability: 10000 },
    3: { item_id: 20003, props: [[20002, 10]], cost: [2, 2000], probability: 8000, show_prob: 1 },
  },
} satisfies Rows;
