import type { Payload, vorlane_pt } from '#messages';
import { FightLogUtil } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/FightLogUtil';
import { MoveAI } from '#src/Bus/Battle/ECS/Systems/AutoFightSys/MoveAI';
import { FightDataUtil } from '#src/Bus/Battle/fightData/FightDataUtil';
import { type FightHost, host, setFightHost, unseen } from '#src/Bus/Battle/rules/FightHost';
import type { Lookups } from '#src/Bus/Store/Lookups';
import { WarRes } from '#src/Const/warResults';
import type { IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { SeededRandom } from '#src/Torv/TorvCore/utils/MathUtil';
import { groundOf } from '../common/maps';
import type { Member } from '../common/squad';
import { Field } from './Field';
import { heroFighters, monsterFighters } from './fighters';
import { Rounds } from './Rounds';

export type Report = Payload<vorlane_pt.Pt_war_command>;

/** Who fights whom, where and for how long. */
export interface Fight {
  readonly mapId: number;
  /** Which of the places of the map. */
  readonly place?: number;
  /** The first one leads. */
  readonly heroes: readonly Member[];
  /** Monsters by their ids, or the heroes of another player. */
  readonly enemies: readonly number[] | readonly Member[];
  /** Monsters who come when all before them have fallen. */
  readonly waves?: readonly (readonly number[])[];
  /** Rounds of 100 ms after which the fight is lost. */
  readonly rounds?: number;
  /** The same one makes the same report. */
  readonly seed?: number;
  /** Notes what each command did, for tests of the client. */
  readonly withLog?: boolean;
  /** Sees all fighters by their numbers after each round. */
  readonly watch?: (fighters: ReadonlyMap<number, IEntity>) => void;
}

/** Seconds by which a report ends before the clock does: the squads walk to each other first. */
const margin = 5;
/** Rounds that fit into a fight of so many seconds. */
export const roundsIn = (seconds: number): number => 10 * (seconds - margin);
/** Seconds of a stage fight. */
const stageTime = 60;
const mostSeeds = 2 ** 31 - 1;

/** For a fight that has to come out the same again. */
export const newSeed = (): number => 1 + Math.floor(Math.random() * (mostSeeds - 1));

/** Fights a fight out, and writes down how it went. */
export function writeReport(st: Lookups, fight: Fight): Report {
  const { mapId, place, heroes, enemies, rounds = roundsIn(stageTime) } = fight;
  const field = new Field(mapId, groundOf(st, mapId), place);
  const before = host;
  const { openLog } = FightLogUtil;
  FightLogUtil.openLog = fight.withLog ?? false;
  FightLogUtil.forget();
  const random = new SeededRandom();
  setFightHost(surroundings(st, random, heroes));
  try {
    MoveAI.reset();
    const monsters = enemies.filter((enemy) => typeof enemy === 'number');
    const others = enemies.filter((enemy) => typeof enemy !== 'number');
    const war_heros = [
      ...heroFighters(st, heroes, 1),
      ...(others.length > 0 ? heroFighters(st, others, 2) : monsterFighters(monsters)),
    ];
    field.enter(war_heros, others.length > 0);
    MoveAI.posRangeCircle = FightDataUtil.getFightRangeCircle(field.center, field.countOf(1));
    const seeds = new SeededRandom();
    seeds.seed = fight.seed ?? Math.floor(Math.random() * mostSeeds);
    const seed = () => seeds.seededRandomInt(1, mostSeeds);
    const writer = new Rounds(field, random, seed);
    const waves = [...(fight.waves ?? [])];
    const bs: Payload<vorlane_pt.Pt_b>[] = [];
    while (bs.length < rounds && field.countOf(1) > 0 && (field.countOf(2) > 0 || waves.length > 0)) {
      bs.push(writer.write(field.countOf(2) > 0 ? [] : waves.shift()));
      fight.watch?.(field.byNumber);
    }
    const isWon = field.countOf(1) > 0 && field.countOf(2) === 0 && waves.length === 0;
    return { war_heros, war_res: isWon ? WarRes.won : WarRes.lost, bs };
  } finally {
    field.clear();
    MoveAI.reset();
    FightLogUtil.forget();
    FightLogUtil.openLog = openLog;
    setFightHost(before);
  }
}

/** What the client knows of its heroes, the rules know here. */
function surroundings(st: Lookups, random: SeededRandom, heroes: readonly Member[]): FightHost {
  const known = new Map(
    heroes.map(({ hero, power }) => [hero.id, { name: hero.hero_name, lvl: hero.grade, power }]),
  );
  return {
    st,
    random,
    show: unseen,
    canMove: () => true,
    ground: () => undefined,
    hero: (hid) => known.get(hid),
    title: '',
    glow: () => undefined,
  };
}
