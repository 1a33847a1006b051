import { firstLairFloor, lairStretch } from '#src/Const/lairFloors';
import type { Rows, Written } from '#src/Its/tables';
import { attackRate, hpRate } from './kit/attributes';
import { enemy } from './kit/enemies';
import { diamonds } from './kit/goods';
import { minute, strength } from './kit/growth';
import { bodyOf, floorLevel, lairReward, stretches } from './kit/lair';
import { list } from './kit/list';
import { join } from './kit/series';
import { passiveSkill, skillIcon } from './kit/skills';

const monsterOf = (floor: number) => 780000 + 10 * floor;
const dropOf = (floor: number) => 103000 + floor;
/** The tunnel below the outposts. */
const map = 403107;

/** What has changed on each fifth floor, and on each tenth: for them, and for the squad. */
const changes = { fifth: [1951, 1953], tenth: [1952, 1954] } as const;
const [hard, wild] = [1.3, 1.2];

const mutation = (name: string, desc: string, rate: number, value: number): Written<'cfg_skillV2'> => ({
  ...passiveSkill,
  name,
  icon: skillIcon('gene_sync'),
  desc,
  cd: 0,
  permanent_attribute: [[rate, value]],
});

/** What stands at a floor has grown like a stage of its level for five heroes. */
function monstersOf(floor: number, place: number): { [id: number]: Written<'cfg_monster'> } {
  const level = floorLevel(floor);
  const { elite, crowd, boss } = stretches[Math.ceil(floor / lairStretch) - 1] ?? stretches[0] ?? {};
  if (!elite || !crowd || !boss) return {};
  const isEnd = place === lairStretch;
  const k = (isEnd ? 1.5 : 2.5) * (place === 5 ? hard : 1);
  const blows = Math.sqrt(isEnd ? 1.5 : 2.5) * (isEnd ? wild : 1);
  const more = isEnd ? 1.38 : 1.28;
  const monsterexp = Math.round(minute(level));
  const common = { lv: level, monsterexp };
  const id = monsterOf(floor);
  return {
    [id]: isEnd
      ? {
          ...common,
          ...bodyOf(boss),
          monstername: boss[0],
          monstertype: 3,
          desc: `「${boss[3]}」`,
          show_blood: 3,
          mon_attribute: enemy('boss', level, k, blows, more),
        }
      : {
          ...common,
          ...bodyOf(elite),
          monstername: elite[0],
          monstertype: 2,
          mon_attribute: enemy('elite', level, k, blows, more),
        },
    [id + 1]: {
      ...common,
      ...bodyOf(crowd),
      monstername: crowd[0],
      monstertype: 1,
      mon_attribute: enemy('walker', level, k, blows, more),
    },
  };
}

const floors = stretches.flatMap(({ name, elite, boss, find }, i) =>
  Array.from({ length: lairStretch }, (_, index) => {
    const place = index + 1;
    const floor = lairStretch * i + place;
    const isEnd = place === lairStretch;
    const id = monsterOf(floor);
    const change = place === 5 ? changes.fifth : isEnd ? changes.tenth : undefined;
    const row: Written<'cfg_instanceZombie'> = {
      name,
      instance_lv: place,
      afk_monster: isEnd ? list([id, 1], [id + 1, 3]) : list([id, 2], [id + 1, 4]),
      map_afk: map,
      challenge_time: 60,
      award_drop_id: [dropOf(floor)],
      ...(isEnd && { item_unlock: find }),
      ...(change && { variation: 1, mon_variation: [change[0]], player_variation: [change[1]] }),
      ...(floor > 1 && { mop_able: 1 }),
      mop_times: [[0, 5]],
      mop_cost: list([diamonds, 0], [diamonds, 0], [diamonds, 20], [diamonds, 40], [diamonds, 60]),
      auto_challenge: 1,
      level: `${floorLevel(floor)}级`,
      skill: isEnd ? boss[2] : elite[2],
      fight: String(Math.round(5 * strength(floorLevel(floor)))),
    };
    return {
      monsters: monstersOf(floor, place),
      copies: { [firstLairFloor + floor - 1]: row },
      drops: { [dropOf(floor)]: { show_item: lairReward(i) } },
    };
  }),
);

/** The line below the outposts, one station after the other. */
export default {
  cfg_monster: join(floors.map(({ monsters }) => monsters)),
  cfg_instanceZombie: join(floors.map(({ copies }) => copies)),
  cfg_drop: join(floors.map(({ drops }) => drops)),
  cfg_skillV2: {
    1951: mutation('硬壳', '长了一层硬壳，生命提高30%。', hpRate, 3000),
    1952: mutation('狂躁', '见谁咬谁，攻击提高20%。', attackRate, 2000),
    1953: mutation('手热', '越打越顺手，攻击提高20%。', attackRate, 2000),
    1954: mutation('憋着气', '出站以前都不松这口气，生命提高30%。', hpRate, 3000),
  },
} satisfies Rows;
