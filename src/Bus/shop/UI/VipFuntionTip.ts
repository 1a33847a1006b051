import { nextFrame } from '#engine';
import { VipFuntionTipLayout } from '#layouts/Scenes/shop/VipFuntionTip';
import { CustomEventType } from '#src/Const/CustomEventType';
import type { ECopy } from '#src/Const/ECopy';
import { LayerType } from '#src/Const/LayerType';
import { EVipFunction, type OnVipSetting } from '#src/Const/vip';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { InspireBox } from './InspireBox';
import { TimesBox } from './TimesBox';

/** What the window is higher than its boxes, and the ground under them. */
const [around, ground] = [195, 40];

/** What regulars may set for one kind of instance: several entries for a fight, and encouragement before it. */
export class VipFuntionTip extends UIPanel<VipFuntionTipLayout> {
  static readonly _name = 'VipFuntionTip';
  static readonly layout = VipFuntionTipLayout;
  override layerType = LayerType.PopUpUILayer;
  private copyId: ECopy | undefined;
  private cb: OnVipSetting = () => {};
  private times!: TimesBox;
  private inspire!: InspireBox;

  override afterInit(): void {
    const { ui } = this;
    const tell: OnVipSetting = (copyId, setting) => this.cb(copyId, setting);
    this.inspire = new InspireBox(ui, tell, () => this.times.entries);
    this.times = new TimesBox(ui, tell, () => this.inspire.updateInspireCost());
    ui.closeBtn.on('click', this.onHide, this);
  }

  override afterShow(): void {
    super.afterShow();
    m.gEventMgr.on(CustomEventType.VIP_GRADE_CHANGE, this.initData, this);
  }

  override afterHide(): void {
    m.gEventMgr.off(CustomEventType.VIP_GRADE_CHANGE, this.initData, this);
    this.inspire.hideList();
    super.afterHide();
  }

  override onUpdateUI({ copyId, cb }: { readonly copyId: ECopy; readonly cb: OnVipSetting }): void {
    this.copyId = copyId;
    this.cb = cb;
    this.initData();
  }

  override onClickMask(): void {
    this.onHide();
  }

  private initData(): void {
    const { copyId, ui } = this;
    if (copyId === undefined) return;
    const { vip } = m;
    ui.lab_grade.text = String(vip.vipGrade);
    ui.box_times.visible = vip.hasVipFunc(copyId, EVipFunction.TIMES_CHANGE);
    ui.box_inspire.visible = vip.hasVipFunc(copyId, EVipFunction.AUTON_INSPIRE);
    ui.line_one.visible = ui.box_times.visible && ui.box_inspire.visible;
    if (ui.box_times.visible) this.times.show(copyId);
    else this.times.clear();
    if (ui.box_inspire.visible) this.inspire.show(copyId);
    nextFrame(this, this.fit);
  }

  private fit(): void {
    const { contentBg, black_bg, box_v } = this.ui;
    contentBg.height = box_v.height + around;
    black_bg.height = box_v.height + ground;
  }
}
