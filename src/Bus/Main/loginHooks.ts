import type { vorlane_pt } from '#messages';

/**
 * What runs once, when the socket has opened and before the login is sent: the server pushes the player's data before
 * it answers, so whoever wants them has to listen by then.
 */
const beforeLogin = [
  'main_m.initModule',
  'YMain.listenCurrencyChange',
  'role_m.onReciveRoleAttrChange',
  'YMain._listenPowerChange',
  'role_m.initModule',
  'equip_m.initModule',
  'bag_m.initModule',
  'gene_m.doBeforeLogin',
  'task_m.initModule',
  'dungons.receive_Disconnect',
  'epithet.receive_NewEpithet',
  'active_m.onMonitor',
  'pray_m.onMonitor',
  'vip.reciveVipLvChange',
  'YMain.ListenChat',
  'YMain.ListenHistoryChat',
  'Mall_m.ListenGetCanOpenShop',
  'battle_m.ListenHangUpExp',
  'dailyTask_m.reciveBattleResult',
  'wboss_m.WBRelifeListen',
  'percopy_m.pBossRefight',
  'RadJungle_m.reRadSafeZone',
  'guild_m.reGuildBossFight',
  'teamtrial_m.initModule',
  'team_m.beforeLoginInit',
  'dungeons_exp_m.initModule',
  'arena_m.initModule',
  'nature_m.initModule',
  'role_m.onRoleUpGrade',
  'role_m.onRoleAdd',
  'task_m.onTaskComplete',
] as const;

/** What runs after each login that succeeded, with the player as the server knows him. */
const afterLogin = [
  'YMain.StartHeartBeat',
  'ServerTime.init',
  'maincity_m.enableNewerScene',
  'YMain.initPlayer',
  'bag_m.initBagNumMap',
  'YMain.allFuncIsOpenInit',
  'email.checkIsHasUnreadEmail',
  'shop.checkShopRedDot',
  'neutral_m.receiveBossRebirth',
  'email.onNewEmailRemind',
  'RadJungle_m.getEntryNum',
  'gm_m.initModule',
  'team_m.afterLoginInit',
  'assassin_m.initModule',
  'achievement_m.initModule',
  'levelAward_m.initModule',
  'questionnaire_m.initModule',
  'yueka_m.initModule',
  'main_m.afterLogin',
] as const;

type Hooks<Name extends string, Args extends unknown[] = []> = {
  readonly [name in Name]?: (...args: Args) => unknown;
};

/** What a feature does around the login, by its place in the written order. */
export interface LoginHooks {
  readonly beforeLogin?: Hooks<(typeof beforeLogin)[number]>;
  readonly afterLogin?: Hooks<(typeof afterLogin)[number], [roleInfo: vorlane_pt.Pt_RoleInfo | null]>;
}

export function runBeforeLogin(features: readonly LoginHooks[]): void {
  for (const name of beforeLogin) for (const feature of features) run(feature.beforeLogin?.[name]);
}

export function runAfterLogin(
  features: readonly LoginHooks[],
  roleInfo: vorlane_pt.Pt_RoleInfo | null,
): void {
  for (const name of afterLogin) for (const feature of features) run(feature.afterLogin?.[name], roleInfo);
}

/** A feature that fails does not keep the others from starting. */
function run<Args extends unknown[]>(hook: ((...args: Args) => unknown) | undefined, ...args: Args): void {
  try {
    hook?.(...args);
  } catch (error) {
    reportError(error);
  }
}
