/*
 * Shows the party window that state names and leaves its drawing to OpenTeams, Members, Applicants
 * or ReadyCheck; invitations and guests are drawn here. changeViewState is the way in: it stores
 * the state, closes the windows laid over the party's own, shows or hides the view and redraws.
 * The parts share one layout and read m.team_m.party whenever they draw, so none of them has to be
 * told what has changed.
 */
import type { Box } from '#engine';
import { TeamViewLayout } from '#layouts/Scenes/team/TeamView';
import { LayerType } from '#src/Const/LayerType';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { PopUpWindowComp } from '../../Common/PopUpWindowComp';
import { LiveView } from '../../Common/pages/LiveView';
import { TeamConst, TeamViewState } from '../TeamDefines';
import { Applicants } from './Applicants';
import { Members } from './Members';
import { OpenTeams } from './OpenTeams';
import { ReadyCheck } from './ReadyCheck';

const { None, Invite, TeamList, Team, SureEnter } = TeamViewState;

/** Everything around a party: those that can be joined, one's own, and whether all are ready. */
export class TeamUIView extends LiveView<TeamViewLayout> {
  static readonly _name = 'TeamUIView';
  static readonly layout = TeamViewLayout;
  override layerType = LayerType.PopUpUILayer;
  /**
   * Chat belongs here because the members' seats show what they have just said.
   */
  protected override readonly follows = [m.team_m.party.changed, m.YMain.chat.changed];
  private state = None;
  /**
   * This and the next three are built in afterInit, since they need the layout; draw relies on
   * them.
   */
  private openTeams!: OpenTeams;
  private members!: Members;
  private applicants!: Applicants;
  private readyCheck!: ReadyCheck;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { ui } = this;
    this.openTeams = new OpenTeams(ui);
    this.members = new Members(ui, () => this.redraw());
    this.applicants = new Applicants(ui);
    this.readyCheck = new ReadyCheck(ui);
    // Closing one of these main windows sets the state to None, which hides the whole view; the
    // two windows below merely uncover the party's own.
    for (const window of [ui.teamListPopView, ui.inviteTeamPopView, ui.teamPopView]) {
      onClose(window, () => this.changeViewState(None));
    }
    for (const window of [ui.invitePlayerPopView, ui.applyPlayerPopView]) {
      onClose(window, () => this.showOver(window, false));
    }
    // Closing the ready check counts as a no. Just the window is hidden here, and state is left as
    // it is.
    onClose(ui.surePopView, () => {
      ui.surePopView.visible = false;
      void m.team_m.dealyReady(false);
    });
    ui.showApplyBtn.on('click', this.showApplicants, this);
    ui.inviteList.pointerHandler = ({ kind, target }, index) => {
      const { id = 0, inviterPlyId = 0 } = this.invitations[index] ?? {};
      if (kind !== 'click' || !['agreeBtn', 'refuseBtn'].includes(target.name)) return;
      void m.team_m.dealInvite(target.name === 'agreeBtn', id, inviterPlyId);
    };
    ui.playerList.pointerHandler = ({ kind, target }, index) => {
      const guest = m.team_m.party.guests[index];
      // A guest who is already invited isn't asked again.
      if (kind === 'click' && target.name === 'btn' && guest && !guest.isInvited) {
        void m.team_m.invitePlayer(guest.plyId);
      }
    };
  }

  changeViewState(state: TeamViewState): void {
    // Asking for the current state changes nothing, so a window open over the party's own stays
    // open.
    if (this.state === state) return;
    // Stored before onHide or onShow, so whatever they lead to reads the new state already.
    this.state = state;
    // Neither window may outlast a change of state; closing them also brings back the hint that
    // they cover.
    this.showOver(this.ui.invitePlayerPopView, false);
    this.showOver(this.ui.applyPlayerPopView, false);
    if (state === None) this.onHide();
    else if (!this.isShow()) this.onShow();
    this.redraw();
  }

  showInvitePlayerPopView(): void {
    // Ignored in other states, as the window lies over the party's own.
    if (this.state === Team) this.showOver(this.ui.invitePlayerPopView, true);
  }

  override afterHide(): void {
    // However the view was hidden, the state must be None again; otherwise changeViewState would
    // take a request for the same window as no change and not show it.
    this.state = None;
    super.afterHide();
  }

  protected override draw(): void {
    const { ui, state } = this;
    ui.teamListPopView.visible = state === TeamList;
    ui.inviteTeamPopView.visible = state === Invite;
    ui.teamPopView.visible = state === Team;
    ui.surePopView.visible = state === SureEnter;
    if (state === TeamList) this.openTeams.draw();
    if (state === Invite) this.drawInvitations();
    if (state === SureEnter) this.readyCheck.draw();
    // What follows fills the party's own window and the two over it, so the other states stop
    // here.
    if (state !== Team) return;
    this.members.draw();
    this.applicants.draw();
    this.drawGuests();
  }

  private showApplicants(): void {
    this.showOver(this.ui.applyPlayerPopView, true);
    // Unlike draw, open puts the party's current power limit back in place of what was typed
    // earlier.
    this.applicants.open();
  }

  /** A window over the party's own, whose hint would show below its own one. */
  private showOver(window: Box, isShown: boolean): void {
    window.visible = isShown;
    this.ui.teamPopView_tips.visible = !isShown;
  }

  private get invitations() {
    // Spreading keeps the map's insertion order, so the index of a clicked row finds the
    // invitation that was drawn there.
    return [...m.team_m.party.invitations.values()];
  }

  private drawInvitations(): void {
    this.ui.noInvitations.visible = this.invitations.length === 0;
    this.ui.inviteList.fill(
      this.invitations.map(({ captainNick, captainPower, memberNum, max, copyShortName }, i) => ({
        bg: i % 2 === 0,
        capName: captainNick,
        capPower: `战力 ${numTranfer(captainPower)}`,
        memberNum: `${memberNum}/${max}`,
        copyName: copyShortName,
      })),
    );
  }

  private drawGuests(): void {
    const { invitePlayerBtnStr, isInvitedBtnStr, defaultHeadIcon } = TeamConst;
    this.ui.noGuests.visible = m.team_m.party.guests.length === 0;
    this.ui.playerList.fill(
      m.team_m.party.guests.map(({ nickName, power, icon, isInvited }, i) => ({
        bg: i % 2 === 0,
        icon: icon ?? defaultHeadIcon,
        name: nickName,
        power: `战力 ${numTranfer(power)}`,
        btn: {
          invite: !isInvited,
          invited: isInvited,
          btnL: isInvited ? isInvitedBtnStr : invitePlayerBtnStr,
        },
      })),
    );
  }
}

function onClose(window: Box, close: () => void): void {
  // A window without this script is left as it is, with no handler for closing.
  const popup = window.getScript(PopUpWindowComp);
  if (popup) popup.closeCb = close;
}
