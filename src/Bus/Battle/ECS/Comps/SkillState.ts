import type { IT_skillV2, IT_stateV2 } from '#tables';
import type { IFighterBaseData } from './FighterData';

type Own<Row> = { -readonly [Field in keyof Row]: Row[Field] };

/** Part of what a cast shows. Times are in ms, places in scene units, angles in degrees. */
export interface IEffectItem {
  /** "mutiins_ef", "bullet_ef" or "bindnode_ef". */
  readonly type: string;
  /** Name of the effect. */
  readonly url: string;
  readonly delay?: number;
  readonly dur?: number;
  /** 0 the scene, 1 the caster, 2 the targets. */
  readonly originType?: number;
  readonly bindNodeName?: string;
  readonly bornPosXyz?: Readonly<{ x: number; y: number; z: number }>;
  readonly yAngle?: number;
  /** It stays with its origin; a shot follows its target. */
  readonly isFollow?: boolean;
  /** How many at each origin, so many ms apart. */
  readonly insNum?: number;
  readonly delayInte?: number;
  /** On every target, not on the first one alone. */
  readonly isMutil?: boolean;
  readonly hitUrl?: string;
  readonly hitDur?: number;
  /** Units a second. */
  readonly speed?: number;
  readonly tBindNodeName?: string;
}

/** One way to show a cast. */
export interface ISkillAnimData {
  readonly animName: string;
  /** The idle clip follows. */
  readonly endToIdle?: boolean;
  /** Names of effects, joined by commas. */
  readonly preloadRess?: string;
  readonly effectTimeLine?: readonly IEffectItem[];
  /** Row of `cfg_mode`: a drone beside the caster shows all this, while he goes on. */
  readonly flier?: number;
}

/** A skill of one fighter: its row, with what changes in a fight. Times are in ms but for `gcd`. */
export interface ISkillStatusItem extends Omit<Own<IT_skillV2>, 'skillEf'> {
  /** Its ways to show, one cast after the other. */
  readonly skillEf: readonly ISkillAnimData[];
  now_cd: number;
  readonly lvl: number;
  /** Damage that no defence lowers. */
  readonly extra_hurt: number;
  /** The way that the next cast shows. */
  actIndex: number;
  readonly actLen: number;
}

/** A cast whose hit is still to come. */
export interface DelayHitSkillInfo {
  readonly skillId: number;
  readonly tarIds: readonly number[];
  /** ms */
  nowDelay: number;
  /** Effects that end with the caster. */
  readonly skillTLineEfIds: readonly number[];
}

/** What a fighter can do, and what it is about to. Ids are 0 for none. */
export interface ISkillState {
  readonly skillStateItems: readonly ISkillStatusItem[];
  readonly skillStateItems_passive: readonly ISkillStatusItem[];
  readonly initSkillItemMap: ReadonlyMap<number, ISkillStatusItem>;
  readonly passiveSkillItemMap: ReadonlyMap<number, ISkillStatusItem>;
  readonly normalSkillId: number | undefined;
  /** Chosen, and not cast yet. */
  nowSkillId: number;
  targetEId: number;
  /** Entities, the main target first. */
  targetIds: readonly number[];
  /** Whom its blows go to until it falls. */
  lockTarId: number;
  /** ms until it may choose again. */
  now_gcd: number;
  delayHitSkillInfos: DelayHitSkillInfo[];
}

/** A buff that a skill puts on somebody. */
export interface ISkillBuffInfo {
  readonly id: number;
  /** Attributes of the caster while the buff's value is reckoned. */
  readonly tempAttArr?: AttrPairs;
  readonly addValue: number;
}

export type AttrPairs = readonly (readonly [id: number, value: number])[];

/** What a monster presses on weaker heroes; coefficients are in millionths. */
export interface SuppressData {
  readonly lvl: number;
  readonly lvlCoe: number;
  readonly power: number;
  readonly powerCoe: number;
}

/** A buff that a fighter has. Times are in ms but for those of the row. */
export interface IBuffStateItem extends Readonly<IT_stateV2> {
  /** Who put it on. */
  readonly eId: number;
  readonly tempAttArr: AttrPairs | undefined;
  readonly addValue: number;
  nowTime: number;
  nowInterval: number;
  nowOverlayCont: number;
  /** What it changed the attribute by, the last time. */
  nowAddAttValue: number;
  /** What it changed the attribute by since it was last undone. */
  addedAttValue: number;
  /** The caster's attributes at that time. */
  atkAttData: IFighterBaseData;
  readonly atkSuppressData: SuppressData | undefined;
  readonly atkFightPower: number;
  /** What the buff's field held before, by skill. */
  readonly skillOldAttMap: Map<number, unknown>;
  /** Takes its effect off again. */
  efKey?: string | undefined;
}

/** The buffs of a fighter. */
export interface IBuffState {
  readonly buffMap: Map<number, IBuffStateItem>;
  /** Buffs that refuse others. */
  readonly immunityAbleArr: number[];
  readonly sortTypeMap: Map<number, number[]>;
  readonly gainTypeMap: Map<number, number[]>;
  readonly overlayTypeMap: Map<number, number[]>;
}

export const getBuffState = (): IBuffState => ({
  buffMap: new Map(),
  immunityAbleArr: [],
  sortTypeMap: new Map(),
  gainTypeMap: new Map(),
  overlayTypeMap: new Map(),
});
