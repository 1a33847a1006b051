import type { Rows } from '#src/Its/tables';

/** What players read when the server refuses, whichever feature asked. */
export default {
  cfg_error: {
    2: { errorMsg: '该功能暂未开放' },
    3: { errorMsg: '请求有误' },
    4: { errorMsg: '登录已过期，请重新登录' },
    5: { errorMsg: '服务器繁忙，请稍后再试' },
    6: { errorMsg: '操作太快，请稍后再试' },
    8: { errorMsg: '钻石不足' },
    11: { errorMsg: 'gm指令错误！' },
    12: { errorMsg: '该昵称已被使用' },
    13: { errorMsg: '昵称不符合要求' },
    14: { errorMsg: '无法选择该职业' },
    15: { errorMsg: '该服务器上已有角色' },
    22: { errorMsg: '金币不足' },
    23: { errorMsg: '荣誉币不足' },
    24: { errorMsg: '兵团贡献不足' },
    100: { errorMsg: '尚未创建角色' },
    675: { errorMsg: '购买次数已用完' },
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

    1250: { errorMsg: '没有该配方' },
    1251: { errorMsg: '材料不足' },
    1252: { errorMsg: '已经到最高级' },
    1253: { errorMsg: '队员等级还不够' },
    2300: { errorMsg: '当前没有开放的问卷' },

    7001: { errorMsg: '先加入，才能在这里说话' },
    7002: { errorMsg: '角色再升几级就能发言' },
    9001: { errorMsg: '经验不足' },
    9002: { errorMsg: '先晋升军衔' },
    9003: { errorMsg: '占领更多领地后才能招募' },
    10001: { errorMsg: '背包已满，先回收几件装备' },
    10002: { errorMsg: '仓库已满，先取出几件' },
    10003: { errorMsg: '这件没人收' },
    10004: { errorMsg: '现在用不上' },
    17001: { errorMsg: '基因库已满，先分解几个基因' },
  },
} satisfies Rows;
