import type { Rows } from '#src/Its/tables';
import { refusals } from './kit/refusals';

/** What players read when the server refuses, whichever feature asked. */
export default {
  cfg_error: {
    ...Object.fromEntries(Object.values(refusals).map(([code, errorMsg]) => [code, { errorMsg }])),
    100: { errorMsg: '尚未创建角色' },
    676: { errorMsg: '首领已被击杀，请等待重生' },
    750: { errorMsg: '该座驾已经激活' },
    751: { errorMsg: '该座驾尚未激活' },
    752: { errorMsg: '正在驾驶该座驾' },
    753: { errorMsg: '当前没有驾驶该座驾' },
    754: { errorMsg: '座驾激活数量不足！' },
    755: { errorMsg: '驾驶精通已达到最高等级' },
    756: { errorMsg: '前置部位未达到指定等级！' },
    757: { errorMsg: '该部位已达到最高等级' },
    834: { errorMsg: '该玩家已放弃任务' },
    835: { errorMsg: '该玩家已退出兵团' },
    836: { errorMsg: '该玩家已加入其它宗门' },
    2300: { errorMsg: '当前没有开放的问卷' },
  },
} satisfies Rows;
