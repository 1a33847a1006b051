import type { Payload, vorlane_pt } from '#messages';
import { startFloor } from '#src/Bus/dungeons/startFloor';
import { ECopy } from '#src/Const/ECopy';
import { rayGrade } from '#src/Const/rayGrade';
import { towerFloors } from '#src/Const/towerFloors';
import type { IT_instanceTower } from '#tables';
import { roughly } from '../common/chance';
import { won } from '../common/deeds';
import { buyEntry, enter, entries } from '../common/entries';
import { buyInspire, type Inspires } from '../common/inspires';
import { bring } from '../common/letters';
import { listed } from '../common/listed';
import { give } from '../common/purse';
import { rowOf } from '../common/rowOf';
import { squadOf } from '../common/squad';
import { meets } from '../common/standing';
import { Fought } from '../fights/Fought';
import { eachOf } from '../fights/fightFor';
import { type FloorFight, fightFloor, type Wounds } from '../fights/floorFight';
import { strengthened } from '../fights/strengthened';
import { newSeed, roundsIn } from '../fights/writeReport';
import type { Client } from '../game/Client';
import { ErrorCode, Refusal } from '../game/ErrorCode';
import type { Feature, Message } from '../game/Feature';
import { part } from '../game/part';
import { mapOf } from '../game/startValues';

/** A climb that is under way; without a floor there is none. */
interface Climb extends Inspires {
  /** Row of `cfg_instanceTower`. */
  floor: number;
  /** Floor on which it began, when that isn't the first. */
  jump: number;
  experience: number;
  /** Entries that it has taken: it pays as often. */
  several: number;
  floors: number;
  /** Flares that are left: each has the first who falls stand up again. */
  rays: number;
  /** Makes the same report of the floor, however often it is asked for. */
  seed: number;
  /** Inspires that the squad had when the floor of this seed was fought out. */
  spirit: { seed: number; inspires: number };
  wounded: Record<string, Wounds>;
}

declare module '../game/part' {
  interface PlayerParts {
    tower: {
      climb: Climb;
      /** The highest floor that was passed, by tier. */
      best: Record<string, number>;
    };
  }
}

const emptyClimb: Climb = {
  floor: 0,
  jump: 0,
  experience: 0,
  several: 1,
  floors: 0,
  diamondInspires: 0,
  goldInspires: 0,
  rays: 0,
  seed: 0,
  spirit: { seed: 0, inspires: 0 },
  wounded: mapOf({ life: 0, energy: 0 }),
};

export const towerOf = part('tower', { climb: { ...emptyClimb }, best: {} });

const instance = ECopy.Dungeons;
/** Row of `cfg_inspire`. */
const inspireRow = 1;
/** Waves that come on the floor of the rewards. */
const waves = 8;

/** The high-rise: floor by floor with what is left of the squad. */
export default {
  opens: { 391802: [10190003, 10190011] },
  handlers: {
    10190001: (_, client) => ({ ...entries(client, instance), top: tops(client) }),
    10190002: (_, client) => entries(client, instance),

    10190003: ({ instance_tier, is_open_vip_challage }, client) => {
      const { climb } = towerOf(client.player);
      if (climb.floor === 0 || rowAt(client, climb.floor).instance_tier !== instance_tier) {
        begin(client, instance_tier, is_open_vip_challage);
      }
      const { experience: total_exp, several } = climbOf(client);
      return { ...stateOf(client), total_exp, several };
    },

    10190004: ({ instance_id }, client) => {
      const { report } = fight(client, instance_id);
      return { ...stateOf(client), total_exp: climbOf(client).experience, war_command: report };
    },
    10190005: ({ instance_id }, client) => settle(client, instance_id),
    10190007: ({ instance_id }, client) => ({ war_command: fight(client, instance_id).report }),
    10190008: ({ instance_id }, client) => settle(client, instance_id),

    10190009: ({ inspire_type }, client) => {
      const climb = climbOf(client);
      return buyInspire(client, inspireRow, climb, inspire_type, climb.several);
    },

    10190011: (_, client) => buyEntry(client, instance),
    10190012: (_, client) => ({ base_goods_list: end(client) }),
  },

  // who has come far has climbed before
  players: {
    rich: { tower: { climb: { ...emptyClimb }, best: { 3: 15 } } },
    end: { tower: { climb: { ...emptyClimb }, best: { 5: 23 } } },
  },

  arrived(client) {
    const { floor } = towerOf(client.player).climb;
    if (floor > 0) client.push(10190010, { instance_id: floor, war_command: fight(client, floor).report });
  },
} satisfies Feature;

function climbOf({ player }: Client): Climb {
  const { climb } = towerOf(player);
  if (climb.floor === 0) throw new Refusal(ErrorCode.BAD_REQUEST);
  return climb;
}

/** The highest floor of each tier. */
function tops({ game, player }: Client): number[] {
  const tiers = [...game.st.table.cfg_instanceTower.rows.values()].map(({ instance_tier }) => instance_tier);
  return Array.from({ length: Math.max(0, ...tiers) }, (_, i) => towerOf(player).best[i + 1] ?? 0);
}

function stateOf(client: Client) {
  const { floor, jump, rays, diamondInspires, goldInspires } = climbOf(client);
  const { instance_tier } = rowAt(client, floor);
  const best = towerOf(client.player).best[instance_tier] ?? 0;
  return {
    instance_id: floor,
    jump,
    sur_winray: rays,
    top_instance_id: best > 0 ? (rowsOf(client, instance_tier)[best - 1]?.id ?? 0) : 0,
    diamond_inspire: diamondInspires,
    gold_inspire: goldInspires,
  };
}

