import { BaseComp } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { EAFCompType } from '../Const/CompType';

export const FighterType = { None: 0, Player: 1, Monster: 2, Boss: 3 } as const;
export type FighterType = (typeof FighterType)[keyof typeof FighterType];

/** What a fighter shows of its bars and numbers. */
export const FighterUIType = {
  NONE: 0,
  NORMAL: 1,
  /** No bars. */
  UN_SHOW: 2,
  /** Hits in the queue leave the bar alone. */
  UN_UPDATE_HP: 3,
  /** No numbers. */
  UN_FLOAT_HURT: 4,
  /** Everything, for a moment after each hit. */
  ON_HURT_SHOW: 5,
  UN_SHOW_ALL: 6,
} as const;
export type FighterUIType = (typeof FighterUIType)[keyof typeof FighterUIType];

/** What a fighter has now, by attribute. */
export interface IFighterBaseData {
  /** Most health. */
  hp: number;
  now_hp: number;
  /** Most energy. */
  power: number;
  now_power: number;
}

/** Makes somebody a fighter. */
export class FighterComp extends BaseComp<typeof EAFCompType.Fighter> {
  /** The shown health of the fighter with this id has gone to 0. */
  static readonly onFighterShowDead = new Signal<number>('onFighterShowDead');
  static readonly onFighterShowLife = new Signal<number>('onFighterShowLife');

  isDead = false;
  /** It is falling. */
  isStartShowDead = false;
  /** It has fallen. */
  isShowDeaded = false;

  /** `campType` 1 is the player's side, 2 the other one. */
  constructor(
    readonly fighterType: FighterType,
    readonly campType: number,
    public baseData: IFighterBaseData,
  ) {
    super(EAFCompType.Fighter);
  }
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.Fighter]: FighterComp;
  }
}
