import type { Rows } from '#src/Its/tables';

/** What players read when the server refuses, whichever feature asked. */
export default {
  cfg_error: {
    2: { errorMsg: '该功能暂未开放' },
    3: { errorMsg: '请求有误' },
    4: { errorMsg: '登录已过期，请重新登录' },
    5: { errorMsg: '服务器繁忙，请稍后再试' },
    11: { errorMsg: 'gm指令错误！' },
    12: { errorMsg: '该昵称已被使用' },
    13: { errorMsg: '昵称不符合要求' },
    14: { errorMsg: '无法选择该职业' },
    15: { errorMsg: '该服务器上已有角色' },
    21: { errorMsg: '钻石不足' },
    22: { errorMsg: '金币不足' },
    23: { errorMsg: '荣誉币不足' },
    24: { errorMsg: '宗门贡献不足' },
  },
} satisfies Rows;
