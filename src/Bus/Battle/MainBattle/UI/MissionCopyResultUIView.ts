import { TaskCopyResultViewLayout } from '#layouts/Scenes/Task/TaskCopyResultView';
import { LayerType } from '#src/Const/LayerType';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';

export interface MissionResult {
  /** Whom the report names. */
  readonly heroName: string;
  /** Runs once, when the player has closed it. */
  readonly closeCb: () => unknown;
}

/** The end of a task's fight. */
export class MissionCopyResultUIView extends UIPanel<TaskCopyResultViewLayout> {
  static readonly _name = 'MissionCopyResultUIView';
  static readonly layout = TaskCopyResultViewLayout;
  override layerType = LayerType.PopUpUILayer;
  private closeCb: (() => unknown) | undefined;

  override afterInit(): void {
    const { close_btn, accept_btn, bg } = this.ui;
    for (const node of [close_btn, accept_btn, bg]) node.on('click', this.close, this);
  }

  override onUpdateUI({ heroName, closeCb }: MissionResult): void {
    this.ui.player_name.text = heroName;
    this.closeCb = closeCb;
  }

  private close(): void {
    const { closeCb } = this;
    this.closeCb = undefined;
    this.onHide();
    closeCb?.();
  }
}
