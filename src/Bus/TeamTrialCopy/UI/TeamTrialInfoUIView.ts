import { Image, type Node, set } from '#engine';
import { TeamTrialInfoViewLayout } from '#layouts/Scenes/TeamTrialCopy/TeamTrialInfoView';
import { BOTTOM_Y, chatChannelType } from '#src/Const/chatChannels';
import { LayerType } from '#src/Const/LayerType';
import { planOf } from '#src/Const/yardPlan';
import { getMSShowBySecond } from '#src/Torv/TorvEngine/EngineUI/presentation/times';
import type { SideButton } from '../../Common/BattleRightListRunTime';
import { LiveView } from '../../Common/pages/LiveView';
import { MapUtitl } from '../../MapModule/MapUtitl';
import { getScoreLvByTime, type ITrialPassInfo, letterOf } from '../Layer';
import { TeamTrialUIViewState, TRIAL_PASS_FIGHT_STATE, TrialConst } from '../TeamTrialDefines';

const { IN_COPY, IN_BATTLE } = TeamTrialUIViewState;
const { END, FIGHTING } = TRIAL_PASS_FIGHT_STATE;

/** The marks over the yard, by their letters. */
const grades: { readonly [letter: string]: string } = { S: 'b', A: 'i', B: 'j', C: 'k', D: 'g' };

const chat: SideButton = {
  icon: 'uiRes/headicon/icon_chat.png',
  title: '聊 天',
  cb: () => void m.main_m.openChatView(BOTTOM_Y, chatChannelType.nation),
};

/** Over the training yard and its fights: the clock, the mark that one would get now, and what is left to do. */
export class TeamTrialInfoUIView extends LiveView<TeamTrialInfoViewLayout> {
  static readonly _name = TrialConst.viewKey.infoView;
  static readonly layout = TeamTrialInfoViewLayout;
  override layerType = LayerType.PageLayer;
  protected override readonly follows = [m.teamtrial_m.model.changed];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { exitBtn, passProgList } = this.ui;
    exitBtn.on('click', this.leave, this);
    passProgList.pointerHandler = ({ kind, target }, index) => {
      const pass = this.targets[index];
      if (kind !== 'click' || !pass) return;
      if (target.name === 'gotoBtn' && pass.state !== END) m.teamtrial_m.run.gotoEntrance(pass);
      if (target.name === 'passDetailBtn') {
        void m.common_popUp_m.showBossInfoDialog(pass.passItem.boss_id[0]?.[0]);
      }
    };
  }

  protected override draw(): void {
    const { ui, targets } = this;
    const { run, model } = m.teamtrial_m;
    const { layer } = model;
    if (!layer) return;
    const { row } = layer;
    const isInYard = run.state === IN_COPY;
    const isAtBoss = run.state === IN_BATTLE && (run.fight.target?.isBoss ?? false);
    ui.smallMapImg.visible = ui.passInfoBox.visible = ui.rightList.visible = isInYard;
    ui.otherPlayerShow.visible = isAtBoss;
    ui.curPassProgInfoBox.visible = run.state === IN_BATTLE && !isAtBoss;
    ui.copyTitleL.text = row.pass_name;
    ui.passScoreShowL.text = `${letterOf(getScoreLvByTime(row, row.layer_condition[1]))}评分完成可进入下一试炼`;
    ui.passScoreShowL.visible = !isAtBoss;
    this.drawClock();
    this.drawButtons();
    ui.passProgList.fill(targets.map(targetRecord));
    if (isInYard) this.drawPlan();
    const { target, others } = run.fight;
    if (target) {
      ui.curPassName.text = target.passItem.target_explain;
      ui.curPassProgBar.value = Math.min(1, target.prog / target.total || 0);
      ui.progNumL.text = `${target.prog}/${target.total}`;
    }
    ui.otherPlayerShow.fill(
      others.map(({ nickname, role_now_hp, role_init_hp }) => ({
        nickname,
        hp: { value: role_now_hp / role_init_hp || 0 },
      })),
    );
  }

  private get targets(): readonly ITrialPassInfo[] {
    return m.teamtrial_m.model.layer?.targets ?? [];
  }

  private drawClock(): void {
    const { ui } = this;
    const info = m.teamtrial_m.model.layer?.curCountDownInfo;
    if (!info) return;
    const { scoreLevel, nextScoreLvl, nextScoreRemainTime, curRemainTime } = info;
    const picture = grades[letterOf(scoreLevel)];
    if (picture) ui.scoreLvlImg.skin = `uiRes/teamTrial/img_trial_${picture}.png`;
    const next = letterOf(nextScoreLvl);
    ui.countDownShowL.text = next
      ? `${nextScoreRemainTime}秒后降为${next}级评价`
      : `还有${nextScoreRemainTime}秒,加油，胜利在望`;
    ui.countDownL.text = `倒计时:${getMSShowBySecond(curRemainTime)}`;
  }

  private drawButtons(): void {
    const { model, run } = m.teamtrial_m;
    const icon = `uiRes/headicon/btn_automatic_${model.isOpenAutoManage ? 1 : 2}.png`;
    this.ui.rightList.setBtnList([{ icon, title: '自动托管', cb: () => run.showAutoManageView() }, chat]);
  }

  /** The targets and the party on the small map. */
  private drawPlan(): void {
    const { smallMapImg } = this.ui;
    const { curMapId = 0 } = m.ecsCtrl;
    const goals = this.targets.map(({ passItem, state }) => {
      const [at] = MapUtitl.ins.getPointsById(curMapId, passItem.boss_id[0]?.[0] ?? 0);
      return { at, skin: `uiRes/teamTrial/goal${state === END ? '_done' : ''}.png` };
    });
    const mates = [m.ecsCtrl.getLeaderPos(), ...m.ecsCtrl.otherPlayers].map((at) => ({
      at,
      skin: undefined,
    }));
    for (let i = 0; i < 4; i++) {
      mark(smallMapImg.getChildByName(`goal${i + 1}`), goals[i]);
      mark(smallMapImg.getChildByName(`mate${i + 1}`), mates[i]);
    }
  }

  private leave(): void {
    const { run } = m.teamtrial_m;
    if (run.state === IN_BATTLE) run.exitFight();
    if (run.state === IN_COPY) run.exitTrial();
  }
}

interface Mark {
  readonly at: { readonly x: number; readonly y: number } | undefined;
  readonly skin: string | undefined;
}

function mark(node: Node | null, { at, skin }: Mark = { at: undefined, skin: undefined }): void {
  if (!node) return;
  node.visible = at !== undefined;
  if (!at) return;
  const [x, y] = planOf(at);
  set(node, { x, y });
  if (skin && node instanceof Image) node.skin = skin;
}

function targetRecord({ passItem, isBoss, prog, total, state }: ITrialPassInfo) {
  const share = total > 0 ? Math.min(1, prog / total) : 1;
  const { bloodSkin, progSkin } = TrialConst.progBarSkin;
  return {
    passName: passItem.target_explain,
    progBar: { skin: isBoss ? bloodSkin : progSkin, value: share },
    progL: isBoss ? `${Math.floor(share * 1000) / 10}%` : `${prog}/${total}`,
    fightingIcon: state === FIGHTING,
    passDetailBtn: isBoss,
    gotoBtn: { grey: state === END, label: state === END ? '完 成' : '前 往' },
  };
}
