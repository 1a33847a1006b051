import { setsOf, stoneRow, type Worn } from '#src/Bus/EnergyStone/stoneRules';
import type { Lookups } from '#src/Bus/Store/Lookups';
import type { StoneRecord } from '../../common/stones';
import type { PlayerRecord } from '../../game/PlayerRecord';
import { part } from '../../game/part';
import { listOf } from '../../game/startValues';

/** An open hole of a hero. */
export interface HoleRecord {
  /** 1 to 10 */
  readonly hole_id: number;
  stone: StoneRecord | null;
  /** Steps by which it was strengthened; they stay when the stone goes. */
  level: number;
}

interface Wearer {
  readonly hid: number;
  /** In the order in which they were opened. */
  readonly holes: HoleRecord[];
}

declare module '../../game/part' {
  interface PlayerParts {
    heroStones: Wearer[];
  }
}

const newHole = (hole_id: number): HoleRecord => ({ hole_id, stone: null, level: 0 });
const wearersOf = part(
  'heroStones',
  listOf<Wearer>({ hid: 0, holes: listOf<HoleRecord>({ ...newHole(0) }) }),
);

/** Open from the start. */
const first = [2, 3];

/** The open holes of a hero, to read. */
export const holesOf = (player: PlayerRecord, hid: number): readonly HoleRecord[] =>
  wearersOf(player).find((wearer) => wearer.hid === hid)?.holes ?? first.map(newHole);

/** The same to change. */
export function openHoles(player: PlayerRecord, hid: number): HoleRecord[] {
  const wearers = wearersOf(player);
  const held = wearers.find((wearer) => wearer.hid === hid);
  if (held) return held.holes;
  wearers.push({ hid, holes: first.map(newHole) });
  return wearers.at(-1)?.holes ?? [];
}

export const openHole = (holes: HoleRecord[], hole_id: number): void => void holes.push(newHole(hole_id));

/** A hole as messages tell it: its stone shows no more levels than it bears. */
export function told(st: Lookups, { hole_id, stone, level }: HoleRecord) {
  const most = (stoneRow(st, stone?.item_id)?.lv_limit ?? 1) - 1;
  return {
    hole_id,
    id: stone?.id ?? 0,
    item_id: stone?.item_id ?? 0,
    strong_lv: stone ? Math.min(level, most) : 0,
  };
}

/** The stones of a hero, and the sets that they make. */
export function wornBy(st: Lookups, player: PlayerRecord, hid: number): Worn & { hero_id: number } {
  const holes = holesOf(player, hid);
  const items = holes.flatMap(({ stone }) => stone?.item_id ?? []);
  return {
    hero_id: hid,
    stone_list: holes.map((hole) => told(st, hole)),
    combination_info: setsOf(st, items),
  };
}
