import type { IT_activity, IT_instanceplot, IT_quickbattle, IT_signIn } from '#tables';
import type { Id } from './ConfigTables';
import { LadderLookups } from './LadderLookups';

/** Stages, instances, tasks, activities, and the views that the main screen leads to. */
export class InstanceLookups extends LadderLookups {
  readonly getBattleItem = this.byId('cfg_instanceplot');
  readonly getBattleSection = this.field('cfg_instanceplot', 'section');
  readonly getBattleChapterId = this.field('cfg_instanceplot', 'chapter');
  readonly getBattlePos = this.field('cfg_instanceplot', 'pos');

  readonly getCopyData = this.all('cfg_instance');
  readonly getCopyOneData = this.byId('cfg_instance');
  readonly getCopyTiredLimit = this.field('cfg_instance', 'tired_limit');
  readonly getCopyChangeNum = this.field('cfg_instance', 'challenge_num');
  readonly getCopyRadLimit = this.field('cfg_instance', 'radiation_limit');
  readonly getInspireData = this.byId('cfg_inspire');
  readonly getBossWorldData = this.all('cfg_instanceBossWorld');
  readonly getBossWorldOneData = this.byId('cfg_instanceBossWorld');
  readonly getBossWorldSer_num = this.field('cfg_instanceBossWorld', 'sort');
  readonly getNeutralCopyItem = this.byId('cfg_instanceBossDps');

  readonly getMissonItem = this.byId('cfg_mission');
  readonly getMissionData = this.getMissonItem;
  readonly getDailyTaskData = this.byId('cfg_missionDaily');
  readonly getDailyActive = this.all('cfg_missionDailyactive');
  readonly getSignInItem = this.byId('cfg_signIn');

  readonly getFuncOpenLvLimit = this.field('cfg_functionopen', 'lvl_num');
  readonly getFuncOpenTaskLimit = this.field('cfg_functionopen', 'task_id');
  readonly getFuncOpenType = this.field('cfg_functionopen', 'type');
  readonly getAllUIView = this.all('cfg_uiview');
  readonly getUIView = this.field('cfg_uiview', 'view');
  readonly getUIViewItem = this.byId('cfg_uiview');
  readonly getFuncBtns = this.all('cfg_mainuibutton');

  private readonly stages = this.all('cfg_instanceplot');
  private readonly quickBattle = this.byId('cfg_quickbattle');
  private readonly signInDays = this.all('cfg_signIn');
  private readonly activities = this.all('cfg_activity');
  private mainline_arr?: readonly IT_instanceplot[];

  /** Every stage of the main line. */
  getMainline_arr(): readonly IT_instanceplot[] {
    this.mainline_arr ??= [...this.stages().values()];
    return this.mainline_arr;
  }

  /** How often a fallen squad may come back. */
  getCopyMaxRebornNum(id?: Id): number | undefined {
    return this.getCopyOneData(id)?.reborn_time?.at(-1)?.[0];
  }

  /** The settings of the quick battle, the same for every hero level. */
  getQuickBattleData(_level?: Id): IT_quickbattle | undefined {
    return this.quickBattle(1);
  }

  getSignInData(): IT_signIn[] {
    return [...this.signInDays().values()];
  }

  /** Days that also reward how often one has signed in. */
  getCumulative(): IT_signIn[] {
    return this.getSignInData().filter((day) => day.add_award);
  }

  /** The first activity of a type. */
  getActivityData(type: number): IT_activity | undefined {
    return [...this.activities().values()].find((activity) => activity.type === type);
  }
}
