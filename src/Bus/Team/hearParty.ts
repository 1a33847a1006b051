import type { vorlane_pt } from '#messages';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { refuse, tell } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import type { Party } from './Party';
import { teamItem } from './records';
import { Reply } from './TeamDefines';

/** What becomes of the player's party without his doing. */
interface PartyEvents {
  /** He has been taken in. */
  onApplyRes(): void;
  onApplyInfoPush(): void;
  /** He is out. */
  onKickOut(): void;
  onMembersChange(): void;
  /** All are asked whether they are ready; then it is known. */
  onSure(): void;
  onSureEnd(push: vorlane_pt.Sc_10350022): void;
}

/** Hears from the first login on what the server tells of parties. */
export function hearParty(party: Party, events: PartyEvents): void {
  hear(10350001, ({ nick_name }) => {
    if (nick_name) refuse(`玩家:${nick_name} 拒绝了你的申请`);
    else {
      party.enter();
      events.onApplyRes();
    }
  });
  hear(10350005, ({ invite_teams }) => {
    // it may not be known yet that there is no party
    if (party.teamId !== undefined && party.isInTeam) return;
    for (const { ply_id, base_info } of invite_teams) {
      if (party.invitations.has(ply_id)) continue;
      party.invitations.set(ply_id, { ...teamItem(base_info), inviterPlyId: ply_id });
    }
    party.changed.dispatch();
  });
  hear(10350013, ({ nick_name }) => refuse(`玩家${nick_name}拒绝了邀请`));
  hear(10350016, ({ players }) => {
    party.setApplicants(players);
    events.onApplyInfoPush();
  });
  hear(10350019, ({ is_enter, player_name, role_id }) => {
    const hasCome = is_enter === Reply.yes;
    const isOwn = role_id === m.YMain.plyId;
    if (isOwn && hasCome) return;
    tell(`${player_name}${hasCome ? '加入' : '离开'}了队伍`);
    if (isOwn) {
      party.leave();
      events.onKickOut();
    } else events.onMembersChange();
  });
  hear(10350020, ({ new_cap_name }) => {
    tell(`${new_cap_name}成为了新队长`);
    events.onMembersChange();
  });
  hear(10350021, (push) => {
    party.ask(push);
    events.onSure();
  });
  // it fails with the name of whoever isn't ready
  m.netMgr.on(10350022, ({ data }) => {
    party.ready.clear();
    party.lessTime = undefined;
    if (data) events.onSureEnd(data);
  });
  hear(10350024, ({ role_id, state }) => {
    const member = party.members.find((one) => one?.plyId === role_id);
    const isOnline = state === 1;
    if (!member || member.isOnline === isOnline) return;
    member.isOnline = isOnline;
    tell(`${member.nickName}${isOnline ? '上' : '离'}线了`);
    party.changed.dispatch();
  });
  hear(10350025, ({ copy_type }) => party.setCopy(copy_type));
}
