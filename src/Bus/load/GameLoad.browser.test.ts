import { beforeEach, expect, test, vi } from 'vitest';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { frames, openStage } from '../../../test/stage';
import { GameLoad } from './GameLoad';

/** Answers of the next game logins: a player's id, "none" for an account without a player, or a refusal. */
let logins: (number | 'none' | 'refused')[];
const createFirstRole = vi.fn(async () => true);
const showLogin = vi.fn();
const done = vi.fn();
let gameLoad: GameLoad;
let breakLine: () => void;

beforeEach(async () => {
  await openStage();
  vi.spyOn(ELog, 'd').mockImplementation(() => {});
  const YMain = {
    plyId: undefined as number | undefined,
    isNewPlayer: () => true,
    connectSvr(_id: number, connected: (isOk: boolean) => void) {
      breakLine = () => connected(false);
      connected(true);
    },
    loginSvr(_isFirst: boolean, settle: (isOk: boolean) => void) {
      const login = logins.shift();
      if (typeof login === 'number') YMain.plyId = login;
      settle(login !== 'refused');
    },
  };
  Object.assign(m, {
    YMain,
    login: { enterSevId: 1, showLogin },
    preLoad: { showLoading() {}, hideLoading() {} },
    role_m: { createFirstRole },
  });
  gameLoad = new GameLoad(new TorvApp());
});

/** Lets what was asked for be answered, and the time pass before the next try. */
async function wait(): Promise<void> {
  frames(1, 2000);
  await new Promise((goOn) => setTimeout(goOn));
}

test('a player is created until there is one; a refused login leads back to the login screen, and on from there', async () => {
  logins = ['none', 'refused', 7];
  gameLoad.createRole(done);
  await wait();
  await wait();
  await wait();
  expect([createFirstRole.mock.calls.length, showLogin.mock.calls.length, done.mock.calls.length]).toEqual([
    2, 1, 0,
  ]);
  gameLoad.connectServer();
  expect([createFirstRole.mock.calls.length, done.mock.calls.length]).toEqual([2, 1]);
});

test('a line that breaks during the game leaves the login screen closed', () => {
  showLogin.mockClear();
  gameLoad.connectServer(done);
  breakLine();
  expect(showLogin).not.toHaveBeenCalled();
});
