/*
 * Turns two grounds, each a bundle of people, first ids, maps and rewards, into bosses, instances
 * and drops. Each builder walks the same twelve numbers and adds n - 1 to a first id, and that is
 * how an instance finds its monster and its drop group. The level of a boss comes from its ground
 * alone, so monster, entry limit and loot agree on it.
 */
import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, borrowed } from './kit/bodies';
import { bossDrops } from './kit/bossDrops';
import { crews, victoryMaterials, victoryShare } from './kit/crews';
import { sharedBoss } from './kit/enemies';
import { stoneItem } from './kit/energyStones';
import { list } from './kit/list';

/** Somebody who waits on a map for squads; he says what he said at work. */
type Waiting = readonly [name: string, says: string, body: BodyName];

/**
 * Seven people fill twelve places, so the eighth boss is the first person again at a higher level.
 */
const apron: readonly Waiting[] = [
  ['门卫', '登记一下。', 'gatekeeper'],
  ['交警', '靠边停车。', 'trafficPolice'],
  ['裁判', '时间到。', 'referee'],
  ['厨师长', '趁热。', 'headCook'],
  ['牙医', '张嘴。', 'dentist'],
  ['邮差', '有你的信。', 'postman'],
  ['安检员', '包放上来。', 'inspector'],
];
/**
 * Three people and three series turn in step, so each person keeps to one series: the gardener is
 * boss 1, 4, 7 and 10.
 */
const garden: readonly Waiting[] = [
  ['花匠', '埋深一点。', 'gardener'],
  ['救生员', '不许下水。', 'lifeguard'],
  ['摄影师', '看这里，笑一个。', 'photographer'],
];

/** One kind of bosses that squads fight each other for: twelve, each some levels above the last. */
interface Ground {
  readonly people: readonly Waiting[];
  /** Ids of the first monster, instance and drop group. */
  readonly ids: { readonly monster: number; readonly copy: number; readonly drop: number };
  readonly level: (n: number) => number;
  readonly crew: (typeof crews)[keyof typeof crews];
  readonly fightMap: number;
  /** Where the bosses of a series stand. */
  readonly safeMap: (series: number) => number;
  readonly materials: readonly number[];
  /**
   * Left out for the jungle, whose drops are then built with undefined here.
   */
  readonly genes?: readonly number[];
}

const world: Ground = {
  people: apron,
  ids: { monster: 710001, copy: 220001, drop: 102001 },
  // Runs from 30 for the first boss to 118 for the twelfth.
  level: (n) => 22 + 8 * n,
  crew: crews.world,
  fightMap: 404302,
  // Series 1 to 3 give maps 404311 to 404313.
  safeMap: (series) => 404310 + series,
  materials: victoryMaterials.world,
  genes: [1001, 1002],
};

const jungle: Ground = {
  people: garden,
  ids: { monster: 740001, copy: 221001, drop: 102013 },
  // Runs from 46 to 112.
  level: (n) => 40 + 6 * n,
  crew: crews.jungle,
  fightMap: 404303,
  // All three series share one map, so the series is ignored.
  safeMap: () => 404321,
  materials: [...victoryMaterials.jungle, stoneItem(1, 1, 4)],
};

/**
 * Twelve is also the room between the drop ids: the world uses 102001 to 102012 and the jungle
 * starts at 102013. A thirteenth boss would let jungle drops overwrite a world one.
 */
const numbers = Array.from({ length: 12 }, (_, i) => i + 1);
/** The three series take the bosses in turn. */
const seriesOf = (n: number): number => ((n - 1) % 3) + 1;
/**
 * The remainder keeps the index in range, so the fallback only answers the type checker while
 * people isn't empty.
 */
const whoIs = ({ people }: Ground, n: number): Waiting =>
  people[(n - 1) % people.length] ?? ['', '', 'walker'];

const monsters = (ground: Ground): { [id: number]: Written<'cfg_monster'> } =>
  Object.fromEntries(
    numbers.map((n) => {
      const [monstername, says, body] = whoIs(ground, n);
      const lv = ground.level(n);
      const row = {
        monstername,
        monstertype: 3,
        ...borrowed(body),
        lv,
        desc: `「${says}」`,
        mon_attribute: sharedBoss(lv, ground.crew),
        show_blood: 5,
      };
      return [ground.ids.monster + n - 1, row];
    }),
  );

const copies = (ground: Ground): { [id: number]: Written<'cfg_instanceBossWorld'> } =>
  Object.fromEntries(
    numbers.map((n) => [
      ground.ids.copy + n - 1,
      {
        name: whoIs(ground, n)[0],
        sort: seriesOf(n),
        boss_id: [ground.ids.monster + n - 1],
        map_boss_id: ground.fightMap,
        map_safety_id: ground.safeMap(seriesOf(n)),
        blood_num: 5,
        // who runs ahead alone doesn't pull his squad along
        lvl_limit: [n === 1 ? 1 : 3, ground.level(n)],
        award: [ground.ids.drop + n - 1],
        attribute: list([2, 12003, 500], [4, 12003, 1000]),
      },
    ]),
  );

const drops = (ground: Ground): { [id: number]: Written<'cfg_drop'> } =>
  Object.fromEntries(
    numbers.map((n) => [
      ground.ids.drop + n - 1,
      bossDrops(
        ground.level(n),
        ground.materials.map((item) => [item, victoryShare.shared] as const),
        ground.genes,
      ),
    ]),
  );

export default {
  cfg_monster: { ...monsters(world), ...monsters(jungle) },
  cfg_instanceBossWorld: copies(world),
  cfg_instanceBossRadiation: Object.fromEntries(
    Object.entries(copies(jungle)).map(([id, copy]) => [id, { ...copy, radiation_add: 45 }]),
  ),
  cfg_drop: { ...drops(world), ...drops(jungle) },
} satisfies Rows;
