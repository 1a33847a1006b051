/** The hours of a day in which somebody plays; after midnight they go on counting. */
const hours = { m: [7, 9], n: [12, 14], e: [19, 23], l: [22, 26], d: [7, 26] } as const;

/** What somebody does in the chat: asks, answers, jokes, shows finds, recruits, greets, or only reads. */
export type Voice = 'q' | 'a' | 'j' | 's' | 'r' | 'g' | '-';

/** Guilds by their letters. */
export const guilds = { A: '晨星营', B: '铁锚会', C: '荒原邮局', D: '种子库', E: '夜行者' } as const;

/** One of the people who live on every game server. */
export interface Character {
  readonly name: string;
  /** Classes of his heroes, the leader's first. */
  readonly classes: readonly number[];
  /** Level on the first day of his server. */
  readonly level: number;
  /** How much he plays, in percent of a keen player. */
  readonly pace: number;
  readonly guild: string | undefined;
  readonly hours: readonly [from: number, to: number];
  readonly voice: Voice;
}

type Line = readonly [
  name: string,
  classes: string,
  level: number,
  pace: number,
  guild: keyof typeof guilds | '-',
  hours: keyof typeof hours,
  voice: Voice,
];

const lines: readonly Line[] = [
  ['阿灰', '15234', 3, 2, '-', 'e', 'q'],
  ['三号井', '25134', 5, 30, 'D', 'n', 'q'],
  ['半截烟', '41523', 7, 5, '-', 'l', 'j'],
  ['小满', '53124', 9, 60, 'D', 'e', 'g'],
  ['罐头', '12534', 11, 40, 'D', 'm', 'q'],
  ['迟到专家', '24513', 12, 90, 'D', 'l', 'j'],
  ['走丢的猫', '35124', 14, 10, '-', 'n', '-'],
  ['南风', '51234', 15, 70, 'D', 'e', 'a'],
  ['锈钉', '14235', 16, 50, 'C', 'd', '-'],
  ['不吃香菜', '25134', 18, 30, 'D', 'n', 'j'],
  ['夜班车', '41523', 19, 100, 'E', 'l', 'g'],
  ['豆豆', '35214', 21, 60, 'D', 'e', 'q'],
  ['老槐', '15342', 22, 20, 'C', 'm', 'a'],
  ['断线风筝', '52413', 24, 80, 'C', 'e', 's'],
  ['汽水', '21453', 25, 50, 'E', 'n', 'j'],
  ['火柴盒', '15234', 27, 90, 'C', 'd', 'r'],
  ['修表匠', '43512', 28, 40, 'C', 'm', 'a'],
  ['空弹壳', '51423', 30, 5, '-', 'l', '-'],
  ['月台', '32154', 31, 70, 'E', 'e', 'g'],
  ['白塔', '15243', 33, 100, 'C', 'e', 's'],
  ['麦芽糖', '25134', 35, 30, 'E', 'n', 'q'],
  ['石榴', '51342', 36, 60, 'C', 'e', 's'],
  ['蓝胶带', '41523', 38, 90, 'B', 'd', 'a'],
  ['纸灯笼', '35142', 40, 40, 'E', 'l', 'g'],
  ['电台迷', '12534', 42, 80, 'B', 'm', 'r'],
  ['老鹿', '53124', 44, 20, 'B', 'm', 'a'],
  ['七号信箱', '21453', 46, 60, 'C', 'n', '-'],
  ['长庚', '14253', 48, 100, 'B', 'e', 's'],
  ['铁皮青蛙', '45213', 50, 50, 'E', 'l', 'j'],
  ['雨衣', '52431', 52, 70, 'B', 'e', '-'],
  ['黑咖啡', '31524', 55, 90, 'A', 'm', 'a'],
  ['沉船', '15432', 57, 30, 'B', 'l', '-'],
  ['北纬四十', '24513', 60, 80, 'A', 'd', 's'],
  ['远山', '51234', 62, 60, 'A', 'e', 'g'],
  ['无雪', '13542', 65, 100, 'A', 'l', '-'],
  ['钝刀', '42135', 67, 50, 'B', 'n', 'j'],
  ['守灯人', '15324', 70, 90, 'A', 'e', 'a'],
  ['盐湖', '53412', 73, 70, 'A', 'm', '-'],
  ['第九层', '25143', 76, 110, 'A', 'e', 's'],
  ['归零', '14532', 80, 100, 'A', 'd', 'r'],
];

/** Everybody who lives on every game server. */
export const cast: readonly Character[] = lines.map(([name, classes, level, pace, guild, time, voice]) => ({
  name,
  classes: Array.from(classes, Number),
  level,
  pace,
  guild: guild === '-' ? undefined : guilds[guild],
  hours: hours[time],
  voice,
}));
