import type { vorlane_pt } from '#messages';
import type { IT_uav, IT_uavstrength } from '#tables';
import type { Rung } from '../Common/growth/Ladder';
import { DroneState } from './AssassinDefines';

type AssassinState = vorlane_pt.Pt_concealed_weapon;

/** A drone: what it is, and how far the player has it. */
export interface AssassinItem {
  readonly id: number;
  readonly row: IT_uav;
  /** Its `class` is a rank, its `lv` the level within that, its `type` the slot that holds it. */
  readonly state: Readonly<Pick<AssassinState, 'class' | 'lv' | 'skill_lv' | 'activaty_state' | 'type'>>;
  readonly step: Rung<IT_uavstrength>;
}

/** How the server would tell of a drone that it doesn't name. */
export const asleep = { class: 0, lv: 0, skill_lv: 0, activaty_state: DroneState.asleep, type: 0 };

/** What its next step asks for: the kit that wakes it, boxes, a kit for the next rank, or nothing at the top. */
export function needOf({ state, step: { next } }: AssassinItem): 'waking' | 'boxes' | 'rankUp' | 'nothing' {
  if (!next) return 'nothing';
  if (state.activaty_state === DroneState.asleep) return 'waking';
  return state.lv === 0 || next.lv === state.class ? 'boxes' : 'rankUp';
}
