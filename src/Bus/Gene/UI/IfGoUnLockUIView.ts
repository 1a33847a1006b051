import { set, tween } from '#engine';
import { GoUnLockViewLayout } from '#layouts/Scenes/Gene/GoUnLockView';
import { LayerType } from '#src/Const/LayerType';
import { UE } from '#src/Const/UE';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { showBoxTweemScale } from '#src/Torv/TorvEngine/utils/tweenEffects/motions';
import { showTipsBoxDownToUp } from '#src/Torv/TorvEngine/utils/tweenEffects/tips';

/** Slots that have just opened, and whose they are. */
interface Opened {
  readonly pos: readonly number[];
  readonly hid: number;
}

/** Tells of new slots and leads to them; there is no other way on. */
export class IfGoUnLockUIView extends UIPanel<GoUnLockViewLayout> {
  static readonly _name = 'IfGoUnLockUIView';
  static readonly layout = GoUnLockViewLayout;
  override layerType = LayerType.PopUpUILayer;
  private opened: Opened = { pos: [], hid: 0 };

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    this.ui.sure_btn.on('click', this.goUnlockSure, this);
  }

  override onUpdateUI(opened: Opened): void {
    this.opened = opened;
    const { geneIndexL, effect_box, popView, tips } = this.ui;
    geneIndexL.text = `${opened.pos.map((pos) => `第${pos}个`).join(',')}基因孔`;
    m.ueMgr.show(UE.UE_ANI_GENE_UNLOCK, effect_box);
    const settle = () => set(tips, { centerY: tips.fromLayout('centerY'), visible: false });
    // what the last slots have set going may not have come to its end
    for (const node of [popView, tips]) tween.stop(node);
    settle();
    showBoxTweemScale(popView, 0, 1, 350, () => showTipsBoxDownToUp(tips, settle));
  }

  override afterHide(): void {
    m.ueMgr.hide(UE.UE_ANI_GENE_UNLOCK, this.ui.effect_box);
    super.afterHide();
  }

  private goUnlockSure(): void {
    const { pos, hid } = this.opened;
    void m.gene_m.showGeneAndShowUnlockAnim(pos, hid);
    m.uiMgr.hideUI(IfGoUnLockUIView);
  }
}
