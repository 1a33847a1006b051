import { LOGIN_END_EVENT } from '#src/Const/playerEvents';

/** Runs something now, or as soon as the player is in the game: what the login brings may come before its first scene. */
export function onceInGame(run: () => unknown, owner?: object): void {
  if (m.YMain.isLoginEnd) run.call(owner);
  else m.gEventMgr.once(LOGIN_END_EVENT, () => void run.call(owner), owner);
}
