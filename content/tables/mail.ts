import type { Rows } from '#src/Its/tables';

export default {
  cfg_mail: {
    1: {
      title: '欢迎来到前哨',
      content: '从今天起，你的小队有了编号。<br/>附件是第一份补给，省着点用。',
      fromname: '前哨指挥部',
    },
    2: {
      title: '#奖励',
      content: '你的小队在#中获得第#名，奖励已随信送达。',
      fromname: '前哨指挥部',
    },
  },
} satisfies Rows;
