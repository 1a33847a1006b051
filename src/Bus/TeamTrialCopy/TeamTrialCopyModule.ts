import { ECopy } from '#src/Const/ECopy';
import { EVipFunction } from '#src/Const/vip';
import { Module } from '#src/Torv/TorvCore/Module';
import { explain } from '#src/Torv/TorvCore/Net/explain';
import { hear } from '#src/Torv/TorvCore/Net/hear';
import { showTipsDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';
import { onceInGame } from '../Common/opening/onceInGame';
import { onceOpen } from '../Common/opening/onceOpen';
import { watchDot } from '../Common/opening/watchDot';
import { coverWhile } from '../Common/touch/coverWhile';
import { addTab } from '../CommonBg/addTab';
import { TRIAL_ENTER_TYPE, TRIAL_PROTO, TrialConst } from './TeamTrialDefines';
import { TrialRun } from './TrialRun';
import { TeamTrialEnterUIView } from './UI/TeamTrialEnterUIView';

/** Its window, and its button on the main screen. */
const [window, button] = ['TeamTrial', 309];

/** Nine exams in the training yard, alone or as a party. */
export class TeamTrialCopyModule extends Module {
  static readonly _name = 'teamtrial_m';
  readonly run = new TrialRun();
  readonly model = this.run.model;
  readonly entries = this.model.entries;

  initModule(): void {
    const { run, model } = this;
    model.info.changed.add(this.restorePrivileges, this);
    hear(TRIAL_PROTO.ON_COPY_INFO_UPDATE, (push) => run.onProgress(push));
    hear(TRIAL_PROTO.ON_DROP_PUSH, (push) => run.onDrop(push));
    hear(TRIAL_PROTO.ON_PLAYER_UPDATE_IN_BOSS, ({ role_list }) => run.fight.onRoles(role_list));
    hear(TRIAL_PROTO.ON_RECONECT, ({ layer_id }) => {
      if (layer_id && !run.isInside) onceInGame(() => run.enterLayer(layer_id), this);
    });
    onceOpen(
      TrialConst.viewId,
      () => {
        const icon = 'uiRes/common-tabs-icon/icon_sys_zuduizuozhan.png';
        addTab(window, TeamTrialEnterUIView, '异血九杀', icon, { isShowDot: () => this.showRedDot() });
        m.team_m.onEnterCopy.add(this.teamEnter, this);
        watchDot(button, model.info.changed);
      },
      this,
    );
  }

  async showTrialEnterView(): Promise<void> {
    if (m.YMain.get_is_open(TrialConst.viewId)) {
      await m.common_tab.showETabViewByType(window, TeamTrialEnterUIView._name);
    } else showTipsDownToUp('功能未开启', 35, true);
  }

  /** Whether there is an entry left. */
  showRedDot(): boolean {
    return (this.model.info.known()?.challenge_num ?? 0) > 0;
  }

  /** The server knows from earlier days whether a run uses several entries. */
  private restorePrivileges(): void {
    const { entries, model } = this;
    if (entries.timesChanges || !model.info.value?.is_open_vip_challage) return;
    const percent = m.vip.getCurTimesChallenge(ECopy.TeamTrial);
    entries.timesChanges = { type: EVipFunction.TIMES_CHANGE, isAutoAction: true, percent };
    m.vip.setTimesChallengeStatus(ECopy.TeamTrial, percent);
  }

  async singleEnter() {
    const answer = await coverWhile(this.model.reqUseCountEnter(TRIAL_ENTER_TYPE.SIGLE));
    if (answer.ok) void this.run.begin();
    return answer;
  }

  /** All of the party are ready: each goes in. */
  async teamEnter(copy: number): Promise<void> {
    if (copy !== ECopy.TeamTrial) return;
    const enter = async (): Promise<void> => {
      const answer = await this.model.reqUseCountEnter(TRIAL_ENTER_TYPE.TEAM);
      explain(answer);
      if (answer.ok) await this.run.begin();
    };
    await coverWhile(enter(), '正在进入副本...');
  }
}

declare global {
  interface Registry {
    teamtrial_m: TeamTrialCopyModule;
  }
}
