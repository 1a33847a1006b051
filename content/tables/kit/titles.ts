import { Deed } from '#src/Its/Deed';
import { days } from './growth';
import { regions } from './road/regions';
import { stageName } from './road/stageName';
import { round } from './round';
import { lastStageAt, stageId } from './stages';

/** What earns a title; only the server counts it. */
interface TitleGoal {
  readonly deed: Deed;
  readonly of?: number;
  readonly count: number;
  /** Done within one day, for a title that lasts for a time. */
  readonly daily?: boolean;
}

export interface Title {
  /** Row of `cfg_title`. */
  readonly id: number;
  /** Category: 1 events, 2 the guild, 3 places, 4 deeds. */
  readonly type: number;
  readonly name: string;
  /** Hero level from which it can be earned. */
  readonly level: number;
  readonly goal: TitleGoal;
  /** The goal in words. */
  readonly says: string;
}

/** Days for which the title of an event lasts. */
export const eventDays = 30;

type Plan = Pick<Title, 'name' | 'goal' | 'says'>;

/** `count` is what a keen player has done by the title's level; `says` has a "#" in its place. */
const plan = (name: string, deed: Deed, count: number, says: string): Plan => ({
  name,
  goal: { deed, count: round(count) },
  says: says.replace('#', String(round(count))),
});

/** Something that fills a day. */
function event(name: string, deed: Deed, count: number, says: string): Plan {
  const { goal, ...words } = plan(`${name}见证者`, deed, count, `一天内${says}`);
  return { ...words, goal: { ...goal, daily: true } };
}

const guild = (name: string, deed: Deed, count: number, says: string): Plan =>
  plan(`兵团${name}`, deed, count, says);

/** The region that a player of the level has behind him; he is more at home there from title to title. */
function place(level: number, rank: string): Plan {
  const stage = lastStageAt(level);
  return {
    name: `${regions[stage / 10 - 1]?.name}${rank}`,
    goal: { deed: Deed.winStage, of: stageId(stage), count: 1 },
    says: `攻占${stageName(stage)}`,
  };
}

const firstLevel = 15;
const gap = 4;
/** Categories in the order in which their titles take turns. */
const turns = [4, 3, 1, 2];
const levelOf = (type: number, place: number) =>
  firstLevel + gap * (turns.length * place + turns.indexOf(type));
/** Keen days until the n-th deed. */
const dayOf = (n: number) => days(levelOf(4, n));

const plans: Readonly<Record<number, readonly Plan[]>> = {
  1: [
    event('夜袭', Deed.kill, 1000, '击败#只怪物'),
    event('大扫除', Deed.melt, 60, '回收#件装备'),
    event('检修日', Deed.craft, 100, '合成#件物品'),
    event('加练日', Deed.quickBattle, 2, '速战训练#次'),
    event('许愿机', Deed.wish, 10, '许愿#次'),
    event('摇钱树', Deed.shakeTree, 2, '摇#次摇钱树'),
  ],
  2: [
    guild('添柴人', Deed.donate, 10, '向兵团捐献#次'),
    guild('掌勺人', Deed.helpMember, 20, '帮助成员#次'),
    guild('跑腿人', Deed.finishBounty, 30, '完成#个悬赏任务'),
    guild('守夜人', Deed.helpMember, 100, '帮助成员#次'),
    guild('敲钟人', Deed.finishBounty, 150, '完成#个悬赏任务'),
    guild('开门人', Deed.donate, 200, '向兵团捐献#次'),
  ],
  3: ['常客', '常客', '清道夫', '清道夫', '守灯人', '守灯人'].map((rank, n) => place(levelOf(3, n), rank)),
  4: [
    plan('先开枪的人', Deed.kill, 4 * firstLevel, '累计击败#只怪物'),
    plan('拧紧螺丝的人', Deed.strengthen, 15 * levelOf(4, 1), '累计强化#次装备'),
    plan('清空背包的人', Deed.melt, 120 * dayOf(2), '累计回收#件装备'),
    plan('不肯下课的人', Deed.raiseTalent, 10 * (levelOf(4, 3) - 17), '天赋累计加点#次'),
    plan('天天签到的人', Deed.signIn, dayOf(4), '累计签到#天'),
    plan('最后上车的人', Deed.kill, 1800 * dayOf(5), '累计击败#只怪物'),
  ],
};

/** All titles; each category in the order in which they are due. */
export const titles: readonly Title[] = Object.entries(plans).flatMap(([type, list]) =>
  list.map((title, n) => ({
    ...title,
    id: 100 * Number(type) + n + 1,
    type: Number(type),
    level: levelOf(Number(type), n),
  })),
);
