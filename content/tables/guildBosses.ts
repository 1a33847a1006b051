import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, bodies, borrowed } from './kit/bodies';
import { blade } from './kit/bossDrops';
import { crews } from './kit/crews';
import { sharedBoss } from './kit/enemies';
import { stoneItem } from './kit/energyStones';
import { contribution, crystals, gold, samples } from './kit/goods';
import { coins, gearItem, opensAt, tierOf } from './kit/growth';
import { list } from './kit/list';
import { pack } from './kit/offers';

/** Who still works at that hour, and says what he always said. */
interface Shift {
  readonly body: BodyName;
  readonly says: string;
  readonly lv: number;
  /** When he begins. */
  readonly hour: string;
  readonly map: number;
  /** Contribution for everybody who has fought; all three bring a day's. */
  readonly thanks: number;
}

const shifts: readonly Shift[] = [
  { body: 'nightNurse', says: '躺下，不疼。', lv: 35, hour: '12:30', map: 404303, thanks: 100 },
  { body: 'announcer', says: '现在播送寻人启事。', lv: 55, hour: '20:00', map: 404301, thanks: 130 },
  { body: 'drivingInstructor', says: '踩刹车。', lv: 75, hour: '21:30', map: 404302, thanks: 170 },
];

const [firstMonster, firstDrop] = [730001, 1131];
/** Drop groups of a boss, in their order: for everybody, for the three best guilds, for the last hit. */
const groups = 5;
const dropOf = (boss: number, group: number): number => firstDrop + groups * boss + group;

/** What each group of a boss holds. */
const fallsOf = ({ lv, thanks }: Shift): Written<'cfg_drop'>['show_item'][] => [
  [
    [contribution, thanks],
    ...(lv < opensAt('stones') ? [] : list<[number, number]>([stoneItem(1, 1, 4), 1])),
    [gearItem(tierOf(lv), 5, blade), 1],
  ],
  list([gold, coins(60, lv)], pack(crystals, 6)),
  list([gold, coins(45, lv)], pack(crystals, 4)),
  list([gold, coins(30, lv)], pack(crystals, 2)),
  list([gold, coins(60, lv)], pack(samples, 6)),
];

export default {
  cfg_monster: Object.fromEntries(
    shifts.map(({ body, says, lv }, i): [number, Written<'cfg_monster'>] => [
      firstMonster + i,
      {
        monstername: bodies[body].name,
        monstertype: 3,
        ...borrowed(body),
        lv,
        desc: `「${says}」`,
        mon_attribute: sharedBoss(lv, crews.guild),
        show_isable: 1,
        show_blood: 5,
      },
    ]),
  ),

  cfg_instanceBossSect: Object.fromEntries(
    shifts.map(({ body, lv, hour, map }, i): [number, Written<'cfg_instanceBossSect'>] => [
      i + 1,
      {
        boss_name: `${lv}级·${bodies[body].name}`,
        boss_id: [[firstMonster + i, 1]],
        map_id: map,
        intance_type: 12,
        resurrection: hour,
        join_award: [dropOf(i, 0)],
        rank_award: [1, 2, 3].map((rank) => [rank, dropOf(i, rank)]),
        kill_award: [dropOf(i, 4)],
      },
    ]),
  ),

  cfg_drop: Object.fromEntries(
    shifts.flatMap((shift, i) =>
      fallsOf(shift).map((show_item, group): [number, Written<'cfg_drop'>] => [
        dropOf(i, group),
        { show_item },
      ]),
    ),
  ),
} satisfies Rows;
