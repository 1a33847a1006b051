import type { Payload, vorlane_pt } from '#messages';
import { EAFCompType } from '#src/Bus/Battle/ECS/Const/CompType';
import type { IT_instanceBossTrialspass } from '#tables';
import { forgetNotes } from '../../common/bosses/bossNotes';
import { LiveBoss } from '../../common/bosses/LiveBoss';
import { squadRecord } from '../../common/bosses/squadRecord';
import { squadOf } from '../../common/squad';
import { eachOf } from '../../fights/fightFor';
import { type Report, writeReport } from '../../fights/writeReport';
import type { Client } from '../../game/Client';
import { now } from '../../game/clock';
import { ErrorCode, Refusal } from '../../game/ErrorCode';
import type { Game } from '../../game/Game';
import { layerOf, membersOf, type Run } from './runs';

/** `target_type` of a boss. */
const bossTarget = 1;
/** States of a target, as messages number them. */
const State = { free: 1, fought: 2, done: 3, full: 4 } as const;
/** Squads that fight one target side by side: enemies of a report, and a boss. */
const seats = { report: 2, boss: 4 };
/** Enemies who come at once; the others follow when these have fallen. */
const wave = 5;
/** Seconds from the request to the first blow. */
const way = 3;
/** Seconds for which a squad as strong as a boss stands. */
const stands = 90;
/** Seconds after which the time is written down. */
const pace = 5;

/** A squad in a fight that the server has fought out: its enemies fall one after the other. */
interface Fight {
  readonly target: number;
  /** Seconds since 1970. */
  readonly since: number;
  /** Seconds after the first blow at which one falls, in their order. */
  readonly falls: readonly number[];
  readonly ends: number;
  /** Those that have been counted. */
  counted: number;
}

/** A layer while players are in it: who fights what, and how much is left. */
export class Exam {
  /** Seconds that it has taken. */
  time: number;
  private readonly fights = new Map<number, Fight>();
  private readonly bosses = new Map<number, LiveBoss>();

  constructor(
    private readonly game: Game,
    private readonly run: Run,
  ) {
    this.time = Math.max(0, run.time);
  }

  /** All targets, as messages tell of them. */
  get targets(): Payload<vorlane_pt.Pt_TrialPassMsg>[] {
    return this.rows.map((row) => {
      const { id } = row;
      const total = this.totalOf(row);
      const fallen = this.fallenOf(id);
      const prog = row.target_type === bossTarget ? (fallen > 0 ? 0 : this.bossOf(row).now) : fallen;
      return { id, prog, total, state: this.stateOf(row) };
    });
  }

  get isDone(): boolean {
    return this.rows.every((row) => this.stateOf(row) === State.done);
  }

  /** Lets a player fight a target; enemies of a report have been fought out by then. */
  attack(client: Client, id: number): Report | undefined {
    const { role_id } = client.player;
    const row = this.rows.find((one) => one.id === id);
    if (!row) throw new Refusal(ErrorCode.BAD_REQUEST);
    const state = this.stateOf(row, role_id);
    if (state === State.done) throw new Refusal(ErrorCode.TARGET_DONE);
    if (state === State.full) throw new Refusal(ErrorCode.TARGET_FULL);
    this.retreat(role_id);
    if (row.target_type === bossTarget) {
      this.bossOf(row).enter(client);
      return undefined;
    }
    const { report, ...course } = this.fightOut(client, row);
    const fight = { target: id, since: now(), ...course, counted: 0 };
    this.game.afterwards(() => this.fights.set(role_id, fight));
    return report;
  }

  /** Takes a player out of his fight; who has fallen by then stays down. */
  retreat(role_id: number): void {
    const fight = this.fights.get(role_id);
    // he may have had a shorter way to it
    if (fight) this.count(fight, 0);
    this.game.afterwards(() => this.fights.delete(role_id));
    for (const boss of this.bosses.values()) if (boss.squads.has(role_id)) boss.leave(role_id);
  }

