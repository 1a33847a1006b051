import type { vorlane_pt } from '#messages';
import { ServerTime } from '#src/Const/ServerTime';

type Hook<Args extends unknown[] = []> = (...args: Args) => unknown;

/**
 * Run once, when the socket has opened and before the login is sent: the server pushes the player's data before it
 * answers, so whoever wants them has to listen by then.
 */
export const beforeLogin: readonly Hook[] = [
  () => m.YMain.listenCurrencyChange(),
  () => m.YMain._listenPowerChange(),
];

/** Run after each login that succeeded, with the player as the server knows him. */
export const afterLogin: readonly Hook<[roleInfo: vorlane_pt.Pt_RoleInfo | null]>[] = [
  () => m.YMain.StartHeartBeat(),
  () => ServerTime.init(),
  (roleInfo) => m.YMain.initPlayer(roleInfo),
  () => m.YMain.allFuncIsOpenInit(),
];

/** Runs the hooks in their order; a feature that fails does not keep the others from starting. */
export function runHooks<Args extends unknown[]>(hooks: readonly Hook<Args>[], ...args: Args): void {
  for (const hook of hooks) {
    try {
      hook(...args);
    } catch (error) {
      ELog.e('A feature failed at the login', error);
    }
  }
}
