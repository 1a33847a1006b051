import { TeamTrialEnterViewLayout } from '#layouts/Scenes/TeamTrialCopy/TeamTrialEnterView';
import { ECopy } from '#src/Const/ECopy';
import { Language } from '#src/Const/Language';
import { LayerType } from '#src/Const/LayerType';
import { BBCodeComp } from '../../Common/BBCodeComp';
import { showRewards } from '../../Common/goods/showRewards';
import { LiveView } from '../../Common/pages/LiveView';
import { showRules } from '../../Common/pages/showRules';
import { TrialConst } from '../TeamTrialDefines';

/** The way past the nine exams, what they bring, and the ways in. */
export class TeamTrialEnterUIView extends LiveView<TeamTrialEnterViewLayout> {
  static readonly _name = TrialConst.viewKey.enterView;
  static readonly layout = TeamTrialEnterViewLayout;
  override layerType = LayerType.UseCommonTabViewLayer;
  protected override readonly follows = [m.teamtrial_m.model.info.changed, m.teamtrial_m.model.times.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { singleBtn, teamEnterBtn, helperEnterBtn, addBtn, vipBtn, info_btn, awardList } = this.ui;
    const { entries } = m.teamtrial_m;
    singleBtn.on('click', () => void this.press(singleBtn, () => m.teamtrial_m.singleEnter()), this);
    for (const button of [teamEnterBtn, helperEnterBtn]) {
      button.on('click', () => void m.team_m.showTeamView(), this);
    }
    addBtn.on('click', () => void entries.offer(), this);
    vipBtn.visible = m.vip.hasVipFunc(ECopy.TeamTrial);
    vipBtn.on('click', () => entries.choose(() => this.onPrivileges()), this);
    info_btn.on('click', () => showRules(Language.TRIAL_RULE, Language.TRIAL_DESC_2), this);
    const preview = m.st.getCopyOneData(ECopy.TeamTrial)?.award_preview ?? [];
    showRewards(awardList, { items: preview.map((item) => [item, 1]) });
  }

  override onLanguage(): void {
    this.ui.bbcodeBox.getScript(BBCodeComp)?.setBBCode(m.st.getLanguage(Language.TRIAL_DESC));
  }

  protected override load() {
    const { info, times } = m.teamtrial_m.model;
    return [info.load(), times.load()];
  }

  protected override draw(): void {
    const { ui } = this;
    const { entries, model } = m.teamtrial_m;
    const { challenge_num, challenge_total } = entries.counts;
    const hasEntry = challenge_num > 0 || !model.info.value;
    const several = entries.several > 1 ? `${entries.several}倍` : '';
    ui.challengeNumL.text = `${challenge_num}/${challenge_total}`;
    ui.singleBtn.visible = ui.teamEnterBtn.visible = hasEntry;
    ui.helperEnterBtn.visible = ui.helperNote.visible = !hasEntry;
    ui.singleBtn.label = `单人${several}进入`;
    ui.teamEnterBtn.label = `队伍${several}进入`;
    this.drawExams();
  }

  /** Those that are passed have their tick, the next one stands out. */
  private drawExams(): void {
    const { ui } = this;
    const times = new Map(
      m.teamtrial_m.model.times.value?.use_times.map(({ id, use_time }) => [id, use_time]),
    );
    const rows = [...m.st.table.cfg_instanceBossTrials.rows.values()];
    const passed = rows.map(
      ({ id, layer_condition: [, limit] }) => (times.get(id) ?? Number.POSITIVE_INFINITY) <= limit,
    );
    const { exam1, exam2, exam3, exam4, exam5, exam6, exam7, exam8, exam9 } = ui;
    for (const [i, sign] of [exam1, exam2, exam3, exam4, exam5, exam6, exam7, exam8, exam9].entries()) {
      const [tick, next] = [sign.getChildByName('passed'), sign.getChildByName('next')];
      if (tick) tick.visible = passed[i] ?? false;
      if (next) next.visible = times.size > 0 && passed.indexOf(false) === i;
    }
  }

  private onPrivileges(): void {
    m.team_m.timesChallage();
    this.redraw();
  }
}
