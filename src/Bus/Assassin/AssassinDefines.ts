import { General } from '#src/Const/General';
/** Requests about drones. */
export const Assassin_PROTO = {
  /** All drones; also pushed. */
  REQ_MAIN_DATA: 10390001,
  REQ_MAIN_ACTIVE: 10390002,
  REQ_UPGRADE_DATA: 10390004,
  REQ_EQUIP_DATA: 10390008,
  REQ_EQUIP_OPERATION: 10390009,
} as const;

export const AssassinConst = {
  /** Row of `cfg_uiview`. */
  mainViewId: 392501,
  /** Key of their window. */
  TAB_ASSASSIN_NAME: 'Assassin',
  /** Row of `cfg_general` with the hero levels that open the slots. */
  unLockId: General.droneSlots,
} as const;

/** Pages of the window. */
export const AssassinType = { MAIN: 1, UPGRADE: 2, EQUIP: 3 } as const;
export type AssassinType = (typeof AssassinType)[keyof typeof AssassinType];

/** Values of `activaty_state`. */
export const DroneState = { asleep: 0, awake: 1, inSlot: 2 } as const;

/** What a slot is asked to do with a drone. */
export const SlotFlag = { replace: 1, equip: 2, remove: 3 } as const;
export type SlotFlag = (typeof SlotFlag)[keyof typeof SlotFlag];
