import type { IT_activity, IT_instanceplot, IT_quickbattle, IT_signIn } from '#tables';
import type { ConfigTables, Id } from './ConfigTables';

/** Stages, instances, tasks, activities, and the views that the main screen leads to. */
export function instanceLookups(tables: ConfigTables) {
  const stages = tables.all('cfg_instanceplot');
  const quickBattle = tables.byId('cfg_quickbattle');
  const signInDays = tables.all('cfg_signIn');
  const activities = tables.all('cfg_activity');
  let mainline_arr: undefined | readonly IT_instanceplot[];
  const instances = {
    getBattleItem: tables.byId('cfg_instanceplot'),
    getBattleSection: tables.field('cfg_instanceplot', 'section'),
    getBattleChapterId: tables.field('cfg_instanceplot', 'chapter'),
    getBattlePos: tables.field('cfg_instanceplot', 'pos'),

    getCopyData: tables.all('cfg_instance'),
    getCopyOneData: tables.byId('cfg_instance'),
    getCopyTiredLimit: tables.field('cfg_instance', 'tired_limit'),
    getCopyChangeNum: tables.field('cfg_instance', 'challenge_num'),
    getCopyRadLimit: tables.field('cfg_instance', 'radiation_limit'),
    getInspireData: tables.byId('cfg_inspire'),
    getBossWorldData: tables.all('cfg_instanceBossWorld'),
    getBossWorldOneData: tables.byId('cfg_instanceBossWorld'),
    getBossWorldSer_num: tables.field('cfg_instanceBossWorld', 'sort'),
    getNeutralCopyItem: tables.byId('cfg_instanceBossDps'),

    getMissonItem: tables.byId('cfg_mission'),
    getMissionData: tables.byId('cfg_mission'),
    getDailyTaskData: tables.byId('cfg_missionDaily'),
    getDailyActive: tables.all('cfg_missionDailyactive'),
    getSignInItem: tables.byId('cfg_signIn'),

    getFuncOpenLvLimit: tables.field('cfg_functionopen', 'lvl_num'),
    getFuncOpenTaskLimit: tables.field('cfg_functionopen', 'task_id'),
    getFuncOpenType: tables.field('cfg_functionopen', 'type'),
    getAllUIView: tables.all('cfg_uiview'),
    getUIView: tables.field('cfg_uiview', 'view'),
    getUIViewItem: tables.byId('cfg_uiview'),
    getFuncBtns: tables.all('cfg_mainuibutton'),

    /** Every stage of the main line. */
    getMainline_arr(): readonly IT_instanceplot[] {
      mainline_arr ??= [...stages().values()];
      return mainline_arr;
    },

    /** How often a fallen squad may come back. */
    getCopyMaxRebornNum(id?: Id): number | undefined {
      return instances.getCopyOneData(id)?.reborn_time?.at(-1)?.[0];
    },

    /** The settings of the quick battle, the same for every hero level. */
    getQuickBattleData(_level?: Id): IT_quickbattle | undefined {
      return quickBattle(1);
    },

    getSignInData(): IT_signIn[] {
      return [...signInDays().values()];
    },

    /** Days that also reward how often one has signed in. */
    getCumulative(): IT_signIn[] {
      return instances.getSignInData().filter((day) => day.add_award);
    },

    /** The first activity of a type. */
    getActivityData(type: number): IT_activity | undefined {
      return [...activities().values()].find((activity) => activity.type === type);
    },
  };
  return instances;
}