  /** Lets a second pass. */
  second(): void {
    this.time++;
    for (const fight of this.fights.values()) this.count(fight, way);
    for (const [id, boss] of this.bosses) {
      if (this.fallenOf(id) > 0) continue;
      if (boss.second().some(({ what }) => what === 'fallen')) this.run.fallen[id] = 1;
      const role_list = [...boss.squads.values()].map((squad) => squadRecord(this.game, squad));
      for (const role_id of boss.squads.keys()) this.game.clientOf(role_id)?.push(10220010, { role_list });
    }
    if (this.time % pace === 0) this.run.time = this.time;
    const { news } = this;
    for (const role_id of membersOf(this.run)) this.game.clientOf(role_id)?.push(10220003, news);
  }

  get news() {
    return { msgs: this.targets, use_time: this.time };
  }

  /** Its bosses don't come back. */
  forget(): void {
    for (const id of this.bosses.keys()) forgetNotes(this.game, this.nameOf(id));
  }

  private get rows(): IT_instanceBossTrialspass[] {
    const { game, run } = this;
    const { rows } = game.st.table.cfg_instanceBossTrialspass;
    return layerOf(game, run.layer).pass_id.flatMap((id) => rows.get(String(id)) ?? []);
  }

  private fallenOf(id: number): number {
    return this.run.fallen[id] ?? 0;
  }

  private totalOf(row: IT_instanceBossTrialspass): number {
    return row.target_type === bossTarget ? this.bossOf(row).life : row.monster_num;
  }

  /** How a target stands for everybody, or for one of them: his own place is free for him. */
  private stateOf(row: IT_instanceBossTrialspass, role_id?: number): number {
    const isBoss = row.target_type === bossTarget;
    if (this.fallenOf(row.id) >= (isBoss ? 1 : row.monster_num)) return State.done;
    const fighting = isBoss
      ? [...this.bossOf(row).squads.keys()]
      : [...this.fights].filter(([, fight]) => fight.target === row.id && isOn(fight)).map(([who]) => who);
    const others = fighting.filter((who) => who !== role_id).length;
    if (others === 0) return State.free;
    return others < (isBoss ? seats.boss : seats.report) ? State.fought : State.full;
  }

  private bossOf({ id, boss_id }: IT_instanceBossTrialspass): LiveBoss {
    const [[monster] = [0]] = boss_id;
    const rule = { seats: 1, seconds: 1, returns: Number.MAX_SAFE_INTEGER / 2, stands };
    const boss = this.bosses.get(id) ?? new LiveBoss(this.game, this.nameOf(id), monster, rule);
    this.bosses.set(id, boss);
    return boss;
  }

  private nameOf(target: number): string {
    return `trial ${this.run.id} ${target}`;
  }

  /** Fights those who are left, some after the others. */
  private fightOut({ game, player }: Client, { id, boss_id, map_boss_id: mapId }: IT_instanceBossTrialspass) {
    const all = boss_id.flatMap(eachOf);
    const left = all.slice(0, all.length - this.fallenOf(id));
    const waves = Array.from({ length: Math.ceil(left.length / wave) }, (_, i) =>
      left.slice(i * wave, (i + 1) * wave),
    );
    const [enemies = [], ...rest] = waves;
    const falls: number[] = [];
    let seconds = 0;
    const report = writeReport(game.st, {
      mapId,
      heroes: squadOf(game, player),
      enemies,
      waves: rest,
      watch(fighters) {
        seconds += 0.1;
        const fallen = [...fighters.values()].filter((entity) => {
          const fighter = entity[EAFCompType.Fighter];
          return fighter?.campType === 2 && fighter.isDead;
        });
        while (falls.length < fallen.length) falls.push(seconds);
      },
    });
    return { report, falls, ends: seconds };
  }

  /** Counts whoever has fallen by now, so many seconds after the request at the earliest. */
  private count(fight: Fight, delay: number): void {
    const { target, since, falls, counted } = fight;
    const passed = now() - since - delay;
    const fallen = falls.filter((second) => second <= passed).length;
    if (fallen <= counted) return;
    fight.counted = fallen;
    const { monster_num = 0 } = this.rows.find(({ id }) => id === target) ?? {};
    this.run.fallen[target] = Math.min(monster_num, this.fallenOf(target) + fallen - counted);
    this.run.time = this.time;
  }
}

const isOn = ({ since, ends }: Fight): boolean => now() <= since + way + ends;
