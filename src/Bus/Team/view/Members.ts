/*
 * Draws the player's party as a list of seats and passes what is clicked there on to m.team_m. The
 * constructor wires the list, the buttons and the instance picker once; draw then refills them
 * from m.team_m.party, of which no copy is kept here. A seat also shows its member's latest line
 * of team chat, and a timer calls the owner's redraw when that line has been up long enough.
 */
import { realClock } from '#engine';
import type { TeamViewLayout } from '#layouts/Scenes/team/TeamView';
import { chatChannelType } from '#src/Const/chatChannels';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { numTranfer } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { EComboxComp } from '../../Common/EComboxComp';
import { copyTypes, type Member } from '../records';
import { TeamConst } from '../TeamDefines';

/** Seconds for which one sees what somebody says. */
const shown = 6;
const grey = '#7d8894';

const { kickOutBtnStr, leaveTeamBtnStr, inviteBtnStr, outLineMemberNameStr, powerStr } = TeamConst;

/** The player's party before the gate: who stands there, and what its captain can do. */
export class Members {
  /**
   * The picker gets this very array as its data: the index that it reports is looked up here, and
   * draw selects an entry of it.
   */
  private readonly copies = copyTypes().map((copy) => ({ ...copy, label: copy.name }));

  /** `redraw` once a word has been read. */
  constructor(
    private readonly ui: TeamViewLayout,
    private readonly redraw: () => void,
  ) {
    const { memberList, vipBtn, sendToWorldBtn, sendToGuildBtn, startSureBtn } = ui;
    const { team_m } = m;
    memberList.pointerHandler = ({ kind, target }, index) => {
      // draw fills the list from party.members in the same order, so the row's index finds the
      // member.
      if (kind === 'click') this.act(target.name, team_m.party.members[index]);
    };
    vipBtn.on('click', () => team_m.onVipBtnClick(), this);
    sendToWorldBtn.on('click', () => void team_m.sendToWorld(), this);
    sendToGuildBtn.on('click', () => void team_m.sendToGuild(), this);
    startSureBtn.on('click', () => void team_m.startEnterCopy(), this);
    if (!this.combo) return;
    this.combo.datas = this.copies;
    this.combo.init((_, index) => {
      const copy = this.copies[index];
      if (copy) team_m.onSelectCopy(copy.id);
    });
  }

  draw(): void {
    const { ui, combo } = this;
    const { members, isCaptain, copy, applicants } = m.team_m.party;
    // An undefined entry in members stands for a free place and is drawn as the seat with the
    // invite button.
    ui.memberList.fill(members.map((member) => (member ? this.seat(member) : freeSeat)));
    ui.noCmdTips.visible = !isCaptain;
    ui.bottomBtnBox.visible = isCaptain;
    ui.vipBtn.visible = copy?.hasVip ?? false;
    ui.dot.visible = applicants.size > 0;
    if (!combo) return;
    combo.enable = isCaptain;
    combo.selectData = this.copies.find(({ id }) => id === copy?.id);
  }

  private get combo(): EComboxComp | null {
    return this.ui.ECombox.getScript(EComboxComp);
  }

  /**
   * What a click does depends on whose seat it is. A free one opens the players to invite, for a
   * captain or not; one's own lets one leave; somebody else's answers to the captain alone, who
   * can kick from the button or open the operations from the icon.
   */
  private act(button: string, member: Member | undefined): void {
    const { team_m, YMain } = m;
    if (!member) {
      if (['cmdBtn', 'add', 'emptyBg'].includes(button)) void team_m.showCanInvitePlayers();
    } else if (member.plyId === YMain.plyId) {
      if (button === 'cmdBtn') void team_m.leaveTeam();
    } else if (team_m.isCaptain) {
      if (button === 'cmdBtn') void team_m.kickMember(member.plyId);
      if (button === 'icon') team_m.showOperateView(member.plyId);
    }
  }

  /**
   * The button under a seat is there for its owner, to leave, and for the captain on all seats: he
   * reads the leave label on his own and the kick label on the others.
   */
  private seat({ plyId, nickName, power, icon, classId, isCaptain, isOnline }: Member) {
    const isOwn = plyId === m.YMain.plyId;
    const color = isOnline ? '#ffffff' : grey;
    const word = this.wordOf(nickName);
    return {
      emptyBg: false,
      add: false,
      figure: { visible: true, skin: m.st.getHeroBodyPic(classId) ?? '', grey: !isOnline },
      word: { visible: word !== undefined, text: word ?? '' },
      bg: true,
      icon: { visible: true, skin: icon ?? '', grey: !isOnline },
      name: { visible: true, text: isOnline ? nickName : format(outLineMemberNameStr, nickName), color },
      power: { visible: true, text: format(powerStr, numTranfer(power) ?? ''), color },
      capFlag: isCaptain,
      cmdBtn: {
        visible: isOwn || m.team_m.isCaptain,
        label: isOwn ? leaveTeamBtnStr : kickOutBtnStr,
      },
    };
  }

  /** What somebody has just said to the party. */
  private wordOf(name: string): string | undefined {
    const lines = m.YMain.chat.getChatTxtByType(chatChannelType.team) ?? [];
    const line = lines.findLast(({ nickname }) => nickname === name);
    // serverTime is in milliseconds and line.time in seconds. A line of second 1000 at serverTime
    // 1002500 has 6 - 2.5 = 3.5 seconds left.
    const left = line ? shown - (DateUtil.serverTime / 1000 - line.time) : 0;
    if (!line || left <= 0) return undefined;
    // Nothing else need change when the line runs out, so the redraw that removes it is booked
    // here, 3500 ms ahead in that example.
    realClock.once(1000 * left, this, this.redraw);
    return line.msg_txt;
  }
}

/**
 * Names the same parts as seat does, so a row that held a member before has each of them reset.
 */
const freeSeat = {
  emptyBg: true,
  add: true,
  figure: false,
  word: false,
  bg: false,
  icon: false,
  name: false,
  power: false,
  capFlag: false,
  cmdBtn: { visible: true, label: inviteBtnStr },
};
