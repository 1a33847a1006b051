import { BaseComp, type IEntity } from '#src/Torv/TorvCore/ECS/ECSCore';
import { EAFCompType } from '../Const/CompType';
import { type FighterComp, FighterUIType } from './FighterComp';
import { type IHeroInfoComp, type IPlayerInfo, ROLE_TYPE, type RoleInfo } from './ShownInfo';

/** A change of health on its way to the bar. */
export interface HurtInfo {
  /** Below 0 for a loss. */
  hurt: number;
  /** What the shield took. */
  readonly hurtShield?: number;
  /** Letter of what was special about the hit. */
  readonly hurtEffectType?: string;
  /** Milliseconds until it shows. */
  delayTime: number;
}

/** Health and energy as the bars have them. */
export interface BarValues {
  now_ui_hp: number;
  maxHp: number;
  nowMp: number;
  maxMp: number;
}

export interface IFighterUIInfo extends BarValues {
  /** 1 own side, 2 the other one. */
  campType: number;
  /** A hit of several parts is one entry; they show one after the other. */
  hurtQueue: (HurtInfo | HurtInfo[])[];
  /** What shows from this frame on. */
  nowHurtInfos: HurtInfo[];
  showType: FighterUIType;
  /** `showType` has changed. */
  needInit: boolean;
  needUpdate: boolean;
}

/** What news of somebody may bring. */
export interface ShownNews {
  readonly heroName?: string;
  readonly lvl?: number;
  readonly title?: string;
  readonly orgName?: string;
  readonly geneUnlockId?: string;
  readonly wingId?: number;
}

/** What shows of somebody besides the model: name plate, bars, and what he wears. */
export class RoleInfoComp extends BaseComp<typeof EAFCompType.RoleInfoComp> {
  /** The name plate is out of date. */
  needUpdate = true;

  constructor(
    readonly roleType: ROLE_TYPE,
    public info?: RoleInfo,
    public fighterUIInfo?: IFighterUIInfo,
  ) {
    super(EAFCompType.RoleInfoComp);
  }

  static updateRide(entity: IEntity, mountId: number): void {
    const player = playerOf(entity);
    if (!player || player.mountId === mountId) return;
    player.mountId = mountId;
    player.needUpdateMount = true;
  }

  static updatePet(entity: IEntity, petId: number, canShowPet = true): void {
    const player = playerOf(entity);
    if (!player) return;
    player.petId = petId;
    player.canShowPet = canShowPet;
    player.needUpdatePet = true;
  }

  static updateShowInfo(entity: IEntity, news: ShownNews): void {
    const comp = entity[EAFCompType.RoleInfoComp];
    if (!comp) return;
    const player = playerOf(entity);
    const hero = RoleInfoComp.getHeroInfo(entity);
    if (player) {
      player.title = news.title;
      player.orgName = news.orgName;
    }
    const named = player ?? hero;
    if (named) {
      named.nickName = news.heroName;
      named.lvl = news.lvl;
    }
    if (hero) RoleInfoComp.updateWorn(hero, news);
    comp.needUpdate = true;
  }

  static updateTitle(entity: IEntity, title: string): void {
    const { [EAFCompType.RoleInfoComp]: comp } = entity;
    const player = playerOf(entity);
    if (!comp || !player || player.title === title) return;
    player.title = title;
    comp.needUpdate = true;
  }

  /** What news leave out stays as it is. */
  static updateWorn(hero: IHeroInfoComp, { geneUnlockId, wingId }: ShownNews): void {
    if (geneUnlockId !== undefined && geneUnlockId !== hero.geneUnlockId) {
      hero.geneUnlockId = geneUnlockId;
      hero.needUpdateGeneUnlockEfShow = true;
    }
    if (wingId !== undefined && wingId !== hero.wingId) {
      hero.wingId = wingId;
      hero.needUpdateWingModelShow = true;
    }
  }

  /** Of a player or hero; monsters have no looks that change. */
  static getHeroInfo(entity: IEntity): IHeroInfoComp | undefined {
    const { roleType, info } = entity[EAFCompType.RoleInfoComp] ?? {};
    if (roleType === ROLE_TYPE.PLAYER) return playerOf(entity)?.heroInfo;
    return roleType === ROLE_TYPE.HERO && info && 'heroId' in info ? info : undefined;
  }

  /** Unique id of a hero, or id of a monster. */
  static getHeroId(entity: IEntity): number | undefined {
    const { info } = entity[EAFCompType.RoleInfoComp] ?? {};
    if (!info) return undefined;
    if ('heroInfo' in info) return info.heroInfo?.heroId;
    return 'heroId' in info ? info.heroId : undefined;
  }

