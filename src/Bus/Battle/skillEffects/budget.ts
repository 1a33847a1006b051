import { General } from '#src/Const/General';
import type { SpecialEfConfig } from '../rules/SpecialEfConfig';

/** A fight begins. */
export function resetSpecialEfConfig(budget: SpecialEfConfig): void {
  budget.max_sef_time = m.st.generalCfgItem(General.stunts)?.value ?? 0;
  budget.now_sef_time = budget.max_sef_time;
  budget.sef_cd = (m.st.generalCfgItem(General.stuntPause)?.value ?? 0) * 1000;
  budget.sef_now_cd = 0;
}

/** Whether a stunt may show now; without a budget none does. */
export const checkCanPlaySpecialEf = (budget: SpecialEfConfig | undefined): budget is SpecialEfConfig =>
  budget !== undefined && budget.max_sef_time !== 0 && budget.now_sef_time !== 0 && budget.sef_now_cd <= 0;

export function useSpecialEfPlayTime(budget: SpecialEfConfig): void {
  if (budget.now_sef_time > 0) budget.now_sef_time--;
  if (budget.sef_cd > 0) budget.sef_now_cd = budget.sef_cd;
}

/** So many ms of the fight have passed. */
export function coolDownSpecialEfCd(budget: SpecialEfConfig, ms: number): void {
  if (budget.sef_now_cd > 0 && ms > 0) budget.sef_now_cd -= ms;
}
