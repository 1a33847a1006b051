/** Who somebody is, for name plates and whatever is worn. */
export const ROLE_TYPE = {
  NONE: 0,
  /** A player's leader. */
  PLAYER: 1,
  /** Another hero of a squad. */
  HERO: 2,
  MONSTER: 3,
  /** People, things and bosses that stand on a map. */
  NPC: 4,
} as const;
export type ROLE_TYPE = (typeof ROLE_TYPE)[keyof typeof ROLE_TYPE];

/** A hero, or a monster. Flags ask for a change of looks. */
export interface IHeroInfoComp {
  nickName?: string;
  lvl?: number;
  /** Unique id of the hero; that of the monster's row. */
  heroId: number;
  clasId: number;
  clasName?: string;
  /** Class × 10000 + number of genes: how it glows. */
  geneUnlockId?: string;
  needUpdateGeneUnlockEfShow?: boolean;
  geneUnlockEfKeys?: readonly string[];
  /** Piece of equipment that is worn as a wing. */
  wingId?: number;
  needUpdateWingModelShow?: boolean;
  wingModelCacheKey?: string;
}

export interface IPlayerInfo {
  nickName?: string;
  lvl?: number;
  /** Picture of the worn title. */
  title?: string;
  /** Name of the guild. */
  orgName?: string;
  /** Id of the player, when others see him. */
  uid?: number;
  /** Military rank; without one that of the level counts. */
  rank?: number;
  heroInfo: IHeroInfoComp | undefined;
  /** Piece of equipment that follows as a pet; 0 for none. */
  petId?: number;
  canShowPet?: boolean;
  needUpdatePet?: boolean;
  /** Row of the mount; 0 for none. */
  mountId?: number;
  needUpdateMount?: boolean;
}

export interface INPCInfo {
  nickName: string;
  lvl: number;
  /** What it says, one line after the other. */
  dialog: readonly string[];
  npcId: number;
  isNPC: true;
  /** Seconds that a line shows. */
  dialog_interval: number;
  /** Says the next line; `done` runs when it has gone. */
  showDialog?: (done?: () => void) => void;
}

/** A boss that stands on a map. */
export interface IMapBossInfo extends INPCInfo {
  now_hp?: number;
  maxHp?: number;
  /** Seconds until it is alive again. */
  countdownTime?: number;
  /** 1 alive, 2 dead. */
  state?: number;
  copy_id?: number;
}

export type RoleInfo = IPlayerInfo | IHeroInfoComp | INPCInfo | IMapBossInfo;
