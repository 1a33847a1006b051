import { Deed } from '#src/Its/Deed';
import { stoneItem } from './energyStones';
import { drills, gears, jungleTicket, manuals, passes, reagents, rods, serum, shards, tapes } from './goods';
import { guides } from './guidance';

/** The first step of something that has just opened, as a task of the main chain. */
export interface Opening {
  /** Its task, for good: above that of the last stage before it, 311000 + 10 for each, and below the next. */
  readonly id: number;
  /** Hero level at which it opens. */
  readonly level: number;
  readonly mis_name: string;
  readonly mis_goal: string;
  readonly deed: Deed;
  /** The one thing to do it to, where there are several. */
  readonly of?: number;
  readonly count: number;
  /** Where it is done; a tap on the task leads there. */
  readonly view?: number;
  /** Leads there step by step the first time. */
  readonly guide?: number;
  /** Material for that step. */
  readonly award_item?: [item: number, amount: number][];
  readonly award_gene?: [gene: number, level: number, star: number, classId: number][];
}

/** A gene that anybody can carry and raise. */
const geneOf = (kind: number): Pick<Opening, 'award_gene'> => ({ award_gene: [[kind, 1, 1, 0]] });

/** Each feature adds its own line when it opens. */
export const openings: readonly Opening[] = [
  {
    id: 311043,
    level: 4,
    mis_name: '拧紧螺丝',
    mis_goal: '强化1次装备',
    deed: Deed.strengthen,
    count: 1,
    view: 392001,
    guide: guides.strengthen,
  },
  {
    id: 311063,
    level: 6,
    mis_name: '清理旧货',
    mis_goal: '回收3件装备',
    deed: Deed.melt,
    count: 3,
    view: 390501,
  },
  {
    id: 311073,
    level: 7,
    mis_name: '石磊的清单',
    mis_goal: '领取1个日常任务的奖励',
    deed: Deed.claimDailyTask,
    count: 1,
    view: 391002,
  },
  {
    id: 311093,
    level: 9,
    mis_name: '战队点名',
    mis_goal: '领取1个战队任务的奖励',
    deed: Deed.claimSquadTask,
    count: 1,
    view: 391302,
  },
  {
    id: 311103,
    level: 10,
    mis_name: '换新肩章',
    mis_goal: '晋升1次',
    deed: Deed.promote,
    count: 1,
    view: 391301,
    guide: guides.promote,
  },
  {
    id: 311113,
    level: 11,
    mis_name: '白芷的体检',
    mis_goal: '角色达到11级',
    deed: Deed.level,
    count: 11,
    ...geneOf(1001),
  },
  {
    id: 311116,
    level: 11,
    mis_name: '打一针',
    mis_goal: '注射1个基因',
    deed: Deed.injectGene,
    count: 1,
    view: 390301,
    ...geneOf(1004),
  },
  {
    id: 311123,
    level: 12,
    mis_name: '排队打针',
    mis_goal: '注射2个基因',
    deed: Deed.injectGene,
    count: 2,
    view: 390301,
    ...geneOf(1002),
  },
  {
    id: 311126,
    level: 12,
    mis_name: '它点名见你',
    mis_goal: '挑战1次个人首领',
    deed: Deed.enter,
    of: 3,
    count: 1,
    view: 391102,
    award_item: passes.map((pass) => [pass, 1]),
  },
  {
    id: 311153,
    level: 15,
    mis_name: '挂上称号',
    mis_goal: '显示1个称号',
    deed: Deed.showTitle,
    count: 1,
    view: 392007,
  },
  {
    id: 311173,
    level: 16,
    mis_name: '进模拟器',
    mis_goal: '快速战斗1次',
    deed: Deed.quickBattle,
    count: 1,
    view: 391401,
  },
  {
    id: 311183,
    level: 17,
    mis_name: '小周的本子',
    mis_goal: '领取1个成就的奖励',
    deed: Deed.claimAchievement,
    count: 1,
    view: 392701,
  },
  {
    id: 311186,
    level: 17,
    mis_name: '石磊的课',
    mis_goal: '天赋加点1次',
    deed: Deed.raiseTalent,
    count: 1,
    view: 400601,
    guide: guides.talents,
  },
  {
    id: 311203,
    level: 18,
    mis_name: '饭前活动',
    mis_goal: '在竞技场打1场',
    deed: Deed.enter,
    of: 101,
    count: 1,
    view: 392601,
  },
  {
    id: 311213,
    level: 19,
    mis_name: '喂饱它',
    mis_goal: '进化基因10级',
    deed: Deed.raiseGene,
    count: 10,
    view: 390303,
    ...geneOf(1005),
  },
  {
    id: 311223,
    level: 20,
    mis_name: '今晚都别睡',
    mis_goal: '守1次异种侵袭',
    deed: Deed.enter,
    of: 13,
    count: 1,
    view: 391804,
  },
  {
    id: 311253,
    level: 22,
    mis_name: '电梯只往上',
    mis_goal: '挑战1次变种危楼',
    deed: Deed.enter,
    of: 1,
    count: 1,
    view: 391802,
  },
  {
    id: 311283,
    level: 24,
    mis_name: '排好队形',
    mis_goal: '升级1次战术',
    deed: Deed.raiseTactics,
    count: 1,
    view: 400401,
    guide: guides.tactics,
    award_item: [[manuals, 1]],
  },
  {
    id: 311313,
    level: 26,
    mis_name: '卷起袖子',
    mis_goal: '使用1支试剂',
    deed: Deed.useReagent,
    count: 1,
    view: 392005,
    award_item: reagents.map((reagent) => [reagent, 1]),
  },
  {
    id: 311373,
    level: 30,
    mis_name: '叫上所有人',
    mis_goal: '参加1次世界首领战',
    deed: Deed.enter,
    of: 2,
    count: 1,
    view: 391101,
  },
  {
    id: 311433,
    level: 34,
    mis_name: '再喂一轮',
    mis_goal: '进化基因60级',
    deed: Deed.raiseGene,
    count: 60,
    view: 390303,
    ...geneOf(1006),
  },
  {
    id: 311463,
    level: 36,
    mis_name: '抽一管血',
    mis_goal: '升级1次血脉',
    deed: Deed.raiseBloodline,
    count: 1,
    view: 392004,
    award_item: [[serum, 1]],
  },
  {
    id: 311543,
    level: 41,
    mis_name: '漏风的地方',
    mis_goal: '升阶1次套装',
    deed: Deed.raiseSuit,
    count: 1,
    view: 392002,
    award_item: [[gears, 1]],
  },
  {
    id: 311583,
    level: 44,
    mis_name: '它在响',
    mis_goal: '角色达到44级',
    deed: Deed.level,
    count: 44,
    award_item: [
      [stoneItem(1, 1, 3), 1],
      [shards, 10],
    ],
  },
  {
    id: 311586,
    level: 44,
    mis_name: '再响一点',
    mis_goal: '强化1次能量石',
    deed: Deed.raiseStone,
    count: 1,
    view: 392011,
    award_item: [[drills, 1]],
  },
  {
    id: 311613,
    level: 46,
    mis_name: '别摸叶子',
    mis_goal: '在辐射丛林挑战1位首领',
    deed: Deed.enter,
    of: 7,
    count: 1,
    view: 391103,
    award_item: [[jungleTicket, 1]],
  },
  {
    id: 311653,
    level: 49,
    mis_name: '老铁的两天',
    mis_goal: '精炼1次装甲',
    deed: Deed.refineArmour,
    count: 1,
    view: 390403,
    award_item: [[rods, 5]],
  },
  {
    id: 311823,
    level: 60,
    mis_name: '地铁下面有灯',
    mis_goal: '挑战1次丧尸巢穴',
    deed: Deed.enter,
    of: 14,
    count: 1,
    view: 392010,
  },
  {
    id: 312083,
    level: 78,
    mis_name: '谁在说话',
    mis_goal: '升级1次魂械',
    deed: Deed.raiseSoulMachine,
    count: 1,
    view: 400901,
    award_item: [[tapes, 1]],
  },
];

/**
 * Level of the road at which an opening has its task. From the second chapter on leaders may be a tenth behind the road,
 * and a task that can't be done yet would hold up all that follow.
 */
export const dueAt = ({ level }: Opening): number => (level > 15 ? level / 0.9 : level);

/** The task of a stage, for good; the way home comes before the fourth. */
export const taskOf = (stage: number): number => (stage > 3 ? 311000 + 10 * stage : 310001 + stage);
