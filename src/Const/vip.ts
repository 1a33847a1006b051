import type { ECopy } from '#src/Const/ECopy';

/** Grades go from 0 to this one. */
export const topVipGrade = 15;

/** What VIP grades can add to a kind of instance, as bits. */
export enum EVipFunction {
  /** Fights begin by themselves. */
  AUTON_CHANGE = 1,
  AUTON_INSPIRE = 2,
  /** One fight uses several entries. */
  TIMES_CHANGE = 4,
}

/** What the player has chosen of it for one kind of instance. */
export type VipFuncSetting = TimesSetting | InspireSetting;

export interface TimesSetting {
  readonly type: EVipFunction.TIMES_CHANGE;
  isAutoAction: boolean;
  /** Entries that one fight uses. */
  percent: number;
}

export interface InspireSetting extends InspireCost {
  readonly type: EVipFunction.AUTON_INSPIRE;
  isAutoAction: boolean;
  /** Diamonds pay what the gold doesn't. */
  isAutoCost?: boolean;
}

/** What encouraging before one fight costs, all its entries together. */
export interface InspireCost {
  /** Steps, of 10 % each. */
  percent: number;
  costDiamonds: number;
  costGold: number;
  /** Steps that diamonds pay, and gold. */
  countDiamonds: number;
  countGold: number;
}

/** Hears of each setting that the player confirms. */
export type OnVipSetting = (copyId: ECopy, setting: VipFuncSetting) => void;
