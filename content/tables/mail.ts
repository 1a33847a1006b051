import type { Rows, Written } from '#src/Its/tables';
import { letters } from './kit/letters';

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
  ['沈锋', '换个说法', '从今天起，报告里不写「它们」，写「他们」。<br/>他们在排队，等的和我们是同一班。'],
  ['老铁', '修好了', '炮艇响了，整个前哨都听见了。<br/>说过再给我两天。'],
  ['骆叔', '对岸的茶', '这边的人等得比谁都久，茶凉了三十年，重新烧过。<br/>不讲价，先喝口水。后面还有人。'],
];

const chapterLetters = Object.fromEntries(
  afterChapters.map(([fromname, title, content], i): [number, Written<'cfg_mail'>] => [
    letters.chapters + i,
    { title, content, fromname },
  ]),
);

export default {
  cfg_mail: {
    [letters.leftBehind]: {
      title: '落下的奖励',
      content: '你的背包装不下了，#的奖励先放我这儿。<br/>腾出地方再来拿。',
      fromname: '军需处 阿满',
    },
    [letters.arenaSeason]: {
      title: '赛季结束',
      content: '名次贴在食堂门口了，你是第#名！<br/>荣誉币在信里，汤在锅里。',
      fromname: '石磊',
    },
    [letters.honour]: {
      title: '没领的荣誉币',
      content: '你在竞技场挣的荣誉币没人来领。<br/>我数过了，一枚不少，都在这里。',
      fromname: '军需处 阿满',
    },
    [letters.manuals]: {
      title: '落下的手册',
      content: '你的背包塞不下，手册先在我这儿垫锅！<br/>腾出地方就来拿，锅底下我换块砖。',
      fromname: '石磊',
    },
    [letters.exam]: {
      title: '你的成绩单',
      content: '第#考你走得早，评价#！<br/>该你的箱子我装好了，汤没法寄。',
      fromname: '石磊',
    },
    [letters.bossShare]: {
      title: '你那一份',
      content: '#倒下的时候你不在，按你打的伤害分了。<br/>我数过了，一件没少。',
      fromname: '军需处 阿满',
    },
    [letters.guildDissolved]: {
      title: '兵团解散了',
      content: '#的灯关了。大家收拾东西的时候问起过你。<br/>别的兵团还在喊人。',
      fromname: '小周',
    },
    [letters.guildExpelled]: {
      title: '换个地方吧',
      content: '#把你的名字从门边划掉了。<br/>墙还在，门也不止一扇。',
      fromname: '小周',
    },
    [letters.signIn]: {
      title: '你的签到奖励',
      content: '签满了，箱子还在柜台上。<br/>我给你留着，没让人碰。',
      fromname: '军需处 阿满',
    },
    [letters.levelRewards]: {
      title: '你的等级奖励',
      content: '十四天过完了，你练到的等级都记在门框上。<br/>没领的我装好了，一件没少。',
      fromname: '军需处 阿满',
    },
    [letters.vip]: {
      title: '老主顾的升级礼',
      content: '你的背包装不下了，VIP的升级礼先放我这儿。<br/>腾出地方再来拿。',
      fromname: '军需处 阿满',
    },
    [letters.purchase]: {
      title: '你买的东西',
      content: '箱子送到门口，门打不开，你的背包满了。<br/>东西在信里，先腾个地方。',
      fromname: '军需处 阿满',
    },
    [letters.parcel]: {
      title: '#到了',
      content: '今早五点落的伞，箱子没摔。#天的份，我数过了。<br/>伞布留给我，能补帐篷。',
      fromname: '军需处 阿满',
    },
    [letters.wishes]: {
      title: '许愿机收摊了',
      content: '它说完最后一句话才断的电。<br/>吐出来的东西我替你收着，每件都有来历。',
      fromname: '骆叔',
    },
    [letters.corps]: {
      title: '山上的灯笼',
      content: '第#天点过灯笼了，你在「#」那一档。<br/>该你的在信里。灯别灭，山还没到顶。',
      fromname: '沈锋',
    },
    [letters.appraisal]: {
      title: '毯子上的箱子',
      content: '你走得急，该你的箱子还在毯子上。<br/>我替你开了，不讲价。',
      fromname: '骆叔',
    },
    [letters.huntTickets]: {
      title: '剩下的探索券',
      content: '矿道封了，#张券没用上。<br/>我照矿上的老价收回来，不讲价。',
      fromname: '骆叔',
    },
    [letters.survey]: {
      title: '你的答案',
      content: '都抄进本子了，一个字没改！<br/>林雾说问卷要给谢礼，我问她要的。',
      fromname: '小周',
    },
    ...chapterLetters,
  },
} satisfies Rows;
