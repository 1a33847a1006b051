import { gameClock, type Node } from '#engine';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import type { IT_functionopen, IT_uiview } from '#tables';
import { GetEquipPopWinComp } from '../Common/GetEquipPopWinComp';
import { beSeen } from '../Common/touch/outlastTap';

/** Announces a function that has opened, until it closes by itself or by a tap. */
export abstract class OpenNotice<
  L extends Node & { readonly popView: Node; readonly item: Node },
> extends UIPanel<L> {
  override layerType = LayerType.UnknowLayer;

  override afterInit(args: readonly unknown[]): void {
    super.afterInit(args);
    const popup = this.ui.popView.getScript(GetEquipPopWinComp);
    if (popup) popup.closeCb = () => this.close();
    this.ui.item.on('click', this.on_Go, this);
  }

  override afterShow(): void {
    super.afterShow();
    beSeen();
  }

  override onUpdateUI(view: IT_uiview): void {
    const row = m.st.table.cfg_functionopen.rows.get(String(view.func_id));
    if (row) this.fill(row, view);
  }

  on_Go(): void {
    this.close();
  }

  /** Takes the notice away, and lets the next one come. */
  close(): void {
    if (!this.isShow()) return;
    this.onHide();
    m.tip_open_m.showOpen();
  }

  override afterHide(): void {
    gameClock.clearAll(this);
    super.afterHide();
  }

  protected abstract fill(row: IT_functionopen, view: IT_uiview): void;
}
