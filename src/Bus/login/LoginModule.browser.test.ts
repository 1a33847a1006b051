import { expect, test, vi } from 'vitest';
import { TorvApp } from '#src/Torv/TorvCore/TorvApp';
import { LoginModule } from './LoginModule';

const said: string[] = [];
vi.mock('#src/Torv/TorvEngine/utils/tweenEffects/tips', async (original) => {
  const say = (text: string) => said.push(text);
  return { ...(await original<object>()), tell: say, refuse: say };
});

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

const taken = { status: { code: 2, msg: '账号已存在' } };
const data = { account_id: 1, server_list: [], total: 0, limit: 10, history_exist: false };
test.each([
  ['is his own when its password lets him in', { status: { code: 1 }, data }, [true, false], '注册成功'],
  [
    'belongs to somebody else otherwise',
    { status: { code: 3, msg: '账号或密码错误' } },
    [false, true],
    '账号已存在',
  ],
  ['may be either while the line is down', undefined, [false, false], '网络错误，请检查网络后重试'],
])('a name that is taken %s', (_case, login, result, words) => {
  const answers = { 'Index/User/register': taken, 'Index/User/login': login };
  const request = (
    route: keyof typeof answers,
    _fields: object,
    cb: (reply: object, error?: string) => void,
  ) => cb({ data: answers[route] }, answers[route]?.status && Reflect.get(answers[route].status, 'msg'));
  Object.assign(m, {
    env: { env: {} },
    netMgr: { request },
    sdk_m: { login: (cb: () => void) => cb() },
  });
  said.length = 0;
  const end = vi.fn();
  new LoginModule(new TorvApp()).registAccount('wanderer', '', end);
  expect(end.mock.calls).toEqual([result]);
  expect(said).toEqual([words]);
});
