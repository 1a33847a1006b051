import { IfSureViewLayout } from '#layouts/Scenes/BossCommon/IfSureView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

/** Asks once more before something is done. */
export class IfSureUIView extends UIPanel<IfSureViewLayout> {
  static readonly _name = 'IfSureUIView';
  static readonly layout = IfSureViewLayout;
  override layerType = LayerType.PopUpUILayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const { sure_btn, cancel_btn, close_btn, black } = this.ui;
    for (const node of [cancel_btn, close_btn, black]) node.on('click', this.onHide, this);
    sure_btn.on(
      'click',
      () => {
        m.bossCommon_m.sureFunc();
        this.onHide();
      },
      this,
    );
  }

  override onUpdateUI({ title, desc }: { readonly title?: string; readonly desc?: string }): void {
    this.ui.v_title.text = title || '提示';
    this.ui.desc.text = desc || '确定此操作？';
  }
}
