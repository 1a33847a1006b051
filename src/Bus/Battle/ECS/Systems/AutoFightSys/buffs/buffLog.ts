import type { IBuffStateItem } from '../../../Comps/SkillState';

/** What becomes of buffs is told only after `enableBuffLog` of the battle module. */
export const buffLog = {
  enabled: false,
  i(what: string, ...more: unknown[]): void {
    if (buffLog.enabled) ELog.i(what, ...more);
  },
  w(what: string, ...more: unknown[]): void {
    if (buffLog.enabled) ELog.w(what, ...more);
  },
  e(what: string, ...more: unknown[]): void {
    if (buffLog.enabled) ELog.e(what, ...more);
  },
};

export const named = ({ id, state_name }: IBuffStateItem): string => `${id},name:${state_name}`;
