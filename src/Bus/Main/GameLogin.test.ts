import { beforeEach, expect, it, vi } from 'vitest';
import { GameLogin } from './GameLogin';
import { Heartbeat } from './Heartbeat';
import { ServerLink } from './ServerLink';

// The rest of the engine needs a page.
vi.mock('#engine', () => vi.importActual('../../../engine/time/clocks'));
vi.mock('#src/Torv/TorvEngine/utils/tweenEffects/tips', () => ({
  showTipsDownToUp() {},
  refuse() {},
  tell() {},
}));

/** Result of the next login or creation; without one the server is silent. */
let result: number | undefined;
let login: GameLogin;

beforeEach(() => {
  const request = (
    id: number,
    _data: object,
    cb?: (reply: { data: object }) => void,
    onTimeOut?: () => void,
  ): void => {
    if (id !== 10010001 && id !== 10010002) return;
    if (result === undefined) onTimeOut?.();
    else cb?.({ data: { res: { result } } });
  };
  Object.assign(m, {
    env: { env: {} },
    login: { expire() {} },
    netMgr: { request },
    st: { getLanguage: String, errorCodeTips: String },
  });
  const heartbeat = new Heartbeat();
  login = new GameLogin(new ServerLink(heartbeat), heartbeat);
});

it.each([
  [1, true],
  // created by a try whose answer came too late
  [15, true],
  [17, false],
])('a creation that is answered with %i leads on: %s', async (answer, leadsOn) => {
  result = answer;
  expect(await new Promise((settle) => login.createPlayer('甲', 1, settle))).toBe(leadsOn);
});

const logIn = (): Promise<boolean> => new Promise((settle) => login.loginSvr(true, settle));

it('lets an account without a player in to create one, as often as there is none', async () => {
  result = 100;
  expect([await logIn(), login.isNewPlayer, await logIn()]).toEqual([true, true, true]);
});

it.each([1, 4, undefined])('fails with the result %s and no player', async (failure) => {
  result = failure;
  expect([await logIn(), login.isNewPlayer]).toEqual([false, false]);
});
