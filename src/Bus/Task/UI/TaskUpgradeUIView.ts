import { bounceIn, gameClock, tween } from '#engine';
import { TaskUpgradeViewLayout } from '#layouts/Scenes/Task/TaskUpgradeView';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

enum EState {
  hidden = -1,
  /** Waits for the finger. */
  default = 0,
  /** The finger is being read. */
  wait = 1,
  /** The report is written, or being written. */
  ok = 2,
}

/** ms from the finger to the glitch, and from letter to letter. */
const reading = 500;
const letter = 50;
const middle = { x: 283, y: 430 };
const print = { x: 280, y: 437 };
const badge = { x: 283, y: 590 };

/** The report of a promotion: signed with a finger, written letter by letter, sealed with the new rank. */
export class TaskUpgradeUIView extends UIPanel<TaskUpgradeViewLayout> {
  static readonly _name = 'TaskUpgradeUIView';
  static readonly layout = TaskUpgradeViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.advanced];
  override layerType = LayerType.PopUpUILayer;
  private state = EState.hidden;
  private report = '';
  private letters = 0;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { black, btn_ok, img_bg, txt_tip } = this.ui;
    this.report = txt_tip.text;
    img_bg.on('click', this.sign, this);
    for (const node of [black, btn_ok]) node.on('click', this.goOn, this);
  }

  override afterShow(): void {
    super.afterShow();
    this.change(EState.default);
    m.ueMgr.show(UE.UE_JUNXIAN_GLOW, this.ui.img_bg, middle);
  }

  override afterHide(): void {
    this.change(EState.hidden);
    super.afterHide();
  }

  override onUpdateUI(rank: number): void {
    const { txt_name, img_head, img_lv } = this.ui;
    const leader = m.role_m.getRoleByIndex(0);
    txt_name.text = leader?.h_name ?? '';
    img_head.skin = m.st.GetHeroHeadRes(leader?.role_id) ?? '';
    img_lv.skin = `uiRes/advanced/fclip_advanced_${String(rank).padStart(2, '0')}.png`;
  }

  private sign(): void {
    if (this.state === EState.default) this.change(EState.wait);
  }

  private goOn(): void {
    if (this.state === EState.ok && this.ui.btn_ok.visible) this.onHide();
    else this.sign();
  }

  private change(state: EState): void {
    if (state === this.state) return;
    this.state = state;
    const { ui } = this;
    this.stop();
    ui.img_finger.visible = state === EState.default;
    ui.img_wait.visible = state === EState.wait;
    ui.box_ok.visible = state === EState.ok;
    ui.box_wait.visible = state !== EState.ok;
    if (state === EState.default) m.ueMgr.show(UE.UE_JUNXIAN_ZHIWEN, ui.sprite_ue, print);
    if (state === EState.wait) gameClock.once(reading, this, this.tear);
    if (state === EState.ok) this.write();
  }

  /** Ends whatever the last state has begun. */
  private stop(): void {
    const { img_bg, img_lv, sprite_ue } = this.ui;
    gameClock.clear(this, this.tear);
    gameClock.clear(this, this.writeLetter);
    tween.stop(img_lv);
    m.ueMgr.hide(UE.UE_JUNXIAN_ZHIWEN, sprite_ue);
    // one call takes both lights from the window
    if (this.state === EState.hidden) m.ueMgr.hide(UE.UE_JUNXIAN_GLOW, img_bg);
  }

  private tear(): void {
    m.ueMgr.show(UE.UE_JUNXIAN_HUAPING, this.ui.sprite_ue, middle, () => this.change(EState.ok));
  }

  private write(): void {
    const { txt_tip, btn_ok, img_lv } = this.ui;
    this.letters = 0;
    txt_tip.text = '';
    btn_ok.visible = img_lv.visible = false;
    gameClock.loop(letter, this, this.writeLetter);
  }

  private writeLetter(): void {
    this.letters++;
    this.ui.txt_tip.text = this.report.slice(0, this.letters);
    if (this.letters < this.report.length) return;
    gameClock.clear(this, this.writeLetter);
    void this.seal();
  }

  /** The new rank falls into its place. */
  private async seal(): Promise<void> {
    const { img_bg, img_lv, sprite_ue, btn_ok } = this.ui;
    img_lv.visible = true;
    img_lv.scaleX = img_lv.scaleY = 3;
    await tween.to(img_lv, { scaleX: 1, scaleY: 1 }, 100, { ease: bounceIn }).ended;
    if (this.state !== EState.ok) return;
    m.ueMgr.show(UE.UE_JUNXIAN_LOOP, img_bg, badge);
    m.ueMgr.show(UE.UE_JUNXIAN, sprite_ue, badge, () => {
      btn_ok.visible = true;
    });
  }
}
