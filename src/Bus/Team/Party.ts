import type { vorlane_pt } from '#messages';
import { chatChannelType } from '#src/Const/chatChannels';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import {
  type BasePlayer,
  basePlayer,
  type CopyTypeItem,
  copyTypes,
  type Guest,
  type Invitation,
  type Member,
  type OpenTeam,
  type ReadyMember,
} from './records';
import { Reply } from './TeamDefines';

/** No party; without any id it isn't known yet whether there is one. */
export const noTeam = -1;

/** The player's party, and his ways into one, as the server last told of them. */
export class Party {
  readonly changed = new Signal('party');
  teamId: number | undefined;
  isCaptain = false;
  copy: CopyTypeItem | undefined;
  /** The captain first; undefined for a free place. */
  members: readonly (Member | undefined)[] = [];
  limit = { isOn: false, power: 0 };
  /** Those that take somebody in. */
  teams: readonly OpenTeam[] = [];
  /** Whoever can be asked to join. */
  guests: readonly Guest[] = [];
  readonly applicants = new Map<number, BasePlayer>();
  /** By who has sent them. */
  readonly invitations = new Map<number, Invitation>();
  readonly ready = new Map<number, ReadyMember>();
  /** Seconds in which all have to say whether they are ready. */
  lessTime: number | undefined;

  /** Also while nobody knows. */
  get isInTeam(): boolean {
    return this.teamId !== noTeam;
  }

  setCopy(copy: number): void {
    this.copy = copyTypes().find(({ id }) => id === copy);
    this.changed.dispatch();
  }

  /** The player has come into a party; who is in it has to be asked. */
  enter(): void {
    this.teamId = undefined;
    this.copy = undefined;
    this.invitations.clear();
    this.settle();
  }

  leave(): void {
    this.lessTime = undefined;
    this.teamId = noTeam;
    this.isCaptain = false;
    this.members = [];
    this.guests = [];
    for (const list of [this.ready, this.applicants]) list.clear();
    m.YMain.chat.forget(chatChannelType.team);
    this.settle();
  }

  /** Takes over who waits for an answer; who isn't listed any more has gone. */
  setApplicants(players: readonly vorlane_pt.Pt_BaseTeamPlayer[]): void {
    this.applicants.clear();
    for (const player of players) this.applicants.set(player.ply_id, basePlayer(player));
    this.changed.dispatch();
  }

  ask({ members, less_time }: vorlane_pt.Sc_10350021): void {
    for (const { base_info, is_sure } of members) {
      const isSure = is_sure === Reply.yes;
      const player = basePlayer(base_info);
      const known = this.ready.get(player.plyId);
      if (known) known.isSure = isSure;
      else this.ready.set(player.plyId, { ...player, isSure });
    }
    this.lessTime = less_time;
    this.changed.dispatch();
  }

  /** The chat has a channel for the party. */
  private settle(): void {
    this.changed.dispatch();
    void m.YMain.chat.viable.load();
  }
}
