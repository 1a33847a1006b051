import { VipChangeTipLayout } from '#layouts/Scenes/shop/VipChangeTip';
import { ResConfig } from '#src/Config/ResConfig';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { AudioManager } from '#src/Torv/TorvEngine/AudioMgr/AudioManager';
import { AudioEffectType } from '#src/Torv/TorvEngine/AudioMgr/AudioType';
import { itemThing, type Thing } from '../../Common/goods/things';
import { LiveView } from '../../Common/pages/LiveView';
import { beSeen } from '../../Common/touch/outlastTap';
import { tapRows } from '../../Common/touch/tapRows';

const { goods, shop } = ResConfig.engineUIRes.atlas;

/** Where the badge stands above rewards, and alone. */
const [aboveAwards, alone] = [406, 512];

/** Celebrates a VIP grade that was reached, with what it brings at once. */
export class VipChangeTip extends LiveView<VipChangeTipLayout> {
  static readonly _name = 'VipChangeTip';
  static readonly layout = VipChangeTipLayout;
  static readonly ress = [goods, shop];
  override layerType = LayerType.PopUpUILayer;
  private grade = 0;
  private awards: readonly Thing[] = [];

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { img_mask, btn_check, list_award } = this.ui;
    tapRows(
      list_award,
      () => this.awards,
      ({ tip }) => tip?.(),
    );
    img_mask.on('click', this.onHide, this);
    btn_check.on('click', this.seePrivileges, this);
  }

  override afterShow(): void {
    super.afterShow();
    beSeen();
    const { box_grade, ue_title, lab_more } = this.ui;
    m.ueMgr.show(UE.UE_ANI_FORGE, box_grade);
    m.ueMgr.show(UE.UE_VIP_LV_UP, ue_title, { x: 140, y: 40 });
    m.ueMgr.show(UE.UE_VIP_LV_UP_LIZI, lab_more, { x: 100, y: 30 });
    AudioManager.ins.answerTap(AudioEffectType.GET_AWARD);
  }

  override afterHide(): void {
    const { box_grade, lab_more } = this.ui;
    m.ueMgr.hide(UE.UE_ANI_FORGE, box_grade);
    m.ueMgr.hide(UE.UE_VIP_LV_UP_LIZI, lab_more);
    super.afterHide();
  }

  override onUpdateUI(grade: number): void {
    this.grade = grade;
    this.redraw();
  }

  protected override draw(): void {
    const { img_grade, img_grade1, box_grade, box_award, list_award, btn_check } = this.ui;
    const { grade } = this;
    const digits = grade < 10 ? [grade] : [Math.floor((grade % 100) / 10), grade % 10];
    for (const [i, picture] of [img_grade, img_grade1].entries()) {
      const digit = digits[i];
      picture.visible = digit !== undefined;
      if (digit !== undefined) picture.skin = `uiRes/shop/fclip_vip_upgrade_${digit}.png`;
    }
    this.awards = (m.st.getVipLVData(grade)?.item ?? []).flatMap(itemThing);
    btn_check.visible = m.vip.isOpen;
    box_award.visible = this.awards.length > 0;
    box_grade.y = box_award.visible ? aboveAwards : alone;
    list_award.fill(
      this.awards.map(({ frame = '', skin, num, name }) => ({ bg: frame, icon: { skin, num, name } })),
    );
  }

  private seePrivileges(): void {
    this.onHide();
    void m.vip.openVipView(this.grade);
  }
}

declare global {
  interface Views {
    VipChangeTip: VipChangeTip;
  }
}
