import { ECopy } from '#src/Const/ECopy';
import { MainViewState } from '#src/Const/MainViewState';
import { Module } from '#src/Torv/TorvCore/Module';
import type { Answer } from '#src/Torv/TorvCore/Net/ask';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { resultCode } from '#src/Torv/TorvCore/Net/resultCode';
import { format } from '#src/Torv/TorvCore/utils/format';
import { Signal } from '#src/Torv/TorvCore/utils/Signal';
import { refuse } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { coverWhile } from '../Common/touch/coverWhile';
import { hearParty } from './hearParty';
import { noTeam, Party } from './Party';
import { TeamConst, TeamViewState } from './TeamDefines';
import { TeamModel } from './TeamModel';
import { TeamUIView } from './view/TeamUIView';

/** Views behind the buttons. */
const [partyView, invitationView] = [391805, 391806];
/** A call for members to all, and to the guild. */
const [toWorld, toGuild] = [1, 2];

const { None, Invite, TeamList, Team, SureEnter } = TeamViewState;

/** The player's party: his ways into one, what its members do, and when it sets out. */
export class TeamModule extends Module {
  static readonly _name = 'team_m';
  readonly party = new Party();
  /** All members are ready, and go into this kind of instance now. */
  readonly onEnterCopy = new Signal<number>('onEnterCopy');
  private readonly model = new TeamModel(this.party);

  beforeLoginInit(): void {
    this.party.changed.add(this.showButtons, this);
    m.main_m.viewStateChange.add(() => isHome() || this.view?.changeViewState(None));
    hearParty(this.party, {
      onApplyRes: () => isHome() && void this.showTeamView(),
      onApplyInfoPush: () => m.main_m.updateBtnById(TeamConst.teamBtnId),
      onKickOut: () => this.view?.changeViewState(None),
      onMembersChange: () => void this.model.reqTeamMembersData(),
      onSure: () => void this.askSure(),
      onSureEnd: (push) => this.onSureEnd(push),
    });
  }

  afterLoginInit(): void {
    void this.model.checkTeamIdentity();
  }

  get isCaptain(): boolean {
    return this.party.isCaptain;
  }

  /** Opens the player's party, or those that he can join. */
  async showTeamView(): Promise<void> {
    const view = await m.uiMgr.showUI(TeamUIView);
    if (!view) return;
    if (this.party.teamId === noTeam) await this.showTeams(view);
    else await this.showTeam(view);
  }

  async showInviteTeamPopView(): Promise<void> {
    const view = await m.uiMgr.showUI(TeamUIView);
    view?.changeViewState(Invite);
  }

  /** Tells the server whether a run of the trial uses several entries. */
  timesChallage(): void {
    void this.model.reqTimesChallage(m.vip.getTimesChallengeStatus(ECopy.TeamTrial) > 0);
  }

  _inviteInfoLength(): number {
    return this.party.invitations.size;
  }

  _applyInfoLength(): number {
    return this.isCaptain ? this.party.applicants.size : 0;
  }

  async createTeam(copy: number): Promise<void> {
    await this.comeIn(await coverWhile(this.model.reqCreateTeam(copy), '请求创建队伍...'));
  }

  async refreshTeamList(): Promise<void> {
    explain(await coverWhile(this.model.reqTeamsData(), '获取队伍数据...'));
  }

  /** True when the application is on its way. */
  async applyEnterTeam(team: number): Promise<boolean> {
    const answer = await coverWhile(this.model.reqApplyEnterTeam(team), '发送申请中...');
    explain(answer);
    return answer.ok;
  }

  async dealInvite(isAgree: boolean, team: number, inviter: number): Promise<void> {
    const answer = await coverWhile(this.model.reqDealInvite(isAgree, team, inviter), '请求处理邀请...');
    if (isAgree) await this.comeIn(answer);
    else explain(answer);
  }

  async kickMember(player: number): Promise<void> {
    const answer = await coverWhile(this.model.reqKickOutMember(player), '发送请出队伍请求...');
    explain(answer);
    if (answer.ok) await this.model.reqTeamMembersData();
  }

  async leaveTeam(): Promise<void> {
    this.view?.changeViewState(None);
    explain(await this.model.reqLeaveTeam());
  }

  /** Offers to hand the lead over to a member. */
  showOperateView(player: number): void {
    const giveUpCap = async (): Promise<void> => {
      explain(await this.model.reqGiveCaptain(player));
      await this.model.reqTeamMembersData();
    };
    void m.common_popUp_m.showOperatList([{ title: '移交队长', skin: 1, cb: () => void giveUpCap() }]);
  }

  async showCanInvitePlayers(): Promise<void> {
    explain(await this.model.reqCanInvitePlayers());
    this.view?.showInvitePlayerPopView();
  }

  async invitePlayer(player: number): Promise<void> {
    explain(await this.model.reqInvitePlayer(player));
  }

  async dealApply(isAgree: boolean, player: number): Promise<void> {
    explain(await coverWhile(this.model.reqDealApply(isAgree, player), '请求处理申请...'));
    m.main_m.updateBtnById(TeamConst.teamBtnId);
  }

