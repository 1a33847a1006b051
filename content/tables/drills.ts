import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, borrowed } from './kit/bodies';
import { drillOf, drillRanks } from './kit/drills';
import type { Weight } from './kit/enemies';
import { gold } from './kit/goods';
import { coins } from './kit/growth';
import { list } from './kit/list';
import { stageEnemy } from './kit/stages';

/** How the end shows: as that of a task. */
const asTask = 1;
/** Where the outposts train. */
const ground = 403108;

/**
 * The instructor's machines, by what they weigh in the fight. The first two kinds stand before the others: more than
 * three of them wouldn't fit into the picture.
 */
const machines: readonly (readonly [Weight, name: string, body: BodyName, count: number])[] = [
  ['elite', '训练搬运机', 'loader', 2],
  ['hound', '训练清扫机', 'sweeper', 1],
  ['walker', '训练哨戒机', 'sentry', 3],
];
const machineId = (rank: number, place: number): number => 790_000 + 100 * rank + place + 1;

/** The stage with such a crowd that leaders on the last step of a rank have long behind them. */
const stageFor = (rank: number): number => 2 * Math.floor((10 * rank - 8) / 1.5) + 1;

const machineRow = (rank: number, [weight, monstername, body]: (typeof machines)[number]) =>
  ({
    monstername,
    monstertype: weight === 'elite' ? 2 : 1,
    ...borrowed(body),
    lv: 10 * rank,
    mon_attribute: stageEnemy(weight, stageFor(rank)),
  }) satisfies Written<'cfg_monster'>;

/** Fights that promotions ask for. */
export default {
  cfg_monster: Object.fromEntries(
    drillRanks.flatMap((rank) =>
      machines.map((machine, place) => [machineId(rank, place), machineRow(rank, machine)]),
    ),
  ),
  cfg_instanceMission: Object.fromEntries(
    drillRanks.map((rank) => [
      drillOf(rank),
      {
        monster: machines.map(([, , , count], place): [number, number] => [machineId(rank, place), count]),
        map_id: ground,
        view: asTask,
        gold_award: list<[number, number]>([gold, coins(30, 10 * rank)]),
      },
    ]),
  ),
} satisfies Rows;
