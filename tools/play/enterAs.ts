import type { PlayerData } from '../../server/game/Players';

/** Whose place to take. */
export interface Seat {
  /** A player with a name, or what he has over a new one. */
  readonly as: string | PlayerData;
  /** Each is a player of his own. */
  readonly seat?: number | undefined;
}

/**
 * Goes from the start of the client into the game, without the login screen. It runs in the page, also when a test
 * hands it over: it knows nothing but the client's globals.
 */
export async function enterAs(seat: Seat): Promise<void> {
  const until = async (isSo: () => unknown): Promise<void> => {
    while (!isSo()) await new Promise((settle) => setTimeout(settle, 10));
  };
  await until(() => 'm' in globalThis && m.netMgr?.http && m.login);
  // two pages that ask at once may each make the server forget the other
  for (let tries = 0; tries < 3; tries++) {
    const response = await fetch('/Index/User/seat', { method: 'POST', body: JSON.stringify(seat) });
    const reply = await response.json();
    if (!m.login.loginRes(reply)) throw new Error(reply.status?.msg);
    await until(() => m.login.isViewShow());
    m.uiMgr.hideUI('LoginUIView');
    m.login.connectSev(m.login.cache.selected?.game_server_id ?? 1);
    await until(() => m.YMain?.isLoginEnd || m.login.isViewShow());
    if (m.YMain?.isLoginEnd) return;
  }
  throw new Error('The login failed.');
}