  async changePowerLimit(isOn: boolean, power: number): Promise<void> {
    explain(await this.model.reqChangePowerLimit(isOn, power));
  }

  async sendToWorld(): Promise<void> {
    explain(await this.model.reqSendToChat(toWorld));
  }

  async sendToGuild(): Promise<void> {
    if (m.guild_m.isGuild) explain(await this.model.reqSendToChat(toGuild));
    else refuse('请先加入兵团！');
  }

  /** Asks before the party gets another goal. */
  onSelectCopy(copy: number): void {
    const { party, model } = this;
    const name = m.st.getCopyOneData(copy)?.instance_name ?? '';
    const change = async (): Promise<void> => {
      explain(await coverWhile(model.reqSwitchCopyType(copy), '请求切换副本类型...'));
      party.changed.dispatch();
    };
    void m.common_tips.showTipsDialog({
      title: '提示',
      content: format(TeamConst.selectCopyTipsStr, party.copy?.name ?? '', name),
      sureBtn: { cb: () => void change() },
      cancelBtn: {},
      onClose: () => party.changed.dispatch(),
    });
  }

  /** The privileges of what the party is for. */
  onVipBtnClick(): void {
    m.teamtrial_m.entries.choose(() => this.timesChallage());
  }

  /** Asks all members whether they are ready. */
  async startEnterCopy(): Promise<void> {
    explain(await this.model.reqStartSureEnter());
  }

  async dealyReady(isAgree: boolean): Promise<void> {
    const text = `请求${isAgree ? '同意' : '拒绝'}...`;
    const answer = await coverWhile(this.model.reqDealReady(isAgree), text);
    explain(answer);
    if (!isAgree || !answer.ok) await this.reload();
  }

  private get view(): TeamUIView | undefined {
    return m.uiMgr.getUI(TeamUIView) ?? undefined;
  }

  private async showTeams(view: TeamUIView): Promise<void> {
    const answer = await coverWhile(this.model.reqTeamsData(), '正在获取队伍数据数据...', 0);
    explain(answer);
    if (answer.ok) view.changeViewState(TeamList);
    else m.uiMgr.hideUI(TeamUIView);
  }

  private async showTeam(view: TeamUIView): Promise<void> {
    const answer = await coverWhile(this.model.reqTeamMembersData(), '正在获取队伍数据...', 0);
    if (answer.timedOut) {
      explain(answer);
      m.uiMgr.hideUI(TeamUIView);
    } else if (this.party.isInTeam) {
      if (this.isCaptain) await this.model.reqApplyPlayers();
      view.changeViewState(Team);
    } else await this.showTeams(view);
  }

  /** The player has a party now; maybe also when the answer says nothing of it, or that he has one already. */
  private async comeIn(answer: Answer<unknown>): Promise<void> {
    explain(answer);
    if (!answer.ok) await this.model.reqTeamMembersData();
    if (answer.ok || this.party.members.length > 0) await this.reload();
  }

  /** Shows the party as it is now, if its window is still open then. */
  private async reload(): Promise<void> {
    const answer = await coverWhile(this.model.reqTeamMembersData(), '正在获取队伍数据...', 0);
    explain(answer);
    const { view } = this;
    if (view?.isShow()) view.changeViewState(answer.ok && this.party.isInTeam ? Team : None);
  }

  private async askSure(): Promise<void> {
    if (!isHome()) return;
    const view = this.view ?? (await m.uiMgr.showUI(TeamUIView));
    // it may be over by the time the window is there
    if (this.party.lessTime !== undefined) view?.changeViewState(SureEnter);
  }

  private onSureEnd(push: object): void {
    const code = resultCode(push);
    if (code !== 1) {
      explain({ ok: false, data: push, code, timedOut: false });
      void this.reload();
      return;
    }
    void this.setOut();
    this.view?.changeViewState(None);
  }

  /** Also after an answer was lost that would have told what the party is for. */
  private async setOut(): Promise<void> {
    const { party, model } = this;
    if (!party.copy) await model.reqTeamMembersData();
    if (party.copy) this.onEnterCopy.dispatch(party.copy.id);
  }

  /** The party has a button as long as there is one, the invitations while some wait. */
  private showButtons(): void {
    const { teamBtnId, inviteInfoBtnId } = TeamConst;
    const { isInTeam, invitations } = this.party;
    show(teamBtnId, isInTeam && m.YMain.get_is_open(partyView));
    show(inviteInfoBtnId, invitations.size > 0 && m.YMain.get_is_open(invitationView));
  }
}

/** Elsewhere the player fights, or goes to: no window of the party stays open, or comes up by itself. */
const isHome = (): boolean => m.main_m.curViewState !== MainViewState.NONE;

function show(button: number, isShown: boolean): void {
  const { main_m } = m;
  if (main_m.isBtnActive(button) === isShown) main_m.updateBtnById(button);
  else if (isShown) main_m.activeBtn(button);
  else main_m.unActiveBtn(button);
}

declare global {
  interface Registry {
    team_m: TeamModule;
  }
}
