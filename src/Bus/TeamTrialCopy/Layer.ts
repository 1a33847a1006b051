import type { vorlane_pt } from '#messages';
import type { IT_instanceBossTrials, IT_instanceBossTrialspass } from '#tables';
import { TeamTrialScoreChar, TRIAL_PASS_FIGHT_STATE, TRIAL_PASS_TYPE } from './TeamTrialDefines';

/** Something to beat in a layer, and how far it has come with it. */
export interface ITrialPassInfo {
  readonly id: number;
  readonly passItem: IT_instanceBossTrialspass;
  readonly isBoss: boolean;
  /** Life that a boss has left; else how many have fallen. */
  prog: number;
  total: number;
  state: TRIAL_PASS_FIGHT_STATE;
}

/** Life of a boss of whom nothing is known yet. */
const whole = 100;

/** Place of the mark that a time earns, 0 for S; nothing beyond the last one. */
export function getScoreLvByTime(row: IT_instanceBossTrials, time: number): number | undefined {
  const grade = row.layer_time.findIndex(([, limit]) => time <= limit);
  return grade < 0 ? undefined : grade;
}

/** The letter of a mark; none for no mark. */
export const letterOf = (grade: number | undefined): string =>
  grade === undefined ? '' : (TeamTrialScoreChar[grade] ?? '');

/** A layer of the trial with its targets and its clock, as the server last told of them. */
export class Layer {
  readonly passInfoMap: ReadonlyMap<number, ITrialPassInfo>;
  useTime = 0;
  /** Whoever leaves gets the last mark, however early he goes. */
  isGivenUp = false;

  constructor(readonly row: IT_instanceBossTrials) {
    const { rows } = m.st.table.cfg_instanceBossTrialspass;
    const targets = row.pass_id.flatMap((id) => {
      const passItem = rows.get(String(id));
      return passItem ? passInfo(passItem) : [];
    });
    this.passInfoMap = new Map(targets.map((target) => [target.id, target]));
  }

  get targets(): readonly ITrialPassInfo[] {
    return [...this.passInfoMap.values()];
  }

  /** The first target at which somebody is needed; the last one when nobody is. */
  get best(): ITrialPassInfo | undefined {
    const { END, FULL } = TRIAL_PASS_FIGHT_STATE;
    return this.targets.find(({ state }) => state !== END && state !== FULL) ?? this.targets.at(-1);
  }

  /** Whether its time is good enough for the next one. */
  get isPassed(): boolean {
    return !this.isGivenUp && this.useTime <= this.row.layer_condition[1];
  }

  /** The mark as it would be now, and when it gets worse. */
  get curCountDownInfo() {
    const { row, useTime, isGivenUp } = this;
    const scoreLevel = isGivenUp ? row.layer_time.length - 1 : getScoreLvByTime(row, useTime);
    const limit = scoreLevel === undefined ? useTime : (row.layer_time[scoreLevel]?.[1] ?? useTime);
    const next = scoreLevel === undefined ? undefined : scoreLevel + 1;
    return {
      useTime,
      curRemainTime: Math.max(0, row.pass_time - useTime),
      nextScoreRemainTime: limit - useTime,
      scoreLevel,
      nextScoreLvl: next !== undefined && next < row.layer_time.length ? next : undefined,
    };
  }

  follow({ msgs, use_time }: Pick<vorlane_pt.Sc_10220003, 'msgs' | 'use_time'>): void {
    if (use_time > this.row.pass_time) return;
    this.useTime = use_time;
    for (const { id, prog, total, state } of msgs) {
      const target = this.passInfoMap.get(id);
      if (target) Object.assign(target, { prog, total, state });
    }
  }
}

function passInfo(passItem: IT_instanceBossTrialspass): ITrialPassInfo {
  const isBoss = passItem.target_type === TRIAL_PASS_TYPE.BOSS;
  return {
    id: passItem.id,
    passItem,
    isBoss,
    prog: isBoss ? whole : 0,
    total: passItem.monster_num,
    state: TRIAL_PASS_FIGHT_STATE.UNFIGHTING,
  };
}
