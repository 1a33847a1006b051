/** Messages of the trial. */
export const TRIAL_PROTO = {
  REQ_TRIAL_COUNT: 10220001,
  REQ_ENTER_TRIAL: 10220002,
  REQ_START_COPY: 10220003,
  /** The same once a second, by itself. */
  ON_COPY_INFO_UPDATE: 10220003,
  REQ_BUY_CHALLENGE_COUNT: 10220004,
  NOTIFY_KILL_MONSTER: 10220005,
  REQ_START_FIGHT: 10220006,
  ON_DROP_PUSH: 10220007,
  REQ_EXIT_FIGHT: 10220008,
  REQ_EXIT_TRIAL: 10220009,
  ON_PLAYER_UPDATE_IN_BOSS: 10220010,
  ON_RECONECT: 10220011,
  REQ_ALL_LAYER_USE_TIME: 10220012,
  REQ_OPEN_AUTO_MANAGE: 10220013,
} as const;

/** What the player sees of a layer. */
export enum TeamTrialUIViewState {
  NONE,
  /** He walks between the targets. */
  IN_COPY,
  /** He fights one of them. */
  IN_BATTLE,
}

/** Marks, the best first. */
export enum TeamTrialScoreChar {
  S,
  A,
  B,
  C,
  D,
}

/** Kinds of targets. */
export enum TRIAL_PASS_TYPE {
  NONE,
  BOSS,
  NORMAL,
  BRUSH,
}

export enum TRIAL_PASS_FIGHT_STATE {
  NONE,
  UNFIGHTING,
  FIGHTING,
  END,
  /** Nobody else gets into its fight. */
  FULL,
}

export enum TRIAL_ENTER_TYPE {
  NONE,
  SIGLE,
  TEAM,
}

export const TrialConst = {
  viewId: 391803,
  viewKey: {
    infoView: 'TeamTrialInfoUIView',
    enterView: 'TeamTrialEnterUIView',
    popView: 'TeamTrialPopUIView',
  },
  str: {
    resultLvl: '第{0}考',
    resultTime: '考核时长:{0}分{1}秒',
    loseTips: '下次努力,{0}分{1}秒内完成,可进入下一考',
    leaveSureLabel: '离开({0})',
    nextSureLabel: '下一考({0})',
    autoManageActiveTips: '通关评价达到{0}级激活自动托管',
    openAutoManageBtnStr: '开启托管',
    closeAutoManageBtnStr: '关闭托管',
  },
  resultTitleImgs: {
    vitory: 'uiRes/teamTrial/img_trial_a.png',
    lose: 'uiRes/teamTrial/img_trial_c.png',
  },
  progBarSkin: {
    bloodSkin: 'uiRes/teamTrial/progress_team_b.png',
    progSkin: 'uiRes/teamTrial/m_jy.png',
  },
  layerAutoIconRoot: 'uiRes/teamTrial/',
} as const;
