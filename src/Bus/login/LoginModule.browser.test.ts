import { expect, test } from 'vitest';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LoginModule } from './LoginModule';

test('who logged in last plays, whichever answer comes first', () => {
  const answers: ((reply: object) => void)[] = [];
  Object.assign(m, {
    env: { env: {} },
    netMgr: { request: (_route: string, _login: object, cb: () => void) => answers.push(cb) },
    sdk_m: { login: (cb: () => void) => cb() },
  });
  const login = new LoginModule(new TorvApp());
  const entered: unknown[] = [];
  for (const name of ['first', 'second']) {
    login.loginPlatform(name, '', (server) => entered.push(server && name));
  }
  for (const account_id of [2, 1]) {
    const server_list = [{ game_server_id: 1, name: '', status: 1, sorting: 1 }];
    const data = { account_id, server_list, total: 1, limit: 10, history_exist: false };
    answers[account_id - 1]?.({ data: { status: { code: 1 }, data } });
  }
  expect([login.account_id, entered]).toEqual([2, ['second', null]]);
});
