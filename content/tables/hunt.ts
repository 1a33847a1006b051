import type { Rows, Written } from '#src/Its/tables';
import { type BodyName, borrowed } from './kit/bodies';
import { enemy } from './kit/enemies';
import {
  alloy,
  crystals,
  diamonds,
  drills,
  fuel,
  gears,
  manuals,
  refitParts,
  samples,
  serum,
} from './kit/goods';
import { list } from './kit/list';
import { pack } from './kit/offers';
import { join } from './kit/series';

/** Who has stayed in each cave, deeper and deeper, and which material lies there most. */
const guards: readonly (readonly [name: string, body: BodyName, says: string, find: number])[] = [
  ['拣石工', 'stonePicker', '这块不要，那块也不要。', alloy],
  ['推车工', 'towDriver', '让一让，矿车不等人。', manuals],
  ['测氧员', 'oxygenChecker', '别划火柴。', samples],
  ['灯房师傅', 'dutyElectrician', '灯都在架上，人呢？', gears],
  ['打饭师傅', 'canteenCook', '今天有肉。', serum],
  ['爆破员', 'blaster', '退后，三，二……', crystals],
  ['摄影师', 'photographer', '看这里，笑一个。', gears],
  ['钻探工', 'driller', '再下去一米。', drills],
  ['绞车工', 'craneDriver', '慢点放，绳子老了。', fuel],
  ['敲钟人', 'bellRinger', '下班了，都上来。', refitParts],
  ['标尺员', 'rodMan', '这条缝，昨天还没有。', serum],
  ['值班矿长', 'shiftLeader', '点过名了，一个都没少。', crystals],
];

/** The quarry where the miners went in, and the crater where some have come out. */
const grounds = [403108, 404301];
const monsterOf = (cave: number) => 790000 + cave;
const dropOf = (cave: number) => 104000 + cave;

const caves = guards.map(([monstername, body, says, find], i) => {
  const cave = i + 1;
  const lv = 16 + 6 * cave;
  const heroes = lv < 35 ? 4 : 5;
  const weight = 0.54 * heroes - 0.15;
  // levels say less and less about how strong a squad is
  const more = 1.19 + 0.006 * cave;
  const monster: Written<'cfg_monster'> = {
    monstername,
    monstertype: 3,
    ...borrowed(body),
    desc: `「${says}」`,
    lv,
    show_blood: 4,
    mon_attribute: enemy('boss', lv, weight, Math.sqrt(weight), more),
  };
  const row: Written<'cfg_treasurecaves'> = {
    lv: cave,
    boss_id: list([monsterOf(cave), 1]),
    award: [dropOf(cave)],
    scene: grounds[i % grounds.length] ?? 0,
    challenge_time: 60,
  };
  const holds: [item: number, amount: number][] = [
    pack(find, 20),
    pack(i % 2 || find === samples ? alloy : samples, 10),
    [diamonds, 10],
  ];
  return {
    monsters: { [monsterOf(cave)]: monster },
    rows: { [cave]: row },
    drops: { [dropOf(cave)]: { show_item: holds } },
  };
});

/** The hunt: what waits in the miners' caves. */
export default {
  cfg_monster: join(caves.map(({ monsters }) => monsters)),
  cfg_treasurecaves: join(caves.map(({ rows }) => rows)),
  cfg_drop: join(caves.map(({ drops }) => drops)),
} satisfies Rows;
