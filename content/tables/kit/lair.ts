import { type BodyName, borrowed } from './bodies';
import { crystals, manuals, masterTape, rods, shards, strongPheromone, tapes } from './goods';
import { aDay } from './growth';

/** A stretch of ten floors: who waits there, what they do, and what lies at its end. */
interface Stretch {
  readonly name: string;
  /** Whom the page shows, and what he does. */
  readonly elite: readonly [name: string, body: BodyName, does: string];
  readonly crowd: readonly [name: string, body: BodyName];
  readonly boss: readonly [name: string, body: BodyName, does: string, says: string];
  readonly find: number;
}

export const stretches: readonly Stretch[] = [
  {
    name: '检票口',
    elite: ['腐化保安', 'security', '举盾逼近，逐个查票'],
    crowd: ['游尸', 'walker'],
    boss: ['检票员', 'gateAgent', '没票的一律拦下', '票呢？'],
    find: masterTape,
  },
  {
    name: '站台',
    elite: ['腐化送水工', 'carrier', '抡起水桶就砸'],
    crowd: ['游尸', 'walker'],
    boss: ['站务员', 'shiftLeader', '吹哨，往黄线后面赶人', '请站在黄线以内。'],
    find: crystals,
  },
  {
    name: '隧道',
    elite: ['腐化搬运工', 'porter', '扛着枕木走过来'],
    crowd: ['变异鼠', 'rat'],
    boss: ['巡道工', 'lineman', '一锤一锤听铁轨的声音', '这根是好的。'],
    find: manuals,
  },
  {
    name: '泵房',
    elite: ['清扫机', 'sweeper', '把脚下的东西都扫走'],
    crowd: ['变异蟹', 'crab'],
    boss: ['水泵工', 'boilerMan', '喷你一身滚烫的蒸汽', '水位正常。'],
    find: rods,
  },
  {
    name: '车辆段',
    elite: ['焊接机', 'welder', '见缝就焊'],
    crowd: ['腐化巡逻兵', 'patrol'],
    boss: ['检修工', 'repairman', '拧紧一切会动的东西', '明早六点发车。'],
    find: strongPheromone,
  },
  {
    name: '终点站',
    elite: ['搬运机', 'loader', '铲起来，放下去'],
    crowd: ['腐化巡逻兵', 'patrol'],
    boss: ['末班车司机', 'driver', '不等人', '下一站……没有下一站。'],
    find: shards,
  },
];

export const bodyOf = ([, body]: readonly [string, BodyName, ...string[]]) => borrowed(body);

/** Hero level for which a floor is made. */
export const floorLevel = (floor: number) => 58 + floor;

/** Of a keen day's material a floor brings this share of tapes, and of each find behind the squad. */
const [share, found] = [1 / 8, 1 / 100];

/** What a floor leaves, by the number of stretches that are cleared. */
export const lairReward = (cleared: number): [item: number, amount: number][] => [
  [tapes, Math.round((aDay[tapes] ?? 0) * share)],
  ...stretches
    .slice(0, cleared)
    .map(({ find }): [number, number] => [find, Math.max(1, Math.round((aDay[find] ?? 0) * found))]),
];
