import type { Rows, Written } from '#src/Its/tables';

/** Who writes when a chapter is won, and what: the one whom it has touched. */
const afterChapters: readonly (readonly [from: string, title: string, content: string])[] = [
  ['小周', '信标自己亮了', '它响了半声，真的！<br/>我把耳朵贴在喇叭上听了一夜。别告诉老铁，他会说是我耳鸣。'],
  ['林雾', '那盘磁带', '录音里的孩子是我。<br/>伤口记得换药。'],
  ['鸦', '灯灭的时候', '盐滩上倒了一片。……不是死，是躺下。<br/>先别跟石磊说，他会让大家都学。'],
  ['沈锋', '点名', '我们的人没有信标就起不来。<br/>灯又亮了，都起来了，它们也起来了。<br/>人数对得上。'],
  ['白芷', '好消息和坏消息', '坏消息：我们的基因也是从晶核里来的。<br/>好消息：你的血今天还是很精神！'],
  ['小周', '它在说话', '坑底那块东西在播音，和信标里是同一句。<br/>我抄了三页，每一页都一样。'],
  ['总部', '通知', '收到。请返回。'],
  [
    '阿满',
    '七号门',
    '我在仓库门后面刮掉一层漆，底下写着7。<br/>原来我守了十年登机口。多的那盒罐头，你拿着。',
  ],
  ['', '无题', '镇上的钟都停了，睡得好吗？<br/>灯关小一点，它们也想睡。'],
  ['老铁', '那只眼睛', '拆开看了，是盏着陆灯，还能用。<br/>它站了三十年，是在给人指路。我把螺丝拧回去了。'],
  ['沈锋', '换个说法', '从今天起，报告里不写“它们”，写“他们”。<br/>他们在排队，等的和我们是同一班。'],
  ['老铁', '修好了', '炮艇响了，整个前哨都听见了。<br/>说过再给我两天。'],
  ['骆叔', '对岸的茶', '这边的人等得比谁都久，茶凉了三十年，重新烧过。<br/>不讲价，先喝口水。后面还有人。'],
];

const chapterLetters = Object.fromEntries(
  afterChapters.map(([fromname, title, content], i): [number, Written<'cfg_mail'>] => [
    101 + i,
    { title, content, fromname },
  ]),
);

export default {
  cfg_mail: {
    1: {
      title: '落下的奖励',
      content: '你的背包装不下了，#的奖励先放我这儿。<br/>腾出地方再来拿。',
      fromname: '军需处 阿满',
    },
    3: {
      title: '赛季结束',
      content: '名次贴在食堂门口了，你是第#名！<br/>荣誉币在信里，汤在锅里。',
      fromname: '石磊',
    },
    4: {
      title: '没领的荣誉币',
      content: '你在竞技场挣的荣誉币没人来领。<br/>我数过了，一枚不少，都在这里。',
      fromname: '军需处 阿满',
    },
    5: {
      title: '落下的手册',
      content: '你的背包塞不下，手册先在我这儿垫锅！<br/>腾出地方就来拿，锅底下我换块砖。',
      fromname: '石磊',
    },
    6: {
      title: '你的成绩单',
      content: '第#考你走得早，评价#！<br/>该你的箱子我装好了，汤没法寄。',
      fromname: '石磊',
    },
    7: {
      title: '你那一份',
      content: '#倒下的时候你不在，按你打的伤害分了。<br/>我数过了，一件没少。',
      fromname: '军需处 阿满',
    },
    8: {
      title: '兵团解散了',
      content: '#的灯关了。大家收拾东西的时候问起过你。<br/>别的兵团还在喊人。',
      fromname: '小周',
    },
    9: {
      title: '换个地方吧',
      content: '#把你的名字从门边划掉了。<br/>墙还在，门也不止一扇。',
      fromname: '小周',
    },
    30: {
      title: '你的签到奖励',
      content: '签满了，箱子还在柜台上。<br/>我给你留着，一件没少。',
      fromname: '军需处 阿满',
    },
    31: {
      title: '你的等级奖励',
      content: '十四天过完了，你练到的等级都记在门框上。<br/>没领的我装好了，一件没少。',
      fromname: '军需处 阿满',
    },
    ...chapterLetters,
  },
} satisfies Rows;