const rowsOf = ({ game }: Client, tier: number): IT_instanceTower[] =>
  [...game.st.table.cfg_instanceTower.rows.values()].filter(({ instance_tier }) => instance_tier === tier);

const rowAt = (client: Client, floor: number) => rowOf(client, 'cfg_instanceTower', floor);

/** Lets a squad in that is neither too weak for a tier nor too strong. */
function begin(client: Client, tier: number, isSeveral: boolean): void {
  const rows = rowsOf(client, tier);
  const [first] = rows;
  if (!first || !meets(client.player, first.open_lv) || meets(client.player, first.close_lv)) {
    throw new Refusal(ErrorCode.LEVEL_TOO_LOW);
  }
  end(client);
  const several = enter(client, instance, isSeveral);
  const tower = towerOf(client.player);
  const start = startFloor(tower.best[tier] ?? 0);
  const skipped = rows.slice(0, start - 1);
  tower.climb = {
    ...emptyClimb,
    floor: rows[start - 1]?.id ?? first.id,
    jump: start > 1 ? start : 0,
    several,
    floors: skipped.length,
    rays: client.player.vip_grade >= rayGrade ? 1 : 0,
    seed: newSeed(),
    wounded: {},
  };
  // who ran ahead of them pays for them too
  for (const { afk_monster } of skipped) gain(client, afk_monster.flatMap(eachOf));
}

/** Floors that were fought out and aren't settled yet; the same comes out again when this one is lost. */
const fought = new Fought<FloorFight>();

function fight(client: Client, id: number): FloorFight {
  const climb = climbOf(client);
  if (climb.floor !== id) throw new Refusal(ErrorCode.BAD_REQUEST);
  return fought.of(client, climb.seed, () => fightOut(client, climb, id));
}

function fightOut(client: Client, climb: Climb, id: number): FloorFight {
  if (climb.spirit.seed !== climb.seed) {
    climb.spirit = { seed: climb.seed, inspires: climb.diamondInspires + climb.goldInspires };
  }
  const { game, player } = client;
  const { map_afk: mapId, afk_monster, challenge_time, lv_type } = rowAt(client, id);
  const enemies = afk_monster.flatMap(eachOf);
  const { property = [] } = game.st.getInspireData(inspireRow) ?? {};
  return fightFloor(
    game.st,
    {
      mapId,
      heroes: squadOf(game, player).map((member) => strengthened(member, property, climb.spirit.inspires)),
      enemies,
      waves: lv_type === 2 ? Array.from({ length: waves }, () => enemies) : [],
      rounds: roundsIn(challenge_time),
      seed: climb.seed,
    },
    climb.wounded,
  );
}

/** What each client was last told of a floor's outcome: the answer may get lost. */
const settled = new WeakMap<Client, { readonly id: number; readonly answer: Message<10190005> }>();

/** Pays a floor, and tells which one is next; the climb ends where the squad has fallen. */
function settle(client: Client, id: number) {
  const last = settled.get(client);
  if (last?.id === id && towerOf(client.player).climb.floor !== id) return last.answer;
  const climb = climbOf(client);
  const { isWon, wounded, fallen } = fight(client, id);
  const { instance_tier, instance_lv, lv_type } = rowAt(client, id);
  const isReward = lv_type === 2;
  gain(client, fallen);
  const next = isWon && !isReward ? rowsOf(client, instance_tier)[instance_lv]?.id : undefined;
  if (isWon && !isReward) {
    const { best } = towerOf(client.player);
    best[instance_tier] = Math.max(best[instance_tier] ?? 0, instance_lv);
    climb.floors = instance_lv;
    won(
      client,
      instance,
      fallen.map((monster) => [monster, 1] as const),
    );
  }
  const { experience: total_exp } = climb;
  const base_goods_list = next === undefined ? end(client) : [];
  if (next !== undefined)
    Object.assign(climb, { floor: next, seed: newSeed(), wounded: helpUp(climb, wounded) });
  const answer = { next_instance_id: next ?? 0, total_exp, is_over: next === undefined, base_goods_list };
  settled.set(client, { id, answer });
  return answer;
}

/** A flare has the first who has fallen stand up on the next floor. */
function helpUp(climb: Climb, wounded: Readonly<Record<string, Wounds>>): Record<string, Wounds> {
  const [fallen] = Object.entries(wounded).find(([, { life }]) => life === 0) ?? [];
  if (!fallen || climb.rays === 0) return { ...wounded };
  climb.rays--;
  return { ...wounded, [fallen]: { life: 1, energy: 0 } };
}

/** Gives the experience of fallen enemies. */
function gain(client: Client, fallen: readonly number[]): void {
  const climb = climbOf(client);
  const one = fallen.reduce((sum, id) => sum + (client.game.st.getMoster(id)?.monsterexp ?? 0), 0);
  const experience = one * climb.several;
  climb.experience += experience;
  if (experience > 0) give(client, { experience });
}

/** Ends the climb, and pays what its tier shows, by how far it went; tells what that was. */
function end(client: Client): Payload<vorlane_pt.Pt_BaseGoods>[] {
  const tower = towerOf(client.player);
  const { floor, floors: passed, several } = tower.climb;
  if (floor === 0) return [];
  const [first] = rowsOf(client, rowAt(client, floor).instance_tier);
  const items = (first?.item_show ?? [])
    .map(([item, amount]) => [item, roughly((amount * several * passed) / towerFloors)] as const)
    .filter(([, amount]) => amount > 0);
  tower.climb = { ...emptyClimb, wounded: {} };
  if (items.length > 0) bring(client, '变种危楼', { items });
  return listed({ items }).base_goods_list;
}
