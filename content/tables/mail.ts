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
    3: {
      title: '赛季结束',
      content: '石磊把名次贴在了食堂门口，你是第#名。<br/>荣誉币随信附上，汤也给你留着。',
      fromname: '石磊',
    },
    4: {
      title: '没领的荣誉',
      content: '你在竞技场挣的荣誉没人来领。<br/>我数过了，一枚不少，都在这里。',
      fromname: '阿满',
    },
    5: {
      title: '落下的手册',
      content: '你的背包装不下了，战术手册先放我这儿。<br/>腾出地方再来拿。',
      fromname: '石磊',
    },
    30: {
      title: '你的签到奖励',
      content: '签满了，箱子还在柜台上。<br/>我给你留着，一件没少。',
      fromname: '军需处 阿满',
    },
  },
} satisfies Rows;
