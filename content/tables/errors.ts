import type { Rows } from '#src/Its/tables';
import { refusals } from './kit/refusals';

/** What players read when the server refuses, whichever feature asked. */
export default {
  cfg_error: {
    ...Object.fromEntries(Object.values(refusals).map(([code, errorMsg]) => [code, { errorMsg }])),
    100: { errorMsg: '尚未创建角色' },
    676: { errorMsg: '首领已被击杀，请等待重生' },
    834: { errorMsg: '该玩家已放弃任务' },
    835: { errorMsg: '该玩家已退出兵团' },
    836: { errorMsg: '该玩家已加入其它宗门' },
  },
} satisfies Rows;