  static initEntityFighterUIInfo(entity: IEntity, showType?: FighterUIType): void {
    const { [EAFCompType.Fighter]: fighter, [EAFCompType.RoleInfoComp]: comp } = entity;
    if (fighter && comp) RoleInfoComp.initFighterUIInfo(fighter, comp, showType);
  }

  /** For somebody who is not in the world yet. */
  static initFighterUIInfo(fighter: FighterComp, comp: RoleInfoComp, showType?: FighterUIType): void {
    comp.fighterUIInfo = RoleInfoComp.getFighterUIInfo(fighter, showType);
  }

  static getFighterUIInfo(
    fighter: FighterComp,
    showType: FighterUIType = FighterUIType.NORMAL,
  ): IFighterUIInfo {
    return {
      ...barValues(fighter),
      campType: fighter.campType,
      hurtQueue: [],
      nowHurtInfos: [],
      showType,
      needInit: true,
      needUpdate: true,
    };
  }

  static updateUIInfo(entity: IEntity): void {
    const bars = barsOf(entity);
    if (bars) bars.needUpdate = true;
  }

  static setFighterUIInfo(entity: IEntity, bars: IFighterUIInfo): void {
    const comp = entity[EAFCompType.RoleInfoComp];
    if (comp) comp.fighterUIInfo = bars;
  }

  /** What is no number counts as 0. */
  static updateFighterUIInfo(entity: IEntity, values: Readonly<Partial<BarValues>>): void {
    const bars = barsOf(entity);
    if (!bars) return;
    bars.now_ui_hp = values.now_ui_hp || 0;
    bars.maxHp = values.maxHp || 0;
    bars.nowMp = values.nowMp || 0;
    bars.maxMp = values.maxMp || 0;
    bars.needUpdate = true;
  }

  /** The bar moves at its next change. */
  static updateHp(entity: IEntity, hp: number, maxHp: number): void {
    const bars = barsOf(entity);
    if (!bars || Number.isNaN(hp + maxHp)) return;
    bars.now_ui_hp = hp;
    bars.maxHp = maxHp;
  }

  static updateMp(entity: IEntity, value: number): void {
    const bars = barsOf(entity);
    if (!bars || Number.isNaN(value)) return;
    bars.nowMp = value;
    bars.needUpdate = true;
  }

  static getNowUIHp(entity: IEntity): number | undefined {
    return barsOf(entity)?.now_ui_hp;
  }

  static setFighterUIShowType(entity: IEntity, showType: FighterUIType): void {
    const bars = barsOf(entity);
    if (!bars) return;
    bars.showType = showType;
    bars.needUpdate = true;
  }

  /** Parts of one hit show one after the other. */
  static setHurtInfos(entity: IEntity, _source: number | string, parts: readonly HurtInfo[]): void {
    const [first] = parts;
    if (first) barsOf(entity)?.hurtQueue.push(parts.length > 1 ? [...parts] : first);
  }

  /** The bar comes to the real health once all hits in the queue have shown. */
  static setUIHp(entity: IEntity, hp: number, maxHp: number): void {
    const bars = barsOf(entity);
    if (!bars) return;
    bars.now_ui_hp = bars.hurtQueue.flat().reduce((left, { hurt }) => left - hurt, hp);
    bars.maxHp = maxHp;
    bars.needUpdate = true;
  }

  static resetFighterUIInfo(
    entity: IEntity,
    values: Readonly<BarValues>,
    showType?: FighterUIType,
    keepsQueue = true,
  ): void {
    const bars = barsOf(entity);
    if (!bars) return;
    bars.now_ui_hp = values.now_ui_hp;
    bars.maxHp = values.maxHp;
    bars.nowMp = values.nowMp;
    bars.maxMp = values.maxMp;
    if (!keepsQueue) {
      bars.hurtQueue = [];
      bars.nowHurtInfos = [];
    }
    if (showType !== undefined) {
      bars.showType = showType;
      bars.needInit = true;
    }
    bars.needUpdate = true;
  }
}

/** Health and energy as a fighter has them. */
export const barValues = ({ baseData }: FighterComp): BarValues => ({
  now_ui_hp: baseData.now_hp,
  maxHp: baseData.hp,
  nowMp: baseData.now_power,
  maxMp: baseData.power,
});

const barsOf = (entity: IEntity): IFighterUIInfo | undefined =>
  entity[EAFCompType.RoleInfoComp]?.fighterUIInfo;

/** Nothing for all others. */
export function playerOf(entity: IEntity): IPlayerInfo | undefined {
  const info = entity[EAFCompType.RoleInfoComp]?.info;
  return info && 'heroInfo' in info ? info : undefined;
}

declare module '../../../../Torv/TorvCore/ECS/ECSCore' {
  interface Components {
    [EAFCompType.RoleInfoComp]: RoleInfoComp;
  }
}
