import { General } from '#src/Const/General';
/** Buttons of the main screen, rows of the tables, and what stands on the party's window. */
export const TeamConst = {
  teamBtnId: 900,
  inviteInfoBtnId: 901,
  /** Row of `cfg_general` with the seconds between two looks at the open parties. */
  teamListRefreshTimeId: General.partyPause,
  maxMembers: 4,
  selectCopyTipsStr:
    '当前队伍目标副本时：[t=color:#FCD035]{0}[/t]<br/> 确定要切换到[t=color:#62E643]{1}[/t]吗？',
  powerStr: '总战力:{0}',
  outLineMemberNameStr: '{0}(离线)',
  kickOutBtnStr: '请出队伍',
  leaveTeamBtnStr: '退出',
  inviteBtnStr: '邀请入队',
  refreshBtnStr: '刷新{0}',
  canApplyBtnStr: '申请加入',
  applyedBtnStr: '已申请',
  invitePlayerBtnStr: '邀请',
  isInvitedBtnStr: '已邀请',
  applyBtnEnableSkin: 'uiRes/common2/ty_btn_yellow_small.png',
  applyBtnUnableSkin: 'uiRes/common2/ty_btn_gray_small.png',
  defaultHeadIcon: 'uiRes/common2/ty_lab_head.png',
} as const;

/** What the party's window shows. */
export enum TeamViewState {
  None,
  /** Invitations that the player has. */
  Invite,
  /** Parties that he can ask to join. */
  TeamList,
  /** His own. */
  Team,
  /** Whether all are ready. */
  SureEnter,
}

/** Yes and no, as messages carry them. */
export enum Reply {
  yes = 1,
  no = 2,
}
