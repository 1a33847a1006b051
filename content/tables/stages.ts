import type { Rows, Written } from '#src/Its/tables';
import { borrowed } from './kit/bodies';
import type { Weight } from './kit/enemies';
import { diamonds } from './kit/goods';
import { gearItem } from './kit/growth';
import { list } from './kit/list';
import type { Region } from './kit/road/Region';
import { regions } from './kit/road/regions';
import { routeOf } from './kit/road/route';
import { stageName } from './kit/road/stageName';
import { worldPlaces } from './kit/road/worldPlaces';
import { allScreens } from './kit/screens/all';
import {
  geneFood,
  idleEnemy,
  leaderLevel,
  materialsAt,
  monsterId,
  squadAt,
  stageEnemy,
  stageId,
  stageLevel,
  waiting,
} from './kit/stages';
import { taleOf } from './kit/tales';

type Monster = Written<'cfg_monster'>;

interface Stage {
  /** Its number on the whole road. */
  readonly n: number;
  readonly chapter: number;
  readonly section: number;
  readonly region: Region;
}

const stages = regions.flatMap((region, i) =>
  region.lines.map((_, j): Stage => ({ n: 10 * i + j + 1, chapter: i + 1, section: j + 1, region })),
);

/** Screens that make a squad stronger after a lost fight, once players can open them. */
const strongerBy = [390601, 390401, 392001, 390301, 400601];

/** Positions of the gear that the stages of a chapter give, one after the other. */
const prizes = [6, 3, 2, 12, 4, 8, 9, 5, 10, 11];

/** Enemies of the idle field have rows of their own. */
const idleId = (weight: Weight, n: number) => monsterId(weight, n) + 10;
const kinds: Readonly<Record<Weight, number>> = { walker: 1, hound: 1, elite: 2, boss: 3 };

/** Name and looks of a weight; where a stage has no boss, that of the next one roams the idle field. */
function faceOf(weight: Weight, { section, region }: Stage) {
  if (weight !== 'boss') {
    const [monstername, body] = region[weight];
    return { monstername, ...borrowed(body) };
  }
  const next = Object.keys(region.bosses).find((at) => Number(at) >= section);
  const [monstername = '', says, body = region.boss] = region.bosses[Number(next)] ?? [];
  return { monstername, ...borrowed(body), desc: `「${says}」`, show_blood: 3 };
}

/** The monsters of a stage's fight and of its idle field. */
function monstersOf(stage: Stage): [id: number, Monster][] {
  const { n } = stage;
  const row = (weight: Weight, mon_attribute: [number, number][]): Monster => ({
    ...faceOf(weight, stage),
    monstertype: kinds[weight],
    lv: Math.round(stageLevel(n)),
    mon_attribute,
  });
  return [
    ...waiting(n).map(([weight]): [number, Monster] => [
      monsterId(weight, n),
      row(weight, stageEnemy(weight, n)),
    ]),
    ...list<Weight>('walker', 'hound', 'elite', 'boss').map((weight): [number, Monster] => [
      idleId(weight, n),
      row(weight, idleEnemy(weight, n)),
    ]),
  ];
}

function stageRow({ n, chapter, section, region }: Stage): Written<'cfg_instanceplot'> {
  const isLast = section === 10;
  const wave = Math.ceil((squadAt(n) + 4) / 2);
  const tale = taleOf(n);
  return {
    name: stageName(n),
    chapter,
    section,
    point: section === 1 ? 3 : isLast ? 4 : region.bosses[section] ? 2 : 1,
    pos: [...(routeOf(chapter)[section - 1] ?? [0, 0])],
    dec: region.lines[section - 1],

    // the first chapter leads from the scrapyard to the foundry, where all its fights are
    map_afk: chapter === 1 && section > 8 ? 402112 : region.map,
    afk_monster: list<Weight>('walker', 'hound', 'walker', 'hound', 'walker', 'hound').map((weight) => [
      idleId(weight, n),
      wave,
    ]),
    afk_elitemonster: [idleId('elite', n), 1],
    afk_boss: [idleId('boss', n), 1],
    drop_exp: 100 + 20 * n,
    drop_gold: 50 + 10 * n,
    drop_item: [gearItem(chapter, 4, 6), ...materialsAt(leaderLevel(n))],

    map: chapter === 1 ? 403105 : region.map,
    map_edit: 1,
    boss: waiting(n).map(([weight, count]) => [monsterId(weight, n), count]),
    point_num: 4,
    exit_able: 1,
    item_firstawd: [[gearItem(chapter, 2, prizes[section - 1] ?? 6), squadAt(n)], ...geneFood(n)],
    gold_firstawd: [[diamonds, isLast ? 100 : 20]],
    power_up: strongerBy.filter((view) => (allScreens[view]?.level ?? 1) <= leaderLevel(n)),
    ...(n === 1 && { continuous: 3 }),
    ...(tale && { story_id: [tale] }),
  };
}

export default {
  cfg_monster: Object.fromEntries(stages.flatMap(monstersOf)),
  cfg_worldmap: Object.fromEntries(
    regions.map(({ name, detail }, i) => [
      i + 1,
      {
        name,
        chapter_src: `region_${i + 1}.jpg`,
        worldmap_src: `view_${i + 1}.jpg`,
        pos: [...(worldPlaces[i] ?? [0, 0])],
        detail,
      },
    ]),
  ),
  cfg_instanceplot: Object.fromEntries(stages.map((stage) => [stageId(stage.n), stageRow(stage)])),
} satisfies Rows;
