/*
 * Turns the server's party messages into the records that the party's screens draw, and reads from
 * the tables which instances a party can play. teamItem and basePlayer map what is common;
 * openTeam and memberOf spread their result and add one flag each. Fields that a message lacks get
 * defaults, so callers needn't check for them.
 */
import type { vorlane_pt } from '#messages';
import { Reply } from './TeamDefines';

/** `identity` of whoever leads a party. */
export const captain = 3;
const online = 1;

/** A party as lists show it. */
export interface TeamItem {
  readonly id: number;
  readonly copyType: number;
  readonly copyShortName: string;
  readonly captainNick: string;
  readonly captainPower: number;
  readonly memberNum: number;
  readonly max: number;
}

export interface OpenTeam extends TeamItem {
  isApplyed: boolean;
}

export interface Invitation extends TeamItem {
  /**
   * hearParty keys the party's invitations by this id, so one inviter has one entry at a time.
   */
  readonly inviterPlyId: number;
}

export interface BasePlayer {
  readonly plyId: number;
  readonly nickName: string;
  readonly power: number;
  readonly classId: number;
  readonly icon: string | undefined;
  readonly isCaptain: boolean;
}

export interface Member extends BasePlayer {
  /**
   * Not readonly, because hearParty flips it in place when the server reports somebody going on or
   * off line.
   */
  isOnline: boolean;
}

export interface Guest extends BasePlayer {
  isInvited: boolean;
}

export interface ReadyMember extends BasePlayer {
  isSure: boolean;
}

/** A kind of instance that parties can play. */
export interface CopyTypeItem {
  readonly id: number;
  readonly name: string;
  readonly hasVip: boolean;
}

/**
 * Null gives a record filled with the defaults, not null.
 */
export function teamItem(team: vorlane_pt.Pt_BaseTeam | null): TeamItem {
  const { t_id = 0, copy_type = 0, captain_name = '', captain_power = 0, num = 0, max = 0 } = team ?? {};
  return {
    id: t_id,
    copyType: copy_type,
    copyShortName: m.st.getCopyOneData(copy_type)?.short_name ?? '',
    captainNick: captain_name,
    captainPower: captain_power,
    memberNum: num,
    max,
  };
}

export function basePlayer(player: vorlane_pt.Pt_BaseTeamPlayer | null): BasePlayer {
  const { ply_id = 0, nick_name = '', power = 0, class_id = 0, identity = 0 } = player ?? {};
  return {
    plyId: ply_id,
    nickName: nick_name,
    power,
    classId: class_id,
    icon: m.st.GetHeroHeadRes(class_id),
    isCaptain: identity === captain,
  };
}

export const openTeam = ({ base_info, is_applyed }: vorlane_pt.Pt_ApplyTeam): OpenTeam => ({
  ...teamItem(base_info),
  isApplyed: is_applyed === Reply.yes,
});

export const memberOf = ({ base_info, state }: vorlane_pt.Pt_TeamMember): Member => ({
  ...basePlayer(base_info),
  isOnline: state === online,
});

/** The captain first; a free place last, while there is one. */
export function inOrder(members: readonly Member[], places: number): (Member | undefined)[] {
  // The filter makes a new array, so reverse leaves the caller's list alone. With captain C, the
  // input A, C, B comes out as C, B, A.
  const others = members.filter(({ isCaptain }) => !isCaptain).reverse();
  const all = [...members.filter(({ isCaptain }) => isCaptain), ...others];
  // However many places are free, one undefined at most is added: one member with 3 places gives 2
  // entries, and 3 members stay 3.
  return all.length < places ? [...all, undefined] : all;
}

/** The kinds of instances that parties can play. */
export const copyTypes = (): CopyTypeItem[] =>
  [...m.st.table.cfg_instance.rows.values()]
    .filter(({ form_team }) => form_team)
    .map(({ instance_type: id, instance_name: name, vip_function }) => ({
      id,
      name,
      hasVip: vip_function !== undefined,
    }));
