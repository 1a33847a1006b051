import type { AttrKey } from '#src/Const/RoleAttrMap';
import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import type { IPos } from '#src/Torv/TorvEngine/Map/MapFile';
import { EAFCompType } from '../Const/CompType';
import type { IFighterBaseData } from './FighterData';
import { RoleInfoComp } from './RoleInfoComp';
import { getBuffState, type ISkillState, type SuppressData } from './SkillState';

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

/** What was special about a hit; of several the smallest one shows. */
export const HurtEffectType = {
  /** Dodged. */
  S: 0,
  /** Deadly. */
  Z: 1,
  /** Critical. */
  B: 2,
  /** Lucky. */
  X: 3,
  /** Parried. */
  G: 4,
  /** Pierced. */
  C: 5,
} as const;
export type HurtEffectLetter = keyof typeof HurtEffectType;

/** Who or what a fighter is made of. */
export interface FighterSetup {
  readonly fighterType: FighterType;
  /** 1 the player's side, 2 the other one. */
  readonly campType: number;
  /** ms from its death to its revival; -1 for those who stay dead. */
  readonly deadCD: number;
  readonly baseData: IFighterBaseData;
  /** `type` of its class. */
  readonly classType: number;
  readonly skillState: ISkillState;
  readonly fightPower?: number;
  readonly standPos?: IPos | undefined;
  readonly suppressData?: SuppressData | undefined;
}

/** Makes somebody a fighter. */
export class FighterComp extends BaseComp<typeof EAFCompType.Fighter> {
  /** The shown health of the fighter with this id has gone to 0. */
  static readonly onFighterShowDead = new Signal<number>('onFighterShowDead');
  static readonly onFighterShowLife = new Signal<number>('onFighterShowLife');

  readonly fighterType: FighterType;
  readonly campType: number;
  readonly deadCD: number;
  /** ms until it is revived. */
  now_deadCD = 0;
  isInDeadCD = false;
  baseData: IFighterBaseData;
  readonly classType: string;
  skillState: ISkillState;
  readonly buffState = getBuffState();
  fightPower: number;
  /** Where it stands before a fight. */
  standPos: IPos | undefined;
  readonly suppressData: SuppressData | undefined;
  isDead = false;
  /** It is falling. */
  isStartShowDead = false;
  /** It has fallen. */
  isShowDeaded = false;
  /** Its death was announced. */
  isNotifyedDead = false;

  constructor(setup: FighterSetup) {
    super(EAFCompType.Fighter);
    this.fighterType = setup.fighterType;
    this.campType = setup.campType;
    this.deadCD = setup.deadCD;
    this.baseData = setup.baseData;
    this.classType = String(setup.classType);
    this.skillState = setup.skillState;
    this.fightPower = setup.fightPower ?? 0;
    this.standPos = setup.standPos;
    this.suppressData = setup.suppressData;
  }

  /** Energy stays between 0 and its most; what is no number changes nothing. */
  static changeNowPower(entity: IEntity, more: number): void {
    const data = entity[EAFCompType.Fighter]?.baseData;
    if (!data || Number.isNaN(more)) return;
    data.now_power = Math.max(0, Math.min(data.power, data.now_power + more));
    RoleInfoComp.updateMp(entity, data.now_power);
  }

  /** The bar follows when an attribute has changed the most health. */
  static updateUIHpByAttKey(entity: IEntity, { now_hp, hp }: IFighterBaseData, key: AttrKey): void {
    if (key === 'hp' || key === 'hp_add_rate') RoleInfoComp.setUIHp(entity, now_hp, hp);
  }

  static setInDeadCd(entity: IEntity): void {
    const fighter = entity[EAFCompType.Fighter];
    if (!fighter) return;
    fighter.isInDeadCD = true;
    fighter.now_deadCD = fighter.deadCD;
  }

  static setStandPos(entity: IEntity, pos: IPos | undefined): void {
    const fighter = entity[EAFCompType.Fighter];
    if (fighter) fighter.standPos = pos;
  }

  /** Hand to hand. */
  static isMeleeFighter = (entity: IEntity): boolean => Number(entity[EAFCompType.Fighter]?.classType) < 5;

  static isFrontRow = (entity: IEntity): boolean => isFront(entity[EAFCompType.Fighter]?.classType);
  static isFrontRowFighter = ({ classType }: FighterComp): boolean => isFront(classType);
  static isFrontRowFighterCfg = ({ clasId }: { readonly clasId: number }): boolean => isFront(String(clasId));
}

const isFront = (classType: string | undefined): boolean => classType === '1' || classType === '4';

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.Fighter]: FighterComp;
  }
}
