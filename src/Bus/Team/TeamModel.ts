import { type Answer, ask } from '#src/Torv/TorvCore/Net/ask';
import { noTeam, type Party } from './Party';
import { basePlayer, captain, inOrder, memberOf, openTeam } from './records';
import { Reply, TeamConst } from './TeamDefines';

type Asked = Promise<Answer<unknown>>;

const replyOf = (isYes: boolean): Reply => (isYes ? Reply.yes : Reply.no);

/** Everything that the player asks of the server about parties. */
export class TeamModel {
  constructor(private readonly party: Party) {}

  /** Learns after a login whether the player is in a party. */
  async checkTeamIdentity(): Asked {
    const answer = await this.reqTeamMembersData();
    const { party } = this;
    // the button stays as a way to ask again
    if (answer.timedOut) party.changed.dispatch();
    else if (!answer.ok || !party.isInTeam) party.leave();
    else if (party.isCaptain) void this.reqApplyPlayers();
    return answer;
  }

  async reqTeamsData(): Asked {
    const answer = await ask(10350002, { id: 1 });
    if (answer.ok) this.party.teams = answer.data.teams.map(openTeam);
    this.party.changed.dispatch();
    return answer;
  }

  async reqApplyEnterTeam(t_id: number): Asked {
    const answer = await ask(10350003, { t_id });
    const team = this.party.teams.find(({ id }) => id === t_id);
    if (answer.ok && team) team.isApplyed = true;
    this.party.changed.dispatch();
    return answer;
  }

  async reqCreateTeam(copy: number): Asked {
    const answer = await ask(10350004, { instance_id: copy });
    if (answer.ok) {
      this.party.teams = [];
      this.party.enter();
    }
    return answer;
  }

  async reqDealInvite(isAgree: boolean, t_id: number, inviter_ply_id: number): Asked {
    const answer = await ask(10350006, { t_id, inviter_ply_id, is_agree: replyOf(isAgree) });
    this.party.invitations.delete(inviter_ply_id);
    if (isAgree && answer.ok) this.party.enter();
    else this.party.changed.dispatch();
    return answer;
  }

  /** A lost answer says nothing about the party: it is asked for again. */
  async reqTeamMembersData(): Asked {
    const answer = await ask(10350007, { id: 1 });
    const { party } = this;
    const { identity = 0, t_id = 0, copy_type = 0, members = [], is_enable, power = 0 } = answer.data ?? {};
    party.isCaptain = answer.ok && identity === captain;
    party.teamId = answer.ok ? t_id || noTeam : answer.timedOut ? undefined : noTeam;
    if (answer.ok) {
      party.members = t_id ? inOrder(members.map(memberOf), TeamConst.maxMembers) : [];
      party.limit = { isOn: Boolean(is_enable), power: power / 10_000 };
      party.setCopy(copy_type);
    }
    return answer;
  }

  reqKickOutMember(tar_ply_id: number): Asked {
    return ask(10350008, { tar_ply_id });
  }

  reqGiveCaptain(tar_ply_id: number): Asked {
    return ask(10350009, { tar_ply_id });
  }

  /** He is out at once, unless the server says otherwise. */
  async reqLeaveTeam(): Asked {
    this.party.leave();
    const answer = await ask(10350010, { id: 1 });
    if (!answer.ok) await this.checkTeamIdentity();
    return answer;
  }

  async reqSwitchCopyType(copy_type: number): Asked {
    const answer = await ask(10350011, { copy_type });
    if (answer.ok) this.party.setCopy(copy_type);
    return answer;
  }

  reqStartSureEnter(): Asked {
    return ask(10350012, { id: 1 });
  }

  async reqCanInvitePlayers(): Asked {
    const answer = await ask(10350014, { id: 1 });
    if (answer.ok) {
      this.party.guests = answer.data.players.map(({ base_info, is_invited }) => ({
        ...basePlayer(base_info),
        isInvited: is_invited === Reply.yes,
      }));
    }
    this.party.changed.dispatch();
    return answer;
  }

  async reqInvitePlayer(ply_id: number): Asked {
    const answer = await ask(10350015, { ply_id });
    const guest = this.party.guests.find(({ plyId }) => plyId === ply_id);
    if (guest) guest.isInvited = true;
    this.party.changed.dispatch();
    return answer;
  }

  async reqApplyPlayers(): Asked {
    const answer = await ask(10350016, { id: 1 });
    if (answer.ok) this.party.setApplicants(answer.data.players);
    return answer;
  }

  async reqDealApply(isAgree: boolean, ply_id: number): Asked {
    const answer = await ask(10350017, { is_agree: replyOf(isAgree), ply_id });
    this.party.applicants.delete(ply_id);
    this.party.changed.dispatch();
    return answer;
  }

  /** Without an answer the old setting holds. */
  async reqChangePowerLimit(isOn: boolean, power: number): Asked {
    const answer = await ask(10350018, { is_enable: isOn, power: power * 10_000 });
    if (answer.ok) this.party.limit = { isOn, power };
    this.party.changed.dispatch();
    return answer;
  }

  reqDealReady(isSure: boolean): Asked {
    return ask(10350023, { is_sure: replyOf(isSure) });
  }

  reqSendToChat(type: number): Asked {
    return ask(10350026, { type });
  }

  /** Has the trial use several entries at once, or one. */
  reqTimesChallage(is_open_vip_challage: boolean): Asked {
    return ask(10220014, { is_open_vip_challage });
  }
}
