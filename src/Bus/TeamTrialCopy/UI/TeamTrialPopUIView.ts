import type { Box } from '#engine';
import { TeamTrailPopViewLayout } from '#layouts/Scenes/TeamTrialCopy/TeamTrailPopView';
import { LayerType } from '#src/Const/LayerType';
import { DateUtil } from '#src/Torv/TorvCore/utils/DateUtil';
import { format } from '#src/Torv/TorvCore/utils/format';
import { toChineseNum } from '#src/Torv/TorvEngine/EngineUI/presentation/amounts';
import { parseBBCode } from '#src/Torv/TorvEngine/EngineUI/richText/bbCode';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showRewards } from '../../Common/goods/showRewards';
import { busy, doubleTap } from '../../Common/touch/busy';
import { beSeen } from '../../Common/touch/outlastTap';
import { letterOf } from '../Layer';
import { TrialConst } from '../TeamTrialDefines';

const { str, resultTitleImgs } = TrialConst;
/** Seconds after which a window goes on by itself. */
const patience = 5;
/** The marks on the sheet, by their letters. */
const grades: { readonly [letter: string]: string } = { S: 'b', A: 'd', B: 'e', C: 'f', D: 'g' };
/** What 石磊 writes below them. */
const words = { passed: '汤在锅里，喝完再来一组！', failed: '先喝汤，再来一次！' };

/** What comes up in the trial, one at a time: the sheet with one's mark, a target that is done, automatic play. */
export class TeamTrialPopUIView extends UIPanel<TeamTrailPopViewLayout> {
  static readonly _name = TrialConst.viewKey.popView;
  static readonly layout = TeamTrailPopViewLayout;
  override layerType = LayerType.PopUpUILayer;
  /** What the window does when it closes. */
  private onSure: () => void = () => {};

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { sureBtn, exitBtn, btn_close, startBtn } = this.ui;
    for (const button of [sureBtn, exitBtn]) button.on('click', this.goOn, this);
    btn_close.on('click', this.closeAutoManagePop, this);
    const toggle = () => m.teamtrial_m.run.switchAutoManage();
    startBtn.on('click', () => void busy(startBtn, toggle, doubleTap), this);
  }

  override afterShow(): void {
    super.afterShow();
    m.teamtrial_m.model.changed.add(this.drawLayers, this);
  }

  override afterHide(): void {
    m.teamtrial_m.model.changed.remove(this.drawLayers, this);
    DateUtil.countdownClearAll(this);
    super.afterHide();
  }

  /** The layer is over: its mark, and what it has brought. Behind the last one there is no next. */
  showTrialDrop({ isPassed, hasNext }: { isPassed: boolean; hasNext: boolean }, onSure: () => void): void {
    const { ui } = this;
    const { layer, dropData } = m.teamtrial_m.model;
    if (!layer) {
      onSure();
      return;
    }
    m.common_tips.hideTipsDialog();
    const { useTime, row, curCountDownInfo } = layer;
    const picture = grades[letterOf(curCountDownInfo.scoreLevel)];
    const minutes = (seconds: number): [number, number] => [Math.floor(seconds / 60), seconds % 60];
    ui.titleImg.skin = isPassed ? resultTitleImgs.vitory : resultTitleImgs.lose;
    ui.scoreLvImg.skin = picture ? `uiRes/teamTrial/img_trial_${picture}.png` : '';
    ui.lvlL.text = format(str.resultLvl, toChineseNum(row.id));
    ui.resultL.text = format(str.resultTime, ...minutes(useTime));
    ui.wordL.text = isPassed ? words.passed : words.failed;
    ui.tipsL.text = format(str.loseTips, ...minutes(row.layer_condition[1]));
    ui.tipsL.visible = !isPassed;
    showRewards(ui.awardList, { items: dropData });
    this.open(ui.resultPop, onSure);
    const label = hasNext ? str.nextSureLabel : str.leaveSureLabel;
    this.countDown((left) => {
      ui.withTimeL.text = format(label, left);
    });
  }

  /** A target is done: the player goes back to the others. */
  showChallengeOK(onSure: () => void): void {
    const { ui } = this;
    if (this.isOpen(ui.resultPop)) return;
    m.common_tips.hideTipsDialog();
    this.open(ui.challengePop, onSure);
    this.countDown((left) => {
      ui.countDownL.text = String(left);
    });
  }

  showAutoManagePop(): void {
    const { ui } = this;
    if (this.isOpen(ui.resultPop) || this.isOpen(ui.challengePop)) return;
    this.open(ui.autoManagePop, () => {});
    this.drawLayers();
  }

  closeAutoManagePop(): void {
    if (this.isOpen(this.ui.autoManagePop)) this.onHide();
  }

  private isOpen(panel: Box): boolean {
    return this.isShow() && panel.visible;
  }

  /** In place of what shows; that no longer goes on. */
  private open(panel: Box, onSure: () => void): void {
    const { resultPop, challengePop, autoManagePop } = this.ui;
    DateUtil.countdownClearAll(this);
    for (const one of [resultPop, challengePop, autoManagePop]) one.visible = one === panel;
    this.onSure = onSure;
    this.onShow();
  }

  /** What comes up by itself goes on by itself. */
  private countDown(draw: (left: number) => void): void {
    beSeen();
    DateUtil.countdown(this, patience, (left) => {
      draw(left);
      if (left === 0) this.goOn();
    });
  }

  private goOn(): void {
    if (!this.isShow()) return;
    this.onHide();
    m.tip_m.hideDetail();
    this.onSure();
  }

  private drawLayers(): void {
    const { ui } = this;
    if (!this.isOpen(ui.autoManagePop)) return;
    const { layerAutoInfos, curLayerAutoInfo, isOpenAutoManage } = m.teamtrial_m.model;
    ui.activeTipsL.text = format(str.autoManageActiveTips, curLayerAutoInfo?.activeLimit ?? '');
    const isActive = curLayerAutoInfo?.isActive ?? false;
    ui.startBtn.grey = !isActive;
    ui.startBtn.touchable = isActive;
    ui.startL.text = isOpenAutoManage ? str.closeAutoManageBtnStr : str.openAutoManageBtnStr;
    ui.layerInfoList.fill(
      layerAutoInfos.map(({ icon, rule, isActive }, i) => ({
        layerL: `战役${toChineseNum(i + 1)}`,
        icon,
        text: { markup: parseBBCode(rule), visible: isActive },
        activeBg: isActive,
        unactiveImg: !isActive,
        unactiveTipsL: !isActive,
      })),
    );
  }
}
