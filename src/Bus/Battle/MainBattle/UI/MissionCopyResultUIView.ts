import { TaskCopyResultViewLayout } from '#layouts/Scenes/Task/TaskCopyResultView';
import { LayerType } from '#src/Const/LayerType';
import { WarRes } from '#src/Const/warResults';
import { UIPanel } from '#src/Torv/TorvEngine/EngineUI/UIPanel';
import { beSeen } from '../../../Common/touch/outlastTap';

export interface MissionResult {
  /** Whom the report names. */
  readonly heroName: string;
  /** Runs once, when the player has closed it. */
  readonly closeCb: () => unknown;
}

/** What is written above and below the name. */
const won = ['任务完成', '前哨记下了这一仗。路上的人会走得安心些。'] as const;
const lost = ['小队已撤回', '人都在。歇口气，随时可以再来。'] as const;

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
    const { player_name, outcome, report } = this.ui;
    player_name.text = heroName;
    [outcome.text, report.text] = m.battle_m.warRes === WarRes.won ? won : lost;
    this.closeCb = closeCb;
    beSeen();
  }

  private close(): void {
    const { closeCb } = this;
    this.closeCb = undefined;
    this.onHide();
    closeCb?.();
  }
}
