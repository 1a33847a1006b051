import type { Rows } from '#src/Its/tables';

export default {
  cfg_syschar: {
    1: { sys_msg: "<font color='#FFC332'>$1</font>回来了，汤还热着。", system: 1 },
    2: { sys_msg: '$1在$2中获得了$3！', lamp: 1, system: 1 },
    3: { sys_msg: '$1升到VIP$2，阿满又多留了一盒。', lamp: 1, system: 1 },
    6: { sys_msg: '$1创建了兵团$2，正在招募成员。', lamp: 1, system: 1 },
  },

  cfg_maskword: {
    1: {
      remark:
        '外挂,私服,代练,代充,刷钻,加微信,加QQ,官方客服,系统管理员,' +
        '傻逼,傻x,操你,草泥马,他妈的,你妈的,王八蛋,贱人,fuck,shit,bitch,asshole',
    },
  },
} satisfies Rows;
