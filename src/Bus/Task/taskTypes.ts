/** How far the player is with a task. */
export enum TaskStatus {
  NONE = 0,
  /** Offered. */
  UNACCEPT = 1,
  ACCEPT = 2,
  /** Done, and not yet rewarded. */
  COMPLETE = 3,
  /** Rewarded; of a promotion's last task: he can be promoted. */
  GET = 4,
}

/** The line that a task belongs to: `mis_line` of its row. */
export enum TaskType {
  Main = 1,
  Team = 2,
  Military = 3,
  Daily = 4,
  TimeLimit = 5,
}

/** How a task leads the player to where it is done: `guide_type` of its row. */
export enum TaskGuideType {
  NONE = 0,
  OPEN_UI = 1,
  GOTO_NPC = 2,
  GET_METHOD = 3,
  GUIDE = 4,
  STORY = 5,
  POSITION = 6,
}

/** A task of the main chain, as far as it has come. */
export interface mainTaskItem {
  readonly t_tabid: number;
  readonly t_type: number;
  readonly target_num: number;
  readonly isAutoAccept: boolean;
  readonly isAutoGet: boolean;
  readonly isAutoGuide: boolean;
  cur_num: number;
  status: TaskStatus;
}
