import { gameClock, Image, type Node, set, tween } from '#engine';
import { GeneCheckAnimViewLayout } from '#layouts/Scenes/Task/GeneCheckAnimView';
import { ResConfig } from '#src/Config/ResConfig';
import { General } from '#src/Const/General';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { popIn } from '#src/Torv/TorvEngine/utils/popIn';
import { UID3ModelShowComp } from '../../Common/UID3ModelShowComp';

/** What the counter shows, one after the other. */
const number_list = ['0', '11', '23', '34', '45', '56', '65', '79', '88', '99', '100'];
const numberPace = 300;
/** ms in which the doors open. */
const doorTime = 400;
const [lineFrom, lineTo, sweep] = [1080, 430, 1000];
const halfTurn = 750;

/** Tests the genes of a hero, who is better than he thinks. */
export class GeneCheckAnimUIView extends UIPanel<GeneCheckAnimViewLayout> {
  static readonly _name = 'GeneCheckAnimUIView';
  static readonly layout = GeneCheckAnimViewLayout;
  static readonly ress = [ResConfig.engineUIRes.atlas.headicon];
  override layerType = LayerType.PopUpUILayer;
  private isShowTest = false;
  private shown = 0;
  private readonly line = set(new Image(), { skin: 'uiRes/rolegenecheck/img_detection_line.png', x: 50 });

  private get preview(): UID3ModelShowComp | null {
    return this.ui.hero_show_box.getScript(UID3ModelShowComp);
  }

  override afterInit(): void {
    const { startTest, btn_close, confirm } = this.ui;
    startTest.on('click', () => void this.scan(), this);
    for (const button of [btn_close, confirm]) {
      button.on('click', () => m.uiMgr.hideUI(GeneCheckAnimUIView), this);
    }
  }

  override onUpdateUI({ role_id, h_name }: { readonly role_id: number; readonly h_name: string }): void {
    const { role_name, head_icon } = this.ui;
    const model = m.st.GetHeroModelRes(role_id);
    if (model) this.preview?.showModel(model, m.st.generalCfgItem(General.scanClip)?.remark);
    else ELog.w('模型切换时，导入Url为空', role_id);
    role_name.text = h_name;
    head_icon.skin = m.st.GetHeroHeadRes(role_id) ?? '';
  }

  override afterShow(): void {
    super.afterShow();
    const { ui } = this;
    this.isShowTest = false;
    for (const node of [ui.startTest, ui.win_finger, ui.fingerprint]) node.visible = true;
    for (const node of [ui.main_pop, ui.pop]) node.visible = false;
    const height = m.uiMgr.disHeight / 2;
    set(ui.mask_box1, { y: 0, height });
    set(ui.mask_box2, { y: height, height });
    this.preview?.show();
    for (const [ring, way] of [
      [ui.ring0, -180],
      [ui.ring1, 180],
      [ui.ring2, -180],
    ] as const) {
      turn(ring, way);
    }
  }

  override afterHide(): void {
    const { ui, line } = this;
    gameClock.clear(this, this.count);
    for (const node of [ui.ring0, ui.ring1, ui.ring2, ui.mask_box1, ui.mask_box2, line]) tween.stop(node);
    m.ueMgr.hide(UE.UE_ANI_GENE_SCANNING, ui.Ue_gene_scanning);
    m.ueMgr.hide(UE.UE_ANI_GENE_RES_WAVE, ui.Ue_gene_wave);
    m.ueMgr.hide(UE.UE_ANI_GENE_DNA, ui.Ue_gene_dna);
    line.remove();
  }

  private async scan(): Promise<void> {
    const { ui, line } = this;
    if (this.isShowTest) return;
    this.isShowTest = true;
    ui.startTest.visible = false;
    await m.ueMgr.play(UE.UE_ANI_GENE_FINGERPRINT, ui.Ue_Finger, { x: 10, y: 10 });
    if (!this.isShow()) return;
    ui.win_finger.visible = false;
    void tween.to(ui.mask_box1, { y: -ui.mask_box1.height }, doorTime);
    await tween.to(ui.mask_box2, { y: ui.height }, doorTime).ended;
    ui.fingerprint.visible = false;
    ui.main_pop.visible = true;
    const middle = { x: 0, y: 0 };
    m.ueMgr.show(UE.UE_ANI_GENE_SCANNING, ui.Ue_gene_scanning, middle);
    m.ueMgr.show(UE.UE_ANI_GENE_RES_WAVE, ui.Ue_gene_wave, middle);
    m.ueMgr.show(UE.UE_ANI_GENE_DNA, ui.Ue_gene_dna, middle);
    this.shown = 0;
    ui.gene_num.text = '0';
    gameClock.loop(numberPace, this, this.count);
    ui._main_box.addChild(line);
    for (let pass = 0; pass < 3; pass++) {
      line.y = lineFrom;
      await tween.to(line, { y: lineTo }, sweep).ended;
    }
    line.remove();
    m.ueMgr.hide(UE.UE_ANI_GENE_SCANNING, ui.Ue_gene_scanning);
    ui.pop.visible = true;
    popIn(ui.pop_win);
  }

  private count(): void {
    this.ui.gene_num.text = number_list[++this.shown] ?? '100';
    if (this.shown >= number_list.length - 1) gameClock.clear(this, this.count);
  }
}

/** Without end. */
function turn(ring: Node, degrees: number): void {
  ring.rotation = 0;
  tween.to(ring, { rotation: degrees }, halfTurn, { onEnd: () => turn(ring, degrees) });
}
