/** Small tasks of a guild, which share a dialog. */
export enum GuildTip {
  create = 1,
  appoint,
  bulletin,
  applySet,
  hallUp,
  researchUp,
  shopUp,
}

/** Offices: a smaller number is a higher one. */
export enum Office {
  leader = 1,
  deputy,
  elder,
  member,
}

/** Names of the offices, by their numbers. */
export const officeNames: Readonly<Record<number, string>> = {
  [Office.leader]: '团长',
  [Office.deputy]: '副团长',
  [Office.elder]: '长老',
  [Office.member]: '成员',
};

/** What a guild is to somebody who reads the list. */
export enum ApplyState {
  barred,
  allowed,
  asked,
}

/** Why the server tells of the player's place. */
export enum GuildNews {
  none,
  dissolved,
  expelled,
  joined,
}

/** How a boss is. */
export enum BossState {
  waiting = 1,
  open,
  killed,
}

/** How far a bounty is. */
export enum BountyState {
  offered = 1,
  runs,
  waits,
  done = 5,
  /** It runs, and others are asked for help. */
  callsForHelp,
}

/** What the player does with a bounty, as requests name it. */
export enum BountyAct {
  take = 1,
  giveUp,
  callForHelp,
}

/** The places of the yard, as rows of `cfg_uiview`. */
export const guildPlaces = {
  hall: 391903,
  research: 391904,
  shop: 391905,
  boxes: 391906,
  bounties: 391907,
} as const;

/** Functions of `cfg_functionopen` that open the buildings. */
export const guildFunctions = { boxes: 381703, research: 381704, shop: 381705, hall: 381707 } as const;
