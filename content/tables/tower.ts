import { towerFloors } from '#src/Const/towerFloors';
import type { Rows, Written } from '#src/Its/tables';
import { borrowed } from './kit/bodies';
import { highestLevel } from './kit/promotion';
import { join } from './kit/series';
import { floorExperience, isLift, tiers, topReward, towerEnemy } from './kit/tower';

/** Ids of a tier's rows begin here; the floor of rewards is its last. */
const first = (tier: number) => 230000 + 100 * tier;
const monsterOf = (tier: number, floor: number) => 770000 + 100 * tier + floor;
/** Map of the high-rise. */
const map = 403107;
/** Those of the floor of rewards keep coming. */
const crowd = 12;

const rows = tiers.flatMap((level, i) => {
  const tier = i + 1;
  return Array.from({ length: towerFloors + 1 }, (_, index) => {
    const floor = index + 1;
    const isReward = floor > towerFloors;
    const { mon_attribute, count } = towerEnemy(level, isReward ? 1 : floor);
    const many = isReward ? crowd : count;
    const monster: Written<'cfg_monster'> = {
      monstername: isLift(floor) ? (floor % 12 === 0 ? '清洁工' : '电梯员') : '游尸',
      monstertype: isLift(floor) ? 2 : 1,
      ...borrowed(isLift(floor) ? (floor % 12 === 0 ? 'cleaner' : 'liftOperator') : 'walker'),
      lv: level + 20,
      mon_attribute,
      monsterexp: floorExperience(level, many),
    };
    const row: Written<'cfg_instanceTower'> = {
      instance_tier: tier,
      instance_lv: floor,
      lv_type: isReward ? 2 : 1,
      open_lv: [i === 0 ? 1 : 3, level],
      close_lv: tiers[i + 1] ? [3, tiers[i + 1] ?? 0] : [1, highestLevel + 1],
      challenge_time: 60,
      map_afk: map,
      afk_monster: [[monsterOf(tier, floor), many]],
      item_show: floor === 1 ? topReward : [],
    };
    return { monsters: { [monsterOf(tier, floor)]: monster }, copies: { [first(tier) + floor]: row } };
  });
});

/** The high-rise whose lift only goes up. */
export default {
  cfg_monster: join(rows.map(({ monsters }) => monsters)),
  cfg_instanceTower: join(rows.map(({ copies }) => copies)),
} satisfies Rows;
