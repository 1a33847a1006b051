import { BossHpViewLayout } from '#layouts/Scenes/BossCommon/BossHpView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** Who the boss is, and where its life shows. */
export interface BossHpInitData {
  readonly name?: string | undefined;
  readonly lvl?: number | undefined;
  readonly headIcon?: string | undefined;
  /** How many bars lie over each other. */
  readonly bloodNum?: number | undefined;
  /** Distances from the edges of the stage; without both it stands where the layout has it. */
  readonly top?: number | undefined;
  readonly bottom?: number | undefined;
  /** Distance from the middle. */
  readonly centerX?: number | undefined;
  /** Tells more of it; runs when its head is tapped. */
  readonly onClickDetail?: (() => void) | undefined;
}

export interface BossHpUpdateData {
  readonly curHp?: number | undefined;
  readonly initHp?: number | undefined;
}

/** Bars in turn, from the last one on; they are there since the start-up. */
const skins = [
  'uiRes/common1/blood_red.png',
  'uiRes/common1/blood_blue.png',
  'uiRes/common1/progress_02.png',
  'uiRes/topFrame/gblood_02.png',
];
/** ms that the bar takes to a new value. */
const runTime = 800;

/** The life of a boss: several bars one over the other, and how many are left. */
export class BossHpUIView extends UIPanel<BossHpViewLayout> {
  static readonly _name = 'BossHpUIView';
  static readonly layout = BossHpViewLayout;
  override layerType = LayerType.OverPageUILayer;
  /** How many bars there are; none before the first boss. */
  private bars: number | null = null;
  private shownHp: number | null = null;
  private shownShare: number | null = null;
  private onClickDetail: (() => void) | undefined;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    // until it is known who the boss is
    this.ui.bossHpBox.visible = false;
    this.ui.icon.on('click', () => this.onClickDetail?.(), this);
  }

  override onUpdateUI({
    initData,
    updateData,
  }: {
    readonly initData?: BossHpInitData;
    readonly updateData?: BossHpUpdateData;
  }): void {
    if (initData) this.present(initData);
    if (updateData) this.move(updateData);
  }

  override afterHide(): void {
    super.afterHide();
    this.forget();
  }

  private present({ name, lvl, headIcon = '', bloodNum, ...place }: BossHpInitData): void {
    const { top, bottom, centerX, onClickDetail } = place;
    this.onClickDetail = onClickDetail;
    const { bossHpBox, hpBar, icon, lab_lv_and_name } = this.ui;
    this.bars = bloodNum || 1;
    lab_lv_and_name.text = `${lvl ? `${lvl}级·` : ''}${name || 'Boss'}`;
    icon.skin = headIcon;
    bossHpBox.visible = true;
    const isPlaced = top !== undefined || bottom !== undefined;
    bossHpBox.top = top ?? null;
    bossHpBox.bottom = isPlaced ? (bottom ?? null) : bossHpBox.fromLayout('bottom');
    bossHpBox.centerX = centerX ?? bossHpBox.fromLayout('centerX');
    hpBar.init(1, skins, this.bars, false, true);
    hpBar.setTweenParam(runTime);
    this.count(this.bars);
    this.forget();
  }

  private move({ curHp = 0, initHp = 0 }: BossHpUpdateData): void {
    if (this.bars === null || curHp === this.shownHp) return;
    const share = Math.round((curHp / initHp || 0) * 1e5) / 1e5;
    if (share === this.shownShare) return;
    this.count(Math.ceil((curHp / initHp || 0) * this.bars));
    this.shownHp = curHp;
    this.shownShare = share;
    this.ui.hpBar.setPer(share);
  }

  private count(left: number): void {
    const { lab_max } = this.ui;
    lab_max.visible = left > 1;
    lab_max.text = `x${left}`;
  }

  private forget(): void {
    this.shownHp = null;
    this.shownShare = null;
  }
}
